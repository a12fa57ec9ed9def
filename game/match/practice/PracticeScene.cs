namespace Rackmoor;

/// <summary>A table to play on by oneself: no rules, no end.</summary>
public static class PracticeScene
{
    public const string Name = "Practice";

    public static SceneTemplate CreateTemplate() => new(Name, () =>
    {
        var table = Compose(PracticeRack.CreateLayout("standard", new(-63.5f, 0), new(55, 0)));
        return [table, PracticeMenu.CreateKey(), new("Rack") { new RackWhenEmpty() }];
    });

    public static void RackAgain() => Application.Scenes.Load(Name);

    /// <summary>A level's table and balls, and all that it takes to play them.</summary>
    public static SceneNode Compose(LevelLayout level)
    {
        var view = TableCamera.Create();
        var camera = view.GetComponent<Camera>()!;
        MatchVariables.Instance.currentLevel.Value = new() { TurnConstraints = 0, RulesetIndexer = new(), Layout = level };
        var play = MatchTemplate.Compose();
        var shot = new PracticeShot(play.GetComponent<Match>()!);
        play.Add(shot);
        play.Add(CueStick.Create(shot));
        play.Add(AimLine.Create(shot));
        return new("Practice")
        {
            view,
            MatchFloor.Create(camera),
            play,
            new SceneNode("Controls", Place.Fill())
            {
                new Canvas(),
                new CanvasScaler(),
                new SceneNode("Aim", Place.Fill()) { new HitArea(), new MouseAim(shot, camera) },
                PowerBar.Create(shot),
            },
        };
    }

    private sealed class RackWhenEmpty : SceneComponent
    {
        protected override void OnWake() => GameplayService.Instance.OnCurrentMatchStateChanged += OnStateChanged;

        protected override void OnDestroy() => GameplayService.Instance.OnCurrentMatchStateChanged -= OnStateChanged;

        private void OnStateChanged(MatchState state)
        {
            if (state == MatchState.Won)
            {
                RackAgain();
            }
        }
    }
}
