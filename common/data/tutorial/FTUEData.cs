using static Korvelin.Rackmoor.PlayerDataService;

namespace Korvelin.Rackmoor;

/// <summary>What a new player was given, and what he was taught.</summary>
public sealed class FTUEData : IRecord
{
    private readonly List<string> completeFTUETrackerKeys = [];

    public bool HasStartingWallet { get; private set; }

    public bool HasCreditedFTUEReposition { get; private set; }

    public bool HasCreditedFTUEUndo { get; private set; }

    public bool HasAwaredFacebookLoginReward { get; private set; }

    public bool HasCreditedFTUEAimBoost { get; private set; }

    public void NameFields(RecordFields fields)
    {
        HasStartingWallet = fields.Value("hasStartingWallet", HasStartingWallet);
        HasCreditedFTUEReposition = fields.Value("hasCreditedFTUEReposition", HasCreditedFTUEReposition);
        HasCreditedFTUEUndo = fields.Value("hasCreditedFTUEUndo", HasCreditedFTUEUndo);
        HasAwaredFacebookLoginReward = fields.Value("hasAwardedFbLoginReward", HasAwaredFacebookLoginReward);
        HasCreditedFTUEAimBoost = fields.Value("hasCreditedFtueAimBoost", HasCreditedFTUEAimBoost);
        fields.Collection("completeFTUETrackerKeys", completeFTUETrackerKeys);
    }

    // Gifts are saved at once: nobody is to get them twice.
    public void SetHasStartingWallet(bool value) => SaveNow(HasStartingWallet = value);

    public void SetCreditedFTUEReposition(bool value) => SaveNow(HasCreditedFTUEReposition = value);

    public void SetCreditedFTUEUndo(bool value) => SaveNow(HasCreditedFTUEUndo = value);

    public void SetCreditedFTUEAimBoost(bool value) => SaveNow(HasCreditedFTUEAimBoost = value);

    public void SetAwardedFacebookLoginReward() => HasAwaredFacebookLoginReward = Changed(true);

    /// <param name="tracker">It is known by its name.</param>
    public bool IsFTUETrackerComplete(DataAsset tracker) => completeFTUETrackerKeys.Contains(tracker.name);

    public void SetFTUETrackerComplete(DataAsset tracker)
    {
        if (!IsFTUETrackerComplete(tracker))
        {
            completeFTUETrackerKeys.Add(Changed(tracker.name));
        }
    }

    public void ResetFTUETracker(DataAsset tracker)
    {
        if (completeFTUETrackerKeys.Remove(tracker.name))
        {
            Changed(tracker);
        }
    }

    private static void SaveNow(bool change) => PlayerDataService.Instance.SetPlayerDataDirty(true);
}
