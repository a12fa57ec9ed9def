namespace Rackmoor;

/// <summary>Coins are silent during a match: their counter moves with every reward.</summary>
public sealed class GameplaySoundHandler(BoolVariable canPlayCoinSound, IReadOnlyVariable<bool> isMatchRunning) : BootstrapDataAsset
{
    public override void Initialize() => isMatchRunning.OnValueChanged += Follow;

    protected override void OnDestroy() => isMatchRunning.OnValueChanged -= Follow;

    private void Follow(bool isRunning) => canPlayCoinSound.Value = !isRunning;
}
