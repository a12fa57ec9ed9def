using Korvelin.Holdry;

namespace Rackmoor;

/// <summary>
/// Lends cues for some matches. The first shot of a match spends one of them; after the last one the player goes on with his
/// own cue, and is asked whether he wants the other one again.
/// </summary>
[DebuggableClass("Shop")]
public sealed partial class RentalCuesService : BootstrapServiceBase<RentalCuesService>
{
    /// <summary>Has run out since the game was started.</summary>
    private CueData? cueToPromptKeepRenting;

    /// <summary>The player has just got a cue.</summary>
    public event Action? OnAdRewarded;

    /// <summary>Lets the player watch a video, and calls back when he has watched it to its end.</summary>
    public Action<Action> WatchVideo { get; set; } = static _ => { };

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static CuesService Cues => CuesService.Instance;

    public override void Initialize()
    {
        DebugMenu.RegisterDebuggableObject(this);
        GameplayService.Instance.OnFirstShotTakenEvent += SubtractCurrentCueRentalUsage;
        GameplayService.Instance.OnMatchEndedEvent += OnMatchEnded;
    }

    /// <summary>
    /// Drops what can't be played with any more, once the cues are there. A cue that only a newer game knows, on another computer
    /// of the player's, keeps its matches.
    /// </summary>
    public Task InitializationValidation()
    {
        var valid = Player.RentalCues.Where(rental => rental.Tries > 0).ToList();
        if (valid.Count < Player.RentalCues.Count)
        {
            Player.SetRentalCues(valid);
        }

        if (Cues.TryGetCueInUse(out var current))
        {
            HoldryService.DoUnasked(() => ValidateCueUsability(current));
        }

        return Task.CompletedTask;
    }

    public IEnumerable<CueData> GetAllRentalCues() => CuesService.CuesData.Where(cue => cue.IsRentable);

    /// <summary>How many matches are left with each cue that the player has rented.</summary>
    public Dictionary<CueData, int> GetActiveRentalCues() => GetAllRentalCues()
        .Select(cue => (Cue: cue, Tries: GetTriesLeft(cue)))
        .Where(rental => rental.Tries > 0)
        .ToDictionary(rental => rental.Cue, rental => rental.Tries);

    /// <summary>The player watches a video for it.</summary>
    public void RentCueWithAd(CueData cue) => WatchVideo(() =>
    {
        SetTriesLeft(cue, cue.DefaultRentalTries);
        UseRentalCue(cue);
        OnAdRewarded?.Invoke();
    });

    public void UseRentalCue(CueData cue)
    {
        if (Cues.TryGetCueInUse(out var current))
        {
            SetPreviousOwnedCueIdentifier(current);
        }

        DiscardCueToPromptKeepRenting();
        Cues.SetCurrentCue(cue);
    }

    /// <summary>He keeps it in his hand until the match is over, also when it was the last one.</summary>
    public void SubtractCueRentalUsage(CueData cue) => SetTriesLeft(cue, GetTriesLeft(cue) - 1);

    public void SubtractCurrentCueRentalUsage()
    {
        if (Cues.TryGetCueInUse(out var cue) && cue.IsRentable)
        {
            SubtractCueRentalUsage(cue);
        }
    }

    /// <summary>Gives the player his own cue back when this one is no longer lent to him.</summary>
    /// <returns>Whether he may keep it in his hand.</returns>
    public bool ValidateCueUsability(CueData cue)
    {
        var mayStay = !cue.IsRentable || GetTriesLeft(cue) > 0;
        if (!mayStay)
        {
            ReselectPreviousOwnedCue();
        }

        return mayStay;
    }

    public void ReselectPreviousOwnedCue() =>
        Cues.SetCurrentCue(CuesService.TryGetCueDataByProductId(Player.Profile.LastUsedOwnedCueProductID, out var owned) ? owned : CueData.OneBeginnerCue);

    public void DiscardCueToPromptKeepRenting()
    {
        cueToPromptKeepRenting = null;
        Player.Profile.SetRentalCueToPromptKeepRenting(null);
    }

    /// <summary>Asks whether the player wants the cue again that has gone back.</summary>
    /// <param name="callbackOnPopupClose">Runs when he has answered.</param>
    /// <returns>Off: there is nothing to ask.</returns>
    public bool TryToPromptKeepRentingCue(Action callbackOnPopupClose)
    {
        if (!CuesService.TryGetCueDataByProductId(Player.Profile.RentalCueToPromptKeepRenting, out var cue))
        {
            return false;
        }

        var hasJustEnded = cue == cueToPromptKeepRenting;
        Popup.Open<PromptCueRentalPopup>(StateIdentifier.KeepRentingCuePopupState, popup => popup.Setup(cue, hasJustEnded, callbackOnPopupClose));
        return true;
    }

    private static void SetPreviousOwnedCueIdentifier(CueData cue)
    {
        if (EconomyWrapper.HasProduct(cue.CueProductId))
        {
            Player.Profile.SetLastUsedOwnedCue(cue.CueProductId);
        }
    }

    // The record is asked each time: another copy of it may have been read since.
    private static int GetTriesLeft(CueData cue) => Player.RentalCues.Find(rental => rental.ProductId == cue.CueProductId)?.Tries ?? 0;

    private static void SetTriesLeft(CueData cue, int tries)
    {
        var rentals = Player.RentalCues.Where(rental => rental.ProductId != cue.CueProductId);
        Player.SetRentalCues(tries > 0 ? [.. rentals, new() { ProductId = cue.CueProductId, Tries = tries }] : [.. rentals]);
    }

    /// <summary>The table is left, however the match ended.</summary>
    private void OnMatchEnded()
    {
        if (Cues.TryGetCueInUse(out var cue) && !ValidateCueUsability(cue))
        {
            cueToPromptKeepRenting = cue;
            Player.Profile.SetRentalCueToPromptKeepRenting(cue.CueProductId);
        }
    }
}
