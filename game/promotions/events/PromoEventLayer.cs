/*
 * Listens to the game's services and publishes what happens to PromoManager as text names.
 * OnEnable and OnDisable hold the lasting subscriptions; OnMatchStart adds those for level-ups and
 * the end of the tutorial, and hasMatchStarted joins repeated loads of a match into one start and
 * one finish. GetName builds the names from bare words, and PublishWith sends a second one with a
 * level number.
 */
using System.Collections.Frozen;

namespace Rackmoor;

/// <summary>Tells offers what happens in the game, by names that their files know: "ON_LEVEL_WON_EVENT", "ON_LEVEL_WON_8_EVENT".</summary>
public sealed class PromoEventLayer : DataAsset
{
    /// <summary>
    /// A state without a row is told to nobody. The event follows the text, not the key: Quit
    /// becomes ON_LEVEL_LOST_EVENT.
    /// </summary>
    private static readonly FrozenDictionary<MatchState, string> StateNames = new Dictionary<MatchState, string>
    {
        [MatchState.Ongoing] = "LEVEL_ONGOING",
        [MatchState.PrepareWin] = "LEVEL_PREPARE_WIN",
        [MatchState.Won] = "LEVEL_WON",
        [MatchState.LossOutOfTurns] = "LEVEL_OUT_OF_SHOTS",
        [MatchState.Restarting] = "LEVEL_RESTART",
        [MatchState.Quit] = "LEVEL_LOST",
    }.ToFrozenDictionary();

    /// <summary>
    /// Offers know these texts, so a changed one no longer reaches those that wait for it. The text
    /// can differ from the key: Undo is told as BUY_REDO.
    /// </summary>
    private static readonly FrozenDictionary<string, string> ProductNames = new Dictionary<string, string>
    {
        [ProductIds.ExtraShots] = "NOT_ENOUGH_COINS_BUY_SHOTS",
        [ProductIds.Reposition] = "NOT_ENOUGH_COINS_BUY_REPOSITION",
        [ProductIds.Undo] = "NOT_ENOUGH_COINS_BUY_REDO",
        [ProductIds.LifeRefill] = "NOT_ENOUGH_COINS_BUY_LIFE_REFILL",
        [ProductIds.InfiniteLives] = "NOT_ENOUGH_COINS_BUY_INFINITE_LIVES",
        [ProductIds.AimBoost] = "NOT_ENOUGH_COINS_BUY_AIM_BOOST",
    }.ToFrozenDictionary();

    /// <summary>
    /// True from the first load of a match until its end, so that reloads neither announce a start
    /// nor subscribe LevelValueSet twice.
    /// </summary>
    private bool hasMatchStarted;

    private static GameplayService Gameplay => GameplayService.Instance;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    private static FTUETracker Tutorial => FTUETracker.FtueTutorialTracker;

    /// <summary>The names of all events that the game tells, without the numbers.</summary>
    public static IEnumerable<string> EventNames =>
        new[] { "SESSION_STARTED", "LEVEL_STARTED", "LEVEL_FINISHED", "PLAYER_LEVEL_UP", "TUTORIAL_FINISHED", "OUT_OF_SHOTS_NOT_ENOUGH_COINS_BUY_SHOTS" }.Concat(StateNames.Values).Concat(ProductNames.Values).Select(GetName);

    protected override void OnEnable()
    {
        StateMachine.SubscribeToStateExit(StateIdentifier.LoadingState, OnLoadingExit);
        Gameplay.OnLevelLoadedEvent += OnMatchStart;
        Gameplay.OnMatchStandsEvent += OnMatchStateChanged;
        Gameplay.OnMatchEndedEvent += OnGameplayExit;
        WalletVariables.Instance.unaffordableProduct.OnValueSet += OnNotEnoughCoins;
    }

    protected override void OnDisable()
    {
        StateMachine.UnsubscribeToStateExit(StateIdentifier.LoadingState, OnLoadingExit);
        Gameplay.OnLevelLoadedEvent -= OnMatchStart;
        Gameplay.OnMatchStandsEvent -= OnMatchStateChanged;
        Gameplay.OnMatchEndedEvent -= OnGameplayExit;
        WalletVariables.Instance.unaffordableProduct.OnValueSet -= OnNotEnoughCoins;
        // These last two are added by OnMatchStart, perhaps not at all; removing a handler that
        // isn't there does nothing.
        Tutorial.OnFTUECompletedEvent -= OnFTUECompleted;
        Profile.OnMaximumUnlockedLevelChangedEvent -= LevelValueSet;
    }

    private static string GetName(string name) => $"ON_{name}_EVENT";

    private static void PublishEvent(string name) => PromoManager.Publish(GetName(name));

    /// <summary>
    /// With LEVEL_WON and 8 the general event goes out first, then ON_LEVEL_WON_8_EVENT.
    /// </summary>
    private static void PublishWith(string name, int number)
    {
        PublishEvent(name);
        PublishEvent($"{name}_{number}");
    }

    private static void OnLoadingExit(StateIdentifier targetState) => PublishEvent("SESSION_STARTED");

    private static void OnMatchStateChanged(MatchState matchState)
    {
        if (StateNames.TryGetValue(matchState, out var name))
        {
            PublishWith(name, Profile.DisplayCurrentLevelNumber);
        }

        // Having exactly the price is enough: at a price of 100, 99 coins publish this and 100
        // don't. It comes on top of the out-of-shots events.
        if (matchState == MatchState.LossOutOfTurns && WalletVariables.Instance.coins.Value < EconomyWrapper.CoinPrice(BoosterVariables.Instance.extraShotsDefinition.TransactionVariable.Value))
        {
            PublishEvent("OUT_OF_SHOTS_NOT_ENOUGH_COINS_BUY_SHOTS");
        }
    }

    private static void LevelValueSet(int level) => PublishWith("PLAYER_LEVEL_UP", level);

    private static void OnFTUECompleted()
    {
        // Removes itself first, so that the end is told once.
        Tutorial.OnFTUECompletedEvent -= OnFTUECompleted;
        PublishEvent("TUTORIAL_FINISHED");
    }

    private static void OnNotEnoughCoins(string product)
    {
        if (ProductNames.TryGetValue(product, out var name))
        {
            PublishEvent(name);
        }
    }

    private void OnMatchStart()
    {
        if (hasMatchStarted)
        {
            return;
        }

        hasMatchStarted = true;
        // Level-ups are told only while a match runs; OnGameplayExit ends it.
        Profile.OnMaximumUnlockedLevelChangedEvent += LevelValueSet;
        // Until the tutorial is complete no LEVEL_STARTED is told; its end is listened for
        // instead.
        if (Tutorial.IsComplete)
        {
            PublishWith("LEVEL_STARTED", Profile.DisplayCurrentLevelNumber);
            return;
        }

        // The first level can be begun several times before it is won.
        Tutorial.OnFTUECompletedEvent -= OnFTUECompleted;
        // Outlasts the match: OnGameplayExit leaves it, and OnFTUECompleted or OnDisable takes it
        // away.
        Tutorial.OnFTUECompletedEvent += OnFTUECompleted;
    }

    private void OnGameplayExit()
    {
        if (hasMatchStarted)
        {
            hasMatchStarted = false;
            PublishWith("LEVEL_FINISHED", Profile.DisplayCurrentLevelNumber);
            Profile.OnMaximumUnlockedLevelChangedEvent -= LevelValueSet;
        }
    }
}
