namespace Rackmoor;

/// <summary>Boxes of which the table says what may lie in them. It is drawn each time one is given.</summary>
[DebuggableClass("Mystery Boxes")]
public sealed class MysteryBoxesService : BootstrapServiceBase<MysteryBoxesService>
{
    public override void Initialize() => DebugMenu.RegisterDebuggableObject(this);

    /// <summary>Fills a reward with what the box holds this time, and says how its opening looks.</summary>
    public bool TryGetMysteryBoxRewardDataByBoxID(string mysteryBoxId, ref RewardData reward) => throw new NotImplementedException();

    /// <summary>Pays a reward now, and lets the player open a box with it as soon as he can look at one.</summary>
    /// <param name="reward">With the settings of its opening.</param>
    /// <param name="noteCollected">Saves together with it that it has been paid, so that it never is again.</param>
    public void SendToPlayerAsBox(RewardData reward, Action? noteCollected = null) => BoxRewardService.Instance.AddRewardToQueue(reward, noteCollected);

    protected override void OnDestroy() => DebugMenu.UnregisterDebuggableObject(this);
}
