using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>The boosters of a match: the cue ball placed by hand, a longer aim line, and a shot taken back.</summary>
public sealed class BoostersScene : TestScene
{
    private static readonly Vector2 Chosen = new(-30, 40);

    /// <summary>The green button of the explanation.</summary>
    private static Button? Use => StateIdentifier.AimBoostPurchasePopupState.StateSceneNode?.GetComponentInChildren<Button>();

    protected override void Build()
    {
        var match = BoosterTable.Match;
        LoadGame();
        Do("open a level", () => BoosterTable.Enter(turns: 5));
        Until("the first turn begins", () => BoosterTable.IsPlayersTurn && match.currentCue.Value is { IsPrepared: true });

        Do("take the cue ball in hand", BoosterTable.Press<RepositionCueBallButton>);
        Until("it can be moved", () => match.isMoveCueBallActive.Value);
        Do("grab it", () => Player.Press(Player.PixelOf(match.cueBall.Value!.Position)));
        Until("the cue makes room", () => !match.currentCue.Value!.Node.IsActive);
        Do("drag it", () => Player.Move(Player.PixelOf(Chosen)));
        Until("it is there", () => Vector2.Distance(match.cueBall.Value!.Position, Chosen) < 1);
        Do("let it go", () => Player.Release(Player.PixelOf(Chosen)));
        Until("the cue is back", () => match.currentCue.Value!.Node.IsActive);

        Do("ask what the aim boost does", BoosterTable.Ask<AimBoostButton>);
        Until("it is explained", () => Use is { IsOperable: true });
        Do("lengthen the aim line", () => Player.Click(Use!.Node));
        Until("it is longer", () => match.currentAimBoost.Value > 0);

        Do("shoot", () => CueHand.Strike(new(23, 0), 0.5f));
        Until("the balls rest", () => BoosterTable.IsPlayersTurn);
        Do("take the shot back", BoosterTable.Press<RedoTurnButton>);
        Until("the way back begins", () => match.isRedoTurnActive.Value);
        Until("the table is as it was", () => BoosterTable.IsPlayersTurn);
        Check("the cue ball is where it was placed", () => Vector2.Distance(match.cueBall.Value!.Position, Chosen) < 1);
        Check("what was used can be used again", () => match is { currentAimBoost.Value: > 0, isMoveCueBallActive.Value: true });
    }
}
