namespace Rackmoor;

/// <summary>The balls roll, and the coach is silent. A win ends the lesson; after a miss the player aims anew.</summary>
public sealed class FTUETutorialStep5 : FirstShotStep
{
    protected override CoachWords? Words => null;

    protected override ControlKinds Taught => ControlKinds.None;

    protected override int? FindNext() =>
        !IsShotUnderWay && TurnVariables.Instance.turnPrepared.Value && !UndoVariables.Instance.isRedoTurnActive.Value ? FTUETutorialPopup.AimStep : null;
}
