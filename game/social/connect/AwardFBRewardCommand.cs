namespace Rackmoor;

/// <summary>Pays the player for his first login, once in his life.</summary>
public sealed class AwardFBRewardCommand : Command
{
    private readonly BundleRewardsEntityObserver loginRewardBundle = DataAsset.Load(new BundleRewardsEntityObserver { entityKey = "login" });

    /// <summary>It still waits for him.</summary>
    public static bool IsDue => !Tutorial.HasAwaredFacebookLoginReward;

    private static FTUEData Tutorial => PlayerDataService.Instance.PlayerData.Ftue;

    private IBundle? RewardBundle => EconomyWrapper.GetBundle(loginRewardBundle.Entity.BundleId);

    public override void Execute() => Execute(null, null);

    /// <param name="onSuccess">It is paid.</param>
    /// <param name="onFailure">It isn't: he has had it, or there is none.</param>
    public void Execute(Action? onSuccess, Action? onFailure) => (PlayerDataService.Instance.SaveTogether(TryPay) ? onSuccess : onFailure)?.Invoke();

    public long GetRewardAmount() => RewardBundle?.GetAmount(EconomyWrapper.CoinProduct()!) ?? 0;

    private bool TryPay()
    {
        if (!IsDue)
        {
            return false;
        }

        if (StartUp.Instance.sessionManager.gameSession.HasLinkConflict)
        {
            // He had this login before, and its coins with it.
            Tutorial.SetAwardedFacebookLoginReward();
            return false;
        }

        if (RewardBundle is not { } bundle)
        {
            Application.Log.Error("Invalid Bundle for Facebook Login reward");
            return false;
        }

        var reward = new RewardData(TransactionsContextKeys.FIRST_FB_LOGIN);
        reward.AddBundle(bundle.TextId);
        reward.AddToThePlayer();
        if (!reward.HasPrizes)
        {
            return false;
        }

        Tutorial.SetAwardedFacebookLoginReward();
        return true;
    }
}
