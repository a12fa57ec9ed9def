/*
 * Walks through one match: places the cue ball by hand, lengthens the aim line, shoots and takes
 * the shot back. Build only lists the steps, and their lambdas read the cue, the ball and the
 * popup when they run. Both boosters must be in use before the shot, since the last checks ask
 * whether taking it back restores them.
 */
using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>The boosters of a match: the cue ball placed by hand, a longer aim line, and a shot taken back.</summary>
public sealed class BoostersScene : TestScene
{
    private static readonly Vector2 Chosen = new(-30, 40);

    private static TableVariables Table => TableVariables.Instance;

    private static CueVariables Cue => CueVariables.Instance;

    /// <summary>The green button of the explanation.</summary>
    private static Button? Use => StateIdentifier.AimBoostPurchasePopupState.StateSceneNode?.GetComponentInChildren<Button>();

    protected override void Build()
    {
        var match = BoosterTable.Match;
        // Fills the wallet at once, with three of each booster, and adds the wait that must come
        // before a level is opened.
        LoadGame();
        Do("open a level", () => BoosterTable.Enter(turns: 5));
        Until("the first turn begins", () => BoosterTable.IsPlayersTurn && Cue.currentCue.Value is { IsPrepared: true });

        Do("take the cue ball in hand", BoosterTable.Press<RepositionCueBallButton>);
        Until("it can be moved", () => BoosterVariables.Instance.isMoveCueBallActive.Value);
        Do("grab it", () => Player.Press(Player.PixelOf(Table.cueBall.Value!.Position)));
        Until("the cue makes room", () => !Cue.currentCue.Value!.Node.IsActive);
        Do("drag it", () => Player.Move(Player.PixelOf(Chosen)));
        // Within 1 and not equal, as the place goes through window pixels and back.
        Until("it is there", () => Vector2.Distance(Table.cueBall.Value!.Position, Chosen) < 1);
        Do("let it go", () => Player.Release(Player.PixelOf(Chosen)));
        Until("the cue is back", () => Cue.currentCue.Value!.Node.IsActive);

        Do("ask what the aim boost does", BoosterTable.Ask<AimBoostButton>);
        // Use is null until the popup has its node, and null doesn't match, so the wait goes on.
        Until("it is explained", () => Use is { IsOperable: true });
        Do("lengthen the aim line", () => Player.Click(Use!.Node));
        Until("it is longer", () => Cue.currentAimBoost.Value > 0);

        Do("shoot", () => CueHand.Strike(new(23, 0), 0.5f));
        Until("the balls rest", () => BoosterTable.IsPlayersTurn);
        Do("take the shot back", BoosterTable.Press<RedoTurnButton>);
        // Right after the click it can still count as the player's turn. Without this wait the
        // next one could pass before the way back has begun.
        Until("the way back begins", () => UndoVariables.Instance.isRedoTurnActive.Value);
        Until("the table is as it was", () => BoosterTable.IsPlayersTurn);
        // Compared with the place chosen by hand, not with where the level put the ball.
        Check("the cue ball is where it was placed", () => Vector2.Distance(Table.cueBall.Value!.Position, Chosen) < 1);
        Check("what was used can be used again", () => CueVariables.Instance.currentAimBoost.Value > 0 && BoosterVariables.Instance.isMoveCueBallActive.Value);
    }
}
