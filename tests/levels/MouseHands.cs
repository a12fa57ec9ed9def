using System.Numerics;
using Korvelin.Rackmoor;
using Rackmoor.Scenes;

namespace Rackmoor.Levels;

/// <summary>Plays a shot with the mouse: a tap on the table aims, the power bar strikes.</summary>
/// <param name="step">Lets a frame pass.</param>
public sealed class MouseHands(Action step)
{
    // A tap that near to a ball would mean the ball itself.
    private const float Clearance = 3 * BallMotions.Radius;

    private static TableVariables Table => TableVariables.Instance;

    private static CueFrame PowerBar => Application.Scenes.FindNode("Power bar")!.GetComponent<CueFrame>()!;

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    public bool CanShoot => TurnVariables.Instance.turnPrepared.Value && !TurnVariables.Instance.ongoingShot.Value && PowerBar.collider.IsHitTarget;

    /// <summary>The classic ones, whatever the game gives to new players.</summary>
    public void ChooseControls()
    {
        Options.SetControlsTypeSetByUser(true);
        Options.SetNewControlsSetByUser(false);
        Options.SetTapToAimEnabled(true);
    }

    /// <param name="direction">Of any length.</param>
    /// <param name="force">From 0 to 1.</param>
    public void Shoot(Vector2 direction, float force)
    {
        Player.Press(Player.PixelOf(FindPlaceToTap(Vector2.Normalize(direction))));
        step();
        Player.Release(Application.Input.PointerPosition);
        step();
        step();
        Pull(force);
    }

    /// <summary>Takes the last shot back, if there is one and it can be paid for.</summary>
    public void TakeBack() => Use<RedoTurnButton>(Boosters.Instance.undo);

    /// <summary>Drags the cue ball to a place, if that can be paid for.</summary>
    public void PlaceCueBall(Vector2 place)
    {
        Use<RepositionCueBallButton>(Boosters.Instance.reposition);
        if (BoosterVariables.Instance.isMoveCueBallActive.Value)
        {
            Player.Press(Player.PixelOf(Table.cueBall.Value!.Position));
            step();
            Player.Move(Player.PixelOf(place));
            step();
            Player.Release(Player.PixelOf(place));
            step();
        }
    }

    /// <summary>Else a click on it leads to the shop.</summary>
    private static bool CanPay(ConsumableRuleVariableDefinition booster) =>
        booster.IsInStock || EconomyWrapper.GetProductAmountInWallet(ProductIds.Coins) >= EconomyWrapper.CoinPrice(booster.TransactionVariable.Value);

    private void Use<T>(ConsumableProductCommand booster) where T : ConsumableCommandButton
    {
        var button = Application.Scenes.FindNode("Boosters")!.GetComponentInChildren<T>()!.GetComponent<Button>()!;
        if (button.Interactable && CanPay(booster.Consumable))
        {
            Player.Click(button.Node);
            step();
            for (var frames = 0; !CanShoot && frames < 100; frames++)
            {
                step();
            }
        }
    }

    private void Pull(float force)
    {
        var knob = Player.CentreOf(PowerBar.cueVisuals.Node);
        var full = Player.CentreOf(PowerBar.lowestCuePosition.Node);
        Player.Press(knob);
        step();
        Player.Move(Vector2.Lerp(knob, full, force / 2));
        step();
        Player.Move(Vector2.Lerp(knob, full, force));
        step();
        Player.Release(Vector2.Lerp(knob, full, force));
        step();
    }

    /// <summary>The farther from the cue ball, the finer the aim.</summary>
    private static Vector2 FindPlaceToTap(Vector2 direction)
    {
        var from = Table.cueBall.Value!.Position;
        for (var distance = 300f; distance > 10; distance -= 2)
        {
            var place = from + direction * distance;
            if (Table.currentTable.Value!.IsBallInBounds(place, 0) && Table.currentBalls.Values.All(ball => Vector2.Distance(ball.Position, place) > Clearance))
            {
                return place;
            }
        }

        return from + direction * Clearance;
    }
}
