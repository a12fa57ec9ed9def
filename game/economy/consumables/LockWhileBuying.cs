namespace Rackmoor;

/// <summary>A button that takes coins takes no click until the last purchase has answered.</summary>
public sealed class LockWhileBuying : SceneComponent
{
    protected override void OnEnable()
    {
        this.FollowChanges(WalletVariables.Instance.isBuying, Lock);
        Lock(WalletVariables.Instance.isBuying.Value);
    }

    private void Lock(bool isBuying) => InputLock.Set(Node, this, isBuying);
}
