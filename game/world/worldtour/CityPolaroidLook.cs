using System.Collections.Immutable;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>What is on a city's card, and what of it each state shows.</summary>
internal sealed class CityPolaroidLook
{
    public const float Width = 352;
    public const float Height = 566;

    private const float PhotoWidth = 318;

    private static readonly TextStyle Count = TextStyles.Body with { Font = "heading", Size = 36 };
    private static readonly ImmutableArray<Color> PegColors = [Color.Hex("#F05A4C"), Color.Hex("#2FB768"), Color.Hex("#3F8FF0"), Color.Hex("#F2A52B")];

    public readonly Label cityLabel = new() { MinSize = 24 };
    public readonly Label progressText = new() { Style = Count, MinSize = 20 };
    public readonly Label barText = new() { Style = TextStyles.Counter, MinSize = 16 };
    public readonly Label coinText = new() { Style = TextStyles.Heading(43, Color.White, Color.Hex("#A5560A")), Align = TextAlign.Left, MinSize = 20 };
    public readonly Image picture = new() { IsHitTarget = false };
    public readonly SceneNode checkmarkIcon = new("Check mark", Place.Centre(92, 92, 136, 30)) { new Image { Picture = Icons.Done, IsHitTarget = false } };
    public readonly SceneNode fullGlow = new("Glow", Place.Fill()) { new Image { Picture = new PolaroidGlow(), IsHitTarget = false } };

    private readonly Image paper = new() { IsHitTarget = false };
    private readonly Image gloss = new() { IsHitTarget = false };
    private readonly Image peg = new() { IsHitTarget = false };
    private readonly SceneNode padlock = new("Padlock", Place.Centre(118, 118, 0, 128)) { new Image { Picture = Icons.Padlock, IsHitTarget = false } };
    private readonly SceneNode sparks = new("Sparks", Place.Centre(10, 10)) { new ParticleSystem { Effect = Spark.Twinkle(new(380, 580), 7) }, new ParticleGraphic() };
    private readonly SceneNode stars = new("Stars", Place.Centre(0, 0, 0, -196))
    {
        new SceneNode("Left", Place.Centre(66, 66, -74, -4)) { new Image { Picture = Icons.Star, IsHitTarget = false } },
        new SceneNode("Right", Place.Centre(66, 66, 74, -4)) { new Image { Picture = Icons.Star, IsHitTarget = false } },
        new SceneNode("Middle", Place.Centre(90, 90, 0, 6)) { new Image { Picture = Icons.Star, IsHitTarget = false } },
    };

    private readonly SceneNode bar = ProgressBar.Create(0, ProgressFill.Green, Place.Centre(240, 36, 0, -98));

    public CityPolaroidLook(Action collect)
    {
        CollectButton = GameButton.Create(LocalizationKeys.STAR_ROAD_COLLECT_BUTTON_LABEL, ButtonColor.Green, collect, Place.Centre(250, 80, 0, -228));
        bar.Add(new SceneNode("Text", Place.Fill(10, 0, 10)) { barText });
        TextGroup = new("Stars won", Place.Centre(200, 50, 0, -92))
        {
            new CanvasGroup(),
            new SceneNode("Star", Place.Centre(50, 50, -62, 2)) { new Image { Picture = Icons.Star, IsHitTarget = false } },
            new SceneNode("Text", Place.Centre(130, 50, 30)) { progressText },
        };
        IconGroup = new("Coins", Place.Centre(220, 62))
        {
            new CanvasGroup(),
            new SceneNode("Coin", Place.Centre(60, 60, -52)) { new Image { Picture = Icons.Coin, IsHitTarget = false } },
            new SceneNode("Text", Place.Centre(130, 60, 54)) { coinText },
        };
    }

    public SceneNode CollectButton { get; }

    /// <summary>The stars.</summary>
    public SceneNode TextGroup { get; }

    /// <summary>The coins of the next reward.</summary>
    public SceneNode IconGroup { get; }

    /// <summary>Everything that swings, below the peg.</summary>
    public IEnumerable<SceneNode> Compose() =>
    [
        fullGlow,
        new("Paper", Place.Fill()) { paper },
        new("Photo", Place.Centre(PhotoWidth, PhotoWidth * 0.75f, 0, 142)) { picture, new SceneNode("Gloss", Place.Fill()) { gloss } },
        padlock,
        new("Name", Place.Centre(310, 62, 0, -20)) { cityLabel },
        TextGroup,
        bar,
        IconGroup,
        stars,
        CollectButton,
        checkmarkIcon,
        sparks,
        new("Peg", Place.At(0.5f, 1, 19, 66, 0, 46)) { peg },
    ];

    public void Show(string state, CityPolaroidData city)
    {
        var isLocked = state == CityProgressPolaroid.LOCKED_ANIMATION_STATE;
        var isProgressing = state == CityProgressPolaroid.PROGRESSING_ANIMATION_STATE;
        var isCollecting = state == CityProgressPolaroid.COLLECTING_ANIMATION_STATE;
        var isComplete = state == CityProgressPolaroid.ALL_STARS_ANIMATION_STATE;
        paper.Picture = isLocked ? PolaroidPaper.Grey : isCollecting ? PolaroidPaper.Cream : isComplete ? PolaroidPaper.Gold : PolaroidPaper.White;
        gloss.Picture = new PhotoGloss(isLocked);
        peg.Picture = new Peg(isLocked ? Color.Hex("#A3B0CC") : PegColors[city.Index % PegColors.Length]);
        cityLabel.Style = TextStyles.Heading(48, Color.Hex(isLocked ? "#5E6F9E" : "#2F7FEA"), Color.White) with { OutlineWidth = 0.2f, Thickness = 0.04f };
        padlock.IsActive = isLocked;
        bar.IsActive = isProgressing;
        bar.GetComponent<ProgressBar>()!.Value = isProgressing ? city.Share : 0;
        TextGroup.IsActive = city.Conquered;
        stars.IsActive = isComplete;
        IconGroup.IsActive = !isComplete;
        IconGroup.GetComponent<CanvasGroup>()!.Alpha = isLocked ? 0.6f : 1;
        IconGroup.Rect.AnchoredPosition = new(0, isCollecting ? -152 : -194);
        CollectButton.IsActive = fullGlow.IsActive = sparks.IsActive = isCollecting;
        checkmarkIcon.IsActive = city.Conquered && !isCollecting;
    }
}
