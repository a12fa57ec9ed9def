using Korvelin.Configuration;
using Korvelin.Holdry;

namespace Rackmoor;

/// <summary>
/// Crowns for levels that are won on the first try. A try begins with the first shot, and each level has one. The first levels
/// ask for none: any win brings their crown. Levels count from 0.
/// </summary>
[DebuggableClass("Crowns Service")]
public sealed partial class CrownsService : BootstrapServiceBase<CrownsService>
{
    private const int NoLevel = -1;

    /// <summary>Whoever wins the match that is played gets one.</summary>
    public bool isCurrentMatchCrownWorth;

    private bool isUnderMinimumLevel;
    private int lastCrownAttemptLevel = NoLevel;
    private bool isCrownNotificationEnabled = true;

    /// <summary>The player has won one, on this level.</summary>
    public event Action<int>? OnCrownEarnedEvent;

    /// <summary>He has some that he didn't win: there is nothing to celebrate, only to show.</summary>
    public event Action? OnCrownsGivenEvent;

    /// <summary>The last match brought a crown, or the one before it, until the map has shown it.</summary>
    public bool EarnedCrown => HasJustAttempted && HasCrown(lastCrownAttemptLevel);

    /// <summary>The map has to make something of it: those of the first levels come quietly.</summary>
    public bool WillTriggerCrownRewardAnimation => EarnedCrown && !isUnderMinimumLevel;

    public bool HasPassedMinimumLevel => Player.Profile.MaximumUnlockedLevelIndex >= MinimumLevelForEnable;

    public bool HasJustAttempted => lastCrownAttemptLevel != NoLevel;

    public bool IsCurrentMatchCrownWorth => isCurrentMatchCrownWorth;

    public int TotalEarnedCrowns => Player.MetaGame.GetTotalCrows();

    public LevelAttemptsData LevelsAttemptsData => Player.MetaGame.LevelsAttemptsData;

    /// <summary>The player should hear that he plays for a crown.</summary>
    public bool CanRemind => isCrownNotificationEnabled && isCurrentMatchCrownWorth && HasPassedMinimumLevel;

    /// <summary>From this one on a crown takes the first try.</summary>
    private static int MinimumLevelForEnable => ConfigurationService.Get<CrownsSettings>().GetValueOrDefault(CrownsSettings.MinimumLevel)?.LevelNumber ?? 0;

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static GameplayService Match => GameplayService.Instance;

    public override void Initialize()
    {
        DebugMenu.RegisterDebuggableObject(this);
        MapVariables.Instance.onEnterMapAnimationsEnd.OnTriggered += ForgetAttempt;
        MatchVariables.Instance.onMatchStart.OnTriggered += OnMatchStart;
        SessionVariables.Instance.onProgressSettled.OnTriggered += ForceFirstLevelsCrowns;
        PlayerDataService.Instance.OnPlayerDataReplacedEvent += ForceFirstLevelsCrowns;

        // Any later win brings those of the first levels: they can't be lost.
        Match.IsCrownAtStake = () => isCurrentMatchCrownWorth && !isUnderMinimumLevel;
    }

    public bool HasCrown(int levelNumber) => Player.MetaGame.HasCrownForLevel(levelNumber);

    public void EarnCrownOnLevel(int levelNumber)
    {
        if (!HasCrown(levelNumber))
        {
            Player.MetaGame.AddCrownForLevel(levelNumber);
            OnCrownEarnedEvent?.Invoke(levelNumber);
        }
    }

    /// <summary>For who has passed the first levels without getting theirs.</summary>
    public void ForceFirstLevelsCrowns()
    {
        var missing = Enumerable.Range(0, Math.Min(MinimumLevelForEnable, Player.Profile.MaximumUnlockedLevelIndex)).Where(level => !HasCrown(level)).ToList();
        HoldryService.DoUnasked(() => missing.ForEach(Player.MetaGame.AddCrownForLevel));
        OnCrownsGivenEvent?.Invoke();
    }

    public void DisableCrownNotification() => isCrownNotificationEnabled = false;

    protected override void OnDestroy() => DebugMenu.UnregisterDebuggableObject(this);

    private void ForgetAttempt() => lastCrownAttemptLevel = NoLevel;

    private void OnMatchStart()
    {
        LeaveMatch();
        var level = Player.Profile.CurrentLevelNumberIndex;
        isUnderMinimumLevel = level < MinimumLevelForEnable;
        isCurrentMatchCrownWorth = !HasCrown(level) && (isUnderMinimumLevel || !HasUsedTry(level));
        if (isCurrentMatchCrownWorth)
        {
            Match.OnFirstShotTakenEvent += OnFirstShotTaken;
            Match.OnMatchEndedEvent += LeaveMatch;
            Match.OnCurrentMatchStateSet += OnMatchStateSet;
        }
    }

    private bool HasUsedTry(int level) => LevelsAttemptsData.TryGetLevelAttemptData(level, out var attempt) && attempt!.CrownActive;

    private void OnFirstShotTaken()
    {
        Match.OnFirstShotTakenEvent -= OnFirstShotTaken;
        if (LevelsAttemptsData.TryGetLevelAttemptData(Player.Profile.CurrentLevelNumberIndex, out var attempt))
        {
            attempt!.CrownActive = PlayerDataService.Changed(true);
            lastCrownAttemptLevel = attempt.LevelNumber;
        }
    }

    private void OnMatchStateSet(MatchState state)
    {
        if (state == MatchState.Won && !HasCrown(Player.Profile.CurrentLevelNumberIndex))
        {
            EarnCrownOnLevel(Player.Profile.CurrentLevelNumberIndex);
            FirstClearCrownRewardImplementation.QueueEvent(TotalEarnedCrowns);
        }
    }

    private void LeaveMatch()
    {
        Match.OnFirstShotTakenEvent -= OnFirstShotTaken;
        Match.OnMatchEndedEvent -= LeaveMatch;
        Match.OnCurrentMatchStateSet -= OnMatchStateSet;
    }
}
