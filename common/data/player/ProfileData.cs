using static Korvelin.Rackmoor.PlayerDataService;

namespace Korvelin.Rackmoor;

/// <summary>How far the player has come, and what he has done in all his matches.</summary>
public sealed class ProfileData
{
    /// <summary>Also raised when the value stays the same.</summary>
    public event Action<int>? OnMaximumUnlockedLevelChangedEvent;

    public event Action? OnCityClearedEvent;

    public event Action<int>? OnTotalStarsChangedEvent;

    public string CurrentCueProductID { get; private set; } = "cue:beginner";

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

    public bool HasFirstPlayedSessionDate => FirstPlayedSession != default;

    /// <summary>The number that the player sees.</summary>
    public int DisplayCurrentLevelNumber => CurrentLevelNumberIndex + 1;

    /// <summary>In percent, with one decimal place.</summary>
    public float TotalAccuracy => TotalShots <= 0 ? 0 : Math.Clamp(MathF.Round((float)TotalBallPottedForAccuracy / TotalShots * 100, 1), 0, 100);

    public void SetCurrentCueIdentifier(string cueProductId) => CurrentCueProductID = Changed(cueProductId);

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
}
