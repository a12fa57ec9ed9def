namespace Rackmoor;

/// <summary>Tells how many coins the player has, also where the game shows none.</summary>
public sealed class DebugWalletDisplay : SceneComponent
{
    public required Label debugData;
    public required WalletProductVariable coinsWallet;

    protected override void OnEnable()
    {
        coinsWallet.OnUntypedValueSet += Show;
        Show(coinsWallet);
    }

    protected override void OnDisable() => coinsWallet.OnUntypedValueSet -= Show;

    private void Show(BaseVariable coins) => debugData.Text = $"<color=#A9A9A9>Coins:</color>{(coinsWallet.Value < 0 ? "" : coinsWallet.Value)}";
}
