/*
 * Builds the column of three booster buttons: undo, reposition and aim boost. CreateButton makes
 * what they have in common, from the icon to the badge, the price and the sign of being at work,
 * and Create then adds the command component that sets each apart. The result holds two parents,
 * one for each kind of controls. The buttons start under the first, and
 * InGameHUDByControlsTypeSelector moves them when the second is needed.
 */
namespace Rackmoor;

/// <summary>How the column of boosters is composed.</summary>
public static class BoosterButtons
{
    /// <summary>
    /// MatchHud finds the two parents by these names.
    /// </summary>
    public const string WithPowerBar = "With the power bar";
    public const string WithAimWheel = "With the aim wheel";

    /// <summary>
    /// CreateButton names the sign with this and Create finds it again by it, taking the result as
    /// not null.
    /// </summary>
    private const string AtWork = "At work";

    private const float Size = 100;
    /// <summary>
    /// Leaves 36 between two buttons. The price hangs 18 below its button, so half of that stays
    /// free.
    /// </summary>
    private const float Step = 136;

    /// <summary>While a button wiggles, its badge stays in the window.</summary>
    private const float LargestScale = 1.2f;

    /// <summary>The aim wheel hangs above the column: this far below it a button can wiggle.</summary>
    private const float BelowWheel = 14;

    private static BoosterVariables Booster => BoosterVariables.Instance;

    public static SceneNode Create()
    {
        var boosters = Boosters.Instance;
        var undo = CreateButton(Icons.Undo, Booster.undoDefinition, 0);
        undo.Add(new HighlightableObject());
        undo.Add(new UIMark(UITag.UndoButton));
        // Undo is given an arrow to work with but no conditionalCommand, unlike the two below,
        // which also take a second command for boosters that were given.
        undo.Add(new RedoTurnButton(boosters.undo)
        {
            arrow = undo.FindChild("Icon")!.Rect,
            atWorkSign = undo.FindChild(AtWork)!,
            explanation = StateIdentifier.UndoPurchasePopupState,
        });
        var reposition = CreateButton(Icons.MoveBall, Booster.repositionDefinition, 1);
        reposition.Add(new UIMark(UITag.RepositionButton));
        reposition.Add(new RepositionCueBallButton(boosters.reposition)
        {
            atWorkSign = reposition.FindChild(AtWork)!,
            conditionalCommand = boosters.givenReposition,
            explanation = StateIdentifier.RepositionPurchasePopupState,
        });
        var aim = CreateButton(Icons.AimBoost, Booster.aimBoostDefinition, 2);
        aim.Add(new UIMark(UITag.AimBoostButton));
        aim.Add(new AimBoostButton(boosters.aimBoost)
        {
            atWorkSign = aim.FindChild(AtWork)!,
            conditionalCommand = boosters.givenAimBoost,
            explanation = StateIdentifier.AimBoostPurchasePopupState,
        });
        // The height is two steps and one button, 2 * 136 + 100 = 372, so the outer buttons end
        // flush with the column. The second parent has the same size but lies 14 lower, and starts
        // out empty.
        return new("Boosters", Place.At(0, 0.5f, Size, 2 * Step + Size, 34, -95))
        {
            new ConsumablesHUD(),
            new UIMark(UITag.BoosterButtons),
            new SceneNode(WithPowerBar, Place.Fill()) { undo, reposition, aim },
            new SceneNode(WithAimWheel, Place.Fill(0, -BelowWheel, 0, BelowWheel)),
        };
    }

    /// <param name="icon">Shows what it does.</param>
    /// <param name="consumable">The booster.</param>
    /// <param name="row">Counts from the top.</param>
    private static SceneNode CreateButton(Picture icon, ConsumableRuleVariableDefinition consumable, int row)
    {
        // Made ahead of the nodes, because each label goes both into the tree and to the
        // controller that fills it.
        var (amount, price) = (CreateLabel(), CreateLabel());
        // The badge, the price and the sign are no hit targets, so that a tap on them still
        // reaches the button.
        var badge = new SceneNode("Amount", Place.At(1, 0, 36, 36, 4, -4)) { new Image { Picture = new BadgeDot(ButtonColor.Blue), IsHitTarget = false }, CreateText(amount) };
        var cost = new SceneNode("Price", Place.At(0.5f, 0, 96, 34, 0, -18))
        {
            new Image { Picture = new CounterPill(), IsHitTarget = false },
            new SceneNode("Coin", Place.At(0, 0.5f, 32, 32, 2)) { new Image { Picture = Icons.Coin, IsHitTarget = false } },
            new SceneNode("Text", Place.Fill(32, 0, 6)) { price },
        };
        // Row 1 lies in the middle and up is positive: rows 0, 1 and 2 come to 136, 0 and -136.
        var button = IconButton.Create(icon, ButtonColor.Purple, place: Place.Centre(Size, Size, 0, (1 - row) * Step));
        button.Add(new ButtonWiggleAnimation { scaleValue = LargestScale });
        button.Add(new LockWhileBuying());
        button.Add(CreateAtWorkSign());
        button.Add(badge);
        button.Add(cost);
        // Takes the plates as well as their labels, all from this one button, so every button
        // needs its own set.
        button.Add(new BuyConsumableIngameController(consumable)
        {
            inventoryCounter = badge,
            inventoryAmountLabel = amount,
            consumableCost = cost,
            consumableCostLabel = price,
        });
        return button;
    }

    /// <summary>A golden rim, and a tick.</summary>
    private static SceneNode CreateAtWorkSign() => new(AtWork, Place.Fill())
    {
        new SceneNode("Rim", Place.Fill()) { new Image { Picture = new ActiveRim(), IsHitTarget = false } },
        new SceneNode("Tick", Place.At(0, 1, 40, 40, -6, 6))
        {
            new Image { Picture = new BadgeDot(ButtonColor.Green), IsHitTarget = false },
            new SceneNode("Sign", Place.Centre(28, 28)) { new Image { Picture = Glyphs.Tick, IsHitTarget = false } },
        },
    };

    private static Label CreateLabel() => new() { Style = TextStyles.Counter with { Size = 22 }, MinSize = 14 };

    private static SceneNode CreateText(Label label) => new("Text", Place.Fill()) { label };
}
