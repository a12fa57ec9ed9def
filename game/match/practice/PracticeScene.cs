/*
 * Builds a scene for solo play at a standard rack and loads it again when the match is won. The
 * template's factory composes the table, a menu key and a RackWhenEmpty component, which listens
 * for the state change and calls RackAgain. Compose puts the level into MatchVariables before it
 * creates the match nodes.
 */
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
        // The new indexer keeps its enum defaults, the members of value 0: unlimited turns, and
        // Off for spawning, targets, sequence and pockets.
        MatchVariables.Instance.currentLevel.Value = new() { TurnConstraints = 0, RulesetIndexer = new(), Layout = level };
        return new("Practice")
        {
            view,
            MatchFloor.Create(camera),
            MatchTemplate.Compose(),
            MatchControls.Compose(camera),
        };
    }

    private sealed class RackWhenEmpty : SceneComponent
    {
        protected override void OnWake() => GameplayService.Instance.OnCurrentMatchStateChanged += OnStateChanged;

        /// <summary>
        /// Takes back what OnWake attached; otherwise the event would go on calling a component
        /// whose scene has gone.
        /// </summary>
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
