/*
 * Keeps one label in step with the lives and the coins by listening to both variables while it is
 * enabled.
 */
namespace Rackmoor;

/// <summary>Tells how many lives and coins the player has, also where the game shows none.</summary>
public sealed class DebugWalletDisplay : SceneComponent
{
    public required Label debugData;
    public required WalletProductVariable livesWallet;
    public required WalletProductVariable coinsWallet;

    protected override void OnEnable()
    {
        livesWallet.OnUntypedValueSet += Show;
        coinsWallet.OnUntypedValueSet += Show;
        Show(coinsWallet);
    }

    protected override void OnDisable()
    {
        livesWallet.OnUntypedValueSet -= Show;
        coinsWallet.OnUntypedValueSet -= Show;
    }

    /// <summary>
    /// Whichever variable has changed, both are read again, so OnEnable may pass either one. Coins
    /// below 0 are left blank, while 0 is shown.
    /// </summary>
    private void Show(BaseVariable changed) =>
        debugData.Text = $"<color=#A9A9A9>Lives:</color>{livesWallet.Value} <color=#A9A9A9>Coins:</color>{(coinsWallet.Value < 0 ? "" : coinsWallet.Value)}";
}
