using System.Numerics;

namespace Rackmoor;

/// <summary>Leads to the world tour. It shows how far the player is in his city, and floats while a reward waits.</summary>
public sealed class WorldTourButton : SceneComponent
{
    public const string PROGRESSING_STATE = "Progressing";
    public const string COLLECTING_STATE = "Collecting";

    private readonly Label progressText = new() { Style = TextStyles.Counter with { Size = 22 }, MinSize = 12 };
    private readonly Image picture = new() { IsHitTarget = false };
    private readonly SceneNode bar = ProgressBar.Create(0, ProgressFill.Green, Place.At(0.5f, 0, 120, 28, 0, 14));
    private readonly SceneNode badge = Badge.Create("!", Place.At(1, 1, 36, 36, 10, 10));
    private readonly VerticalSinWaveLooping verticalSinWaveLooping = new() { displacementDuration = 0.7f, Enabled = false };
    private readonly KVGradientSlicedImage frame = new(new TileFace(), TileFace.Blue);

    public string CurrentState { get; private set; } = PROGRESSING_STATE;

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    public static SceneNode Create(RectTransform place)
    {
        var button = new WorldTourButton();
        button.bar.Add(new SceneNode("Text", Place.Fill(6, 0, 6)) { button.progressText });
        var press = new KVTintTransitionButton { Graphics = [button.frame] };
        press.Clicked += StateIdentifier.WorldTourPopupState.Enter;
        return new("World tour", place)
        {
            new UIMark(UITag.WorldTourButton),
            press,
            new ButtonBase(),
            button,
            new SceneNode("Container", Place.Fill())
            {
                button.verticalSinWaveLooping,
                new SceneNode("Frame", Place.Fill()) { button.frame },
                CreatePostcard(button.picture, new(0, 20)),
                button.bar,
                button.badge,
            },
        };
    }

    /// <param name="picture">Of the city.</param>
    /// <param name="position">From the middle.</param>
    public static SceneNode CreatePostcard(Image picture, Vector2 position) => new("Postcard", new RectTransform { SizeDelta = new(104, 80), AnchoredPosition = position, LocalAngle = -4 })
    {
        new Image { Picture = PolaroidPaper.White, IsHitTarget = false },
        new SceneNode("Picture", Place.Fill(5, 5, 5, 5)) { picture },
    };

    public void EvaluateState()
    {
        var isCollecting = SagaMapService.Instance.HasWorldTourRewardsToCollect();
        CurrentState = isCollecting ? COLLECTING_STATE : PROGRESSING_STATE;
        frame.Skin = isCollecting ? TileFace.Gold : TileFace.Blue;
        badge.IsActive = isCollecting;
        EnableVerticalSinWaveAnimation(isCollecting);
    }

    public void EnableVerticalSinWaveAnimation(bool enable) => verticalSinWaveLooping.Enabled = enable;

    /// <summary>From the first moment on: the map tells of a finished city while it begins.</summary>
    protected override void OnWake()
    {
        var record = Player.MetaGame;
        record.CollectedCitiesRewards.OnCitiesChangedEvent += EvaluateState;
        record.CollectedStarsCitiesRewards.OnCitiesChangedEvent += EvaluateState;
        Player.Profile.OnCityClearedEvent += OnCityCleared;
        AtEnd(() =>
        {
            record.CollectedCitiesRewards.OnCitiesChangedEvent -= EvaluateState;
            record.CollectedStarsCitiesRewards.OnCitiesChangedEvent -= EvaluateState;
            Player.Profile.OnCityClearedEvent -= OnCityCleared;
        });
    }

    protected override void OnStart()
    {
        ShowProgress();
        EvaluateState();
    }

    /// <summary>Of the city that he has reached. The world's last city counts whole once it is conquered.</summary>
    private void ShowProgress()
    {
        var city = CityPolaroidData.CreateAll(WorldLayoutService.Instance.WorldLayoutData!).Last(city => city.Progress.Length > 0);
        var levels = city.Layout.Levels.Length;
        progressText.Text = city.Conquered ? $"{levels}/{levels}" : city.Progress;
        bar.GetComponent<ProgressBar>()!.Value = city.Conquered ? 1 : city.Share;
        picture.Picture = city.Layout.PolaroidPicture is { } postcard ? new Turnable(postcard.Picture) : null;
    }

    /// <summary>The city goes before the next level.</summary>
    private void OnCityCleared()
    {
        SagaMapService.Instance.SuppressNextLevelInfoPopupDisplay();
        EvaluateState();
    }
}
