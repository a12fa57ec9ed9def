/*
 * Writes one line per booster and rewrites them all whenever one of the amounts is set. Switching
 * on attaches Refresh to each wallet variable, and switching off detaches it from them.
 */
namespace Rackmoor;

/// <summary>How many boosters the player has.</summary>
public sealed class DebugWalletCommand : ToggleDebugDisplayLog
{
    private static (string Name, WalletProductVariable Amount)[] Shown =>
    [
        ("Reposition", BoosterVariables.Instance.repositionDefinition.WalletVariable),
        ("Extra Shots", BoosterVariables.Instance.extraShotsDefinition.WalletVariable),
        ("Undo", BoosterVariables.Instance.undoDefinition.WalletVariable),
        ("Aim Boost", BoosterVariables.Instance.aimBoostDefinition.WalletVariable),
    ];

    protected override void OnToggleOn()
    {
        Array.ForEach(Shown, booster => booster.Amount.OnUntypedValueSet += Refresh);
        // Setting a variable triggers the first text only later, so it is written here. Refresh
        // ignores its argument and reads all amounts anew.
        Refresh(Shown[0].Amount);
    }

    protected override void OnToggleOff() => Array.ForEach(Shown, booster => booster.Amount.OnUntypedValueSet -= Refresh);

    private void Refresh(BaseVariable changed) => logString.Value = string.Join('\n', Shown.Select(booster => $"{booster.Name}: {booster.Amount.Value}"));
}
