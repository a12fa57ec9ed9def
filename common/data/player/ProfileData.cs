using System.Collections.Immutable;
using System.Globalization;
using Korvelin.Localization;
using static Korvelin.Rackmoor.PlayerDataService;

namespace Korvelin.Rackmoor;

/// <summary>How far the player has come, and what he has done in all his matches.</summary>
public sealed class ProfileData : IRecord
{
    /// <summary>Earlier builds saved the word for a new player as his name, in the language of that moment.</summary>
    private static readonly ImmutableArray<string> FormerDefaultNames =
        ["Player", "Spieler", "Billarista", "Joueur", "Giocatore", "Craque", "Gracz", "Oyuncu", "Игрок", "プレイヤー", "플레이어", "玩家"];

    private readonly List<string> favoriteCues = [];
    private string? playerNickname;
    private string? profileName;

    /// <summary>Also raised when the value stays the same.</summary>
    public event Action<int>? OnMaximumUnlockedLevelChangedEvent;

    public event Action? OnCityClearedEvent;

    public event Action<int>? OnTotalStarsChangedEvent;

    public event Action<string>? OnProfileDisplayNameChanged;

    public event Action<bool>? OnPayingUserStatusChangedEvent;

    public string CurrentCueProductID { get; private set; } = "cue:beginner";

    /// <summary>To this cue the player returns when a rented one goes back.</summary>
    public string LastUsedOwnedCueProductID { get; private set; } = "cue:beginner";

    /// <summary>A rented cue that has just gone back: the player is asked whether he wants it again.</summary>
    public string? RentalCueToPromptKeepRenting { get; private set; }

    /// <summary>Where the player stands on the map, counted from 0. It is the level that he plays or would play next.</summary>
    public int CurrentLevelNumberIndex { get; private set; }

    /// <summary>The level that was entered last, counted from 0.</summary>
    public int LastLevelPlayed { get; private set; }

    /// <summary>The highest level that is open, counted from 0.</summary>
    public int MaximumUnlockedLevelIndex { get; private set; }

    public int TotalBallsPotted { get; private set; }

    public int TotalCitiesCleared { get; private set; }

    public int TotalComboShots { get; private set; }

    public int TotalShots { get; private set; }

    public int TotalBallPottedForAccuracy { get; private set; }

    public int TotalCushionShots { get; private set; }

    public int TotalMultiShots { get; private set; }

    /// <summary>The best stars of all levels together.</summary>
    public int TotalStars { get; private set; }

    /// <summary>Grows with lost matches and shrinks with won ones: the game then helps.</summary>
    public int FailsCounter { get; private set; }

    public int HighestPotStreak { get; private set; }

    public int SessionCount { get; private set; }

    public DateTime FirstPlayedSession { get; private set; }

    /// <summary>Also the cues that every player has from the start; counted anew when he takes another cue.</summary>
    public int TotalUnlockedCues { get; private set; }

    /// <summary>He has bought something in the store.</summary>
    public bool IsLocalPayingUser { get; private set; }

    /// <summary>The collector says so: perhaps he did it in another game of his.</summary>
    public static bool IsPayingUserOnTheServerSide =>
        float.TryParse(RuntimeProperties.Instance.GetStringProperty("MedianPurchase", "0"), CultureInfo.InvariantCulture, out var price) && price > 0;

    public bool IsPayingUser => IsLocalPayingUser || IsPayingUserOnTheServerSide;

    public bool HasFirstPlayedSessionDate => FirstPlayedSession != default;

    /// <summary>The number that the player sees.</summary>
    public int DisplayCurrentLevelNumber => CurrentLevelNumberIndex + 1;

    /// <summary>In percent, with one decimal place.</summary>
    public float TotalAccuracy => TotalShots <= 0 ? 0 : Math.Clamp(MathF.Round((float)TotalBallPottedForAccuracy / TotalShots * 100, 1), 0, 100);

    /// <summary>What the player calls himself; until then the word that the present language has for every new player.</summary>
    public string DisplayName =>
        !string.IsNullOrEmpty(playerNickname) ? playerNickname
        : !string.IsNullOrEmpty(profileName) && !FormerDefaultNames.Contains(profileName) ? profileName
        : LocalizationKeys.DEFAULT_PROFILE_NAME.Localize();

    /// <summary>He has not chosen a name yet: one that a login tells may take its place.</summary>
    public bool HasDefaultName => string.IsNullOrEmpty(playerNickname);

    public void NameFields(RecordFields fields)
    {
        CurrentCueProductID = fields.Value("currentCueProductID", CurrentCueProductID);
        LastUsedOwnedCueProductID = fields.Value("lastUsedOwnedCueProductID", LastUsedOwnedCueProductID);
        RentalCueToPromptKeepRenting = fields.Optional("rentalCueToPromptKeepRenting", RentalCueToPromptKeepRenting);
        CurrentLevelNumberIndex = fields.Value("currentLevelNumberIndex", CurrentLevelNumberIndex);
        MaximumUnlockedLevelIndex = fields.Value("maximumUnlockedLevelIndex", MaximumUnlockedLevelIndex);
        TotalBallsPotted = fields.Value("totalBallsPotted", TotalBallsPotted);
        TotalCitiesCleared = fields.Value("totalCitiesCleared", TotalCitiesCleared);
        TotalComboShots = fields.Value("totalComboShots", TotalComboShots);
        TotalShots = fields.Value("totalShots", TotalShots);
        TotalBallPottedForAccuracy = fields.Value("totalBallPottedForAccuracy", TotalBallPottedForAccuracy);
        TotalCushionShots = fields.Value("totalCushionShots", TotalCushionShots);
        TotalMultiShots = fields.Value("totalMultiShots", TotalMultiShots);
        TotalStars = fields.Value("totalStars", TotalStars);
        FailsCounter = fields.Value("failsCounter", FailsCounter);
        SessionCount = fields.Value("sessionCount", SessionCount);
        LastLevelPlayed = fields.Value("lastLevelPlayed", LastLevelPlayed);
        FirstPlayedSession = fields.Value("firstPlayedSession", FirstPlayedSession);
        HighestPotStreak = fields.Value("highestPotStreak", HighestPotStreak);
        fields.Collection("favoriteCuesProductIDsVariable", favoriteCues);
        playerNickname = fields.Optional("playerNickname", playerNickname);
        profileName = fields.Optional("profileName", profileName);
        IsLocalPayingUser = fields.Value("isLocalPayingUser", IsLocalPayingUser);
        TotalUnlockedCues = fields.Value("totalUnlockedCues", TotalUnlockedCues);
    }

    public void SetCurrentCueIdentifier(string cueProductId)
    {
        CurrentCueProductID = Changed(cueProductId);
        TotalUnlockedCues = PlayerData.GetTotalUnlockedCues();
    }

    /// <summary>Is saved with the next other change.</summary>
    public void SetLastUsedOwnedCue(string productId) => LastUsedOwnedCueProductID = productId;

    /// <summary>Is saved with the next other change.</summary>
    public void SetRentalCueToPromptKeepRenting(string? productId) => RentalCueToPromptKeepRenting = productId;

    public bool IsFavoriteCue(string productId) => favoriteCues.Contains(productId);

    public void AddCueToFavorites(string productId)
    {
        if (!favoriteCues.Contains(productId))
        {
            favoriteCues.Add(Changed(productId));
        }
    }

    public void RemoveCueFromFavorites(string productId)
    {
        if (favoriteCues.Remove(productId))
        {
            Changed(productId);
        }
    }

    public void SetCurrentLevelNumber(int levelNumber) => CurrentLevelNumberIndex = Changed(levelNumber);

    public void SetLevelPlayed(int levelNumber) => LastLevelPlayed = Changed(levelNumber);

    public void SetMaximumUnlockedLevel(int newValue)
    {
        MaximumUnlockedLevelIndex = Changed(newValue);
        OnMaximumUnlockedLevelChangedEvent?.Invoke(newValue);
    }

    public void IncreaseBallsPotted() => TotalBallsPotted = Changed(TotalBallsPotted + 1);

    public void IncreaseComboShots() => TotalComboShots = Changed(TotalComboShots + 1);

    public void IncreaseTotalShots() => TotalShots = Changed(TotalShots + 1);

    public void ResetTotalShots() => TotalShots = Changed(0);

    public void IncreaseTotalBallPottedForAccuracy() => TotalBallPottedForAccuracy = Changed(TotalBallPottedForAccuracy + 1);

    public void IncreaseTotalCushionShots() => TotalCushionShots = Changed(TotalCushionShots + 1);

    public void IncreaseTotalMultiShots() => TotalMultiShots = Changed(TotalMultiShots + 1);

    public void SetTotalCitiesCleared(int count)
    {
        var before = TotalCitiesCleared;
        if (count == before)
        {
            return;
        }

        TotalCitiesCleared = Changed(count);
        if (count > before)
        {
            OnCityClearedEvent?.Invoke();
        }
    }

    public void SetTotalStars(int count)
    {
        TotalStars = Changed(count);
        OnTotalStarsChangedEvent?.Invoke(count);
    }

    public void IncreaseTotalStars(int amount) => SetTotalStars(TotalStars + amount);

    public void SetFailsCounter(int value) => FailsCounter = Changed(value);

    public void SetHighestPotStreak(int value) => HighestPotStreak = Changed(value);

    public void SetSessionCount(int value) => SessionCount = Changed(value);

    public void IncreaseSessionCount(int amount) => SetSessionCount(SessionCount + amount);

    public void SetFirstPlayedSessionDate(DateTime value) => FirstPlayedSession = Changed(value);

    public void SetPlayerNickname(string nickname)
    {
        playerNickname = Changed(nickname);
        OnProfileDisplayNameChanged?.Invoke(nickname);
    }

    public void SetProfileName(string name)
    {
        profileName = Changed(name);
        OnProfileDisplayNameChanged?.Invoke(name);
    }

    public void SetIsPayingUser(bool value)
    {
        IsLocalPayingUser = Changed(value);
        OnPayingUserStatusChangedEvent?.Invoke(value);
    }
}
