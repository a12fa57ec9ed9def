using System.Collections;

namespace Rackmoor;

/// <summary>Through it the rest of the game reaches the map.</summary>
public sealed class SagaMapService : BootstrapServiceBase<SagaMapService>
{
    /// <summary>In seconds: a large window has no memory for pictures of which nobody reminds.</summary>
    private const float BetweenReminders = 0.5f;

    private int sagaMapVisitsCounter;
    private bool suppressLevelInfoPopup;

    public event Action? OnSagaMapRegisteredEvent;

    public event Action? OnSagaMapUnregisteredEvent;

    /// <summary>Null while the player is elsewhere.</summary>
    public SagaMap? SagaMapInstance { get; private set; }

    /// <summary>Since the game was started.</summary>
    public bool SawSagaMapInThisSession => sagaMapVisitsCounter > 0;

    public bool IsFirstVisitOnSagaMap => sagaMapVisitsCounter == 1;

    public override void Initialize()
    {
        StateMachine.SubscribeToStateExit(StateIdentifier.SagaMapState, OnMapLeft);
        GameplayService.Instance.OnMatchStandsEvent += OnMatchStands;
    }

    public void RegisterSagaMapInstance(SagaMap map)
    {
        SagaMapInstance = map;
        OnSagaMapRegisteredEvent?.Invoke();
    }

    public void UnregisterSagaMapInstance()
    {
        SagaMapInstance = null;
        OnSagaMapUnregisteredEvent?.Invoke();
    }

    public void OnSagaMapEntrance() => sagaMapVisitsCounter++;

    /// <summary>Until the player leaves the map no card opens by itself.</summary>
    public void SuppressNextLevelInfoPopupDisplay() => suppressLevelInfoPopup = true;

    /// <param name="ignoreSuppression">The player asks for the card.</param>
    /// <param name="onShown">Gets the card once it begins to show.</param>
    public void ShowLevelInfoPopup(bool ignoreSuppression, Action<LevelInfoPopup>? onShown = null)
    {
        if (ignoreSuppression || !suppressLevelInfoPopup)
        {
            Popup.Open<LevelInfoPopup>(StateIdentifier.InfoPopupState, card => onShown?.Invoke(card));
        }
    }

    public bool CanShowLevelInfoPopup() => StateIdentifier.InfoPopupState.MayEnter();

    /// <summary>A city that the player has completed, or won every star of, still owes him its coins.</summary>
    public bool HasWorldTourRewardsToCollect() =>
        WorldLayoutService.Instance.WorldLayoutData is { } world && CityPolaroidData.CreateAll(world).Any(city => city.HasReward);

    /// <summary>The stars that were won last still have to fly there.</summary>
    public bool WillShowStarAnimationForLevel(LevelLauncherData level) => SagaMapInstance?.WillAnimateStarsForLevel(level) ?? false;

    public bool ShouldShowPlayerPinOnLevel(int levelNumber) => SagaMapInstance?.ShouldShowPlayerPinOnLevel(levelNumber) ?? false;

    private static void OnMatchStands(MatchState state)
    {
        if (state is MatchState.Won or MatchState.LossPopup)
        {
            ResumableSurrogate.StartResumable(PaintMapAhead(GameplayService.Instance.CurrentMatch));
        }
    }

    /// <summary>While the player reads how the match has ended. Else he would wait before a black screen.</summary>
    private static IEnumerator PaintMapAhead(Match? ended)
    {
        for (var turn = 0; ended.Exists() && GameplayService.Instance.CurrentMatch == ended; turn++)
        {
            SagaMap.PaintAhead();
            if (turn == 1 && !Instance.SawSagaMapInThisSession)
            {
                // To make them takes a moment, and in the first one the card comes.
                SagaMapScene.PaintControlsAhead();
            }

            yield return new WaitForSeconds(BetweenReminders);
        }
    }

    private void OnMapLeft(StateIdentifier state) => suppressLevelInfoPopup = false;
}
