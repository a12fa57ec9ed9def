/*
 * Listens to the state machine while enabled and queues a MainMenuInteraction when the player
 * enters one of the listed states. Other states go unreported.
 */
using Korvelin.VandrelEvents;

namespace Rackmoor;

/// <summary>Reports where the player goes from the map.</summary>
public sealed class MainMenuInteractionImplementation : SceneComponent
{
    protected override void OnEnable()
    {
        StateMachine.SubscribeToAnyStateEnter(Report);
        // Takes the same method away again, so that enabling it anew doesn't report each step
        // twice.
        AtEnd(() => StateMachine.UnsubscribeToAnyStateEnter(Report));
    }

    private static void Report(StateIdentifier state)
    {
        // The state's name must equal the member's name. If they differ, nothing fails, but the
        // step is no longer reported.
        var step = state.name switch
        {
            nameof(StateIdentifier.ShopPopupState) => "shop",
            nameof(StateIdentifier.CueRoomState) => "cue_room",
            nameof(StateIdentifier.StarRoadState) => "star_road",
            nameof(StateIdentifier.WorldTourPopupState) => "world_tour",
            nameof(StateIdentifier.PlayerProfileState) => "profile",
            nameof(StateIdentifier.LivesWalletPopupState) => "lives",
            nameof(StateIdentifier.SettingsState) => "settings",
            _ => null,
        };
        if (step is not null)
        {
            new MainMenuInteraction(step).Queue();
        }
    }
}
