/*
 * Composes the whole display of a match as one tree of nodes. The plates, the menu button and the
 * boosters are created first, because later parts need references to them: MenuGameplay takes the
 * button, the flying pieces take rects inside the plates, and CreatePlaces takes the wallet, the
 * score and the boosters. Only then are they put under the canvas and its safe area.
 */
namespace Rackmoor;

/// <summary>All that the player reads during a match, along the upper edge, and the way to the menu.</summary>
public static class MatchHud
{
    private const float Height = 96;
    private const float Margin = 18;

    /// <param name="notes">They lie over all the rest, where each wants to.</param>
    public static SceneNode Compose(params IEnumerable<SceneNode> notes)
    {
        var turns = TurnCounter.Create(Place.At(0, 1, 230, Height, Margin, -Margin));
        // Stands to the right of the turns with one margin between them: 18 + 230 + 18 puts its
        // left edge at 266.
        var goal = new SceneNode("Goal", Place.At(0, 1, 220, Height, 2 * Margin + 230, -Margin)) { new Image { Picture = new GlassPlate() }, new UIMark(UITag.GameStats) };
        // GameStats is given the very node it sits on as its container, so it can only be added
        // once that node exists.
        goal.Add(new GameStats { potHUDContainer = goal });
        var score = ScorePlate.Create(Place.At(0.5f, 1, 560, Height, 0, -Margin));
        var menu = IconButton.Create(Glyphs.Pause, ButtonColor.Blue, place: Place.At(1, 1, 84, 84, -24, -22));
        // Leaves room for the menu button, which takes up 24 to 108 from the right edge; the
        // wallet ends at 150. Their middles are level, both 64 below the top.
        var coins = CurrencyNode.Create(Place.At(1, 1, 180, 48, -150, -40));
        coins.Add(new UIMark(UITag.MatchCoins));
        // CreatePlaces later collects the command buttons from this tree and finds both parents by
        // the name constants of BoosterButtons, so the tree must be complete here.
        var boosters = BoosterButtons.Create();
        // The flying pieces look up "Ball", "Star bar" and "Track" by name and take the results as
        // not null. Renaming one of these nodes in TurnCounter or ScorePlate would make this
        // method fail.
        return new("HUD", Place.Fill())
        {
            new Canvas(),
            new KVCanvasScaler(),
            new InGameHUD(),
            new MenuGameplay { menuButton = menu.GetComponent<Button>()! },
            new SceneNode("Safe area", Place.Fill())
            {
                new SafeArea(),
                new SceneNode("Readings", Place.Fill())
                {
                    new UIMark(UITag.InMatchObjectiveHud),
                    new HighlightableObject(),
                    turns,
                    goal,
                    score,
                    coins,
                },
                menu,
                boosters,
                SpecialShotBanner.Create(Place.At(0.5f, 1, 700, 130, 0, -200)),
                FlyingExtraShot.Create(turns.FindChild("Ball")!.Rect),
                FlyingTurns.Create(turns.FindChild("Ball")!.Rect, score.FindChild("Star bar")!.FindChild("Track")!.Rect),
                new SceneNode("Notes", Place.Fill()) { notes },
                new SceneNode("Places", Place.Fill()) { CreatePlaces(coins.Rect, score.Rect, boosters) },
            },
        };
    }

    /// <summary>Both kinds of controls leave the upper edge free: what lies there stays.</summary>
    private static InGameHUDByControlsTypeSelector CreatePlaces(RectTransform coins, RectTransform score, SceneNode boosters) => new()
    {
        coinWallet = coins,
        coinWalletClassicAnchorPoint = coins,
        coinWalletNewAnchorPoint = coins,
        starMeter = score,
        starMeterAnchorClassicControlsPoint = score,
        starMeterAnchorNewControlsAnchorPoint = score,
        consumableButtons = [.. boosters.GetComponentsInChildren<ConsumableCommandButton>().Select(button => button.Node.Rect)],
        consumablesButtonsClassicControlsParent = boosters.FindChild(BoosterButtons.WithPowerBar)!.Rect,
        consumablesButtonsNewControlsParent = boosters.FindChild(BoosterButtons.WithAimWheel)!.Rect,
    };
}
