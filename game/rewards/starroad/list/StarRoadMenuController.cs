/*
 * Composes the star road's screen and ties its life to StarRoadState. The component marks the menu
 * as open and fades in when it is enabled, and takes the mark back when it is disabled. An exit
 * from the state goes through FadeOut, which locks input, fades the canvas group and then exits
 * once more, past the custom behaviour. The road and the clouds take their height from the same
 * two constants, so they stay aligned when the window's height changes.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The screen of the star road.</summary>
public sealed class StarRoadMenuController : SceneComponent
{
    /// <summary>The road's middle lies at this share of the screen's height, and so much above it: at half of 900 units, lower in a high window, which else would be a third clouds.</summary>
    private const float Middle = 0.2f;
    /// <summary>
    /// In a window of 900 units the road's middle lies at 0.2 × 900 + 270 = 450, in one of 1200 at
    /// 510 instead of 600.
    /// </summary>
    private const float MiddleAbove = 270;

    private static StateIdentifier State => StateIdentifier.StarRoadState;

    private static BoolVariable IsOpen => StarRoadSystem.Instance!.isStarRoadMenuOpen;

    public static SceneNode Compose() => new("Star road", Place.Fill())
    {
        new Canvas(),
        new KVCanvasScaler(),
        new CanvasOrderHandler(),
        new CanvasGroup(),
        new StarRoadMenuController(),
        new SceneNode("Sky", Place.Fill()) { new Image { Picture = new StarSky() } },
        new SceneNode("Far clouds", BelowRoad(20)) { new Image { Picture = CloudFloor.Far } },
        new SceneNode("Near clouds", BelowRoad(-130)) { new Image { Picture = CloudFloor.Near } },
        new SceneNode("Road", AroundMiddle()) { new StarRoadRCYListAdapter(), new StageForPrize() },
        new SceneNode("Safe area", Place.Fill())
        {
            new SafeArea(),
            CurrencyNode.Create(Place.At(0, 1, 176, 44, 50, -32)),
            Counter.Create(Icons.Star, Counter.Write(StarRoadSystem.TotalStarsWon), place: Place.At(0, 1, 130, 44, 276, -32)),
            new SceneNode("Heading", Place.Fill())
            {
                new StageForPrize(),
                Ribbon.Create(LocalizationKeys.STAR_ROAD_TITLE.Localize(), Place.At(0.5f, 1, 420, 84, 0, -26)),
                new SceneNode("Message", Place.At(0.5f, 1, 900, 44, 0, -130)) { new Label { Text = LocalizationKeys.STAR_ROAD_HEADER_MESSAGE.Localize(), Style = TextStyles.Counter with { Size = 30 }, MinSize = 18 } },
            },
            IconButton.Create(Glyphs.Close, ButtonColor.Red, () => State.Exit(), Place.At(1, 1, 74, 74, -26, -22)),
        },
    };

    protected override void OnWake()
    {
        // Paired with the removal at the end, or the state would go on calling a component that is
        // gone.
        State.RegisterCustomExitBehaviour(FadeOut);
        AtEnd(() => State.UnregisterCustomExitBehaviour(FadeOut));
    }

    protected override void OnEnable()
    {
        IsOpen.Value = true;
        GetComponent<CanvasGroup>()!.Alpha = 0;
        GetComponent<CanvasGroup>()!.FadeTo(1, Popup.FadeDuration);
    }

    protected override void OnDisable() => IsOpen.Value = false;

    /// <summary>Whichever way it is left.</summary>
    private void FadeOut()
    {
        var group = GetComponent<CanvasGroup>()!;
        // Stops a fade-in that may still run, or both would pull at the same alpha.
        group.KillTweens();
        InputLock.Set(Node, this, true);
        // The flag keeps this exit from starting FadeOut again, which would go round without end.
        group.FadeTo(0, Popup.FadeDuration).Then(() => State.Exit(ignoreCustomExitCallback: true));
    }

    /// <summary>From the road's bar down to the lower edge, however high the window is.</summary>
    private static RectTransform BelowRoad(float above) => new()
    {
        AnchorMax = new(1, Middle),
        AnchorMin = default,
        OffsetMin = new(-40, -20),
        OffsetMax = new(40, MiddleAbove + StarRoadSlice.BarHeight + above),
    };

    /// <summary>As large as the screen.</summary>
    private static RectTransform AroundMiddle() => new()
    {
        AnchorMin = new(0, Middle - 0.5f),
        AnchorMax = new(1, Middle + 0.5f),
        OffsetMin = new(0, MiddleAbove),
        OffsetMax = new(0, MiddleAbove),
    };
}
