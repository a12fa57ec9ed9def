namespace Rackmoor;

/// <summary>
/// By itself the game asks the player for one thing at most each time he comes to the map: whether he wants an offer, rates the
/// game or logs in. The first that shows sends the others away.
/// </summary>
public sealed class Invitations : BootstrapServiceBase<Invitations>
{
    private static IEnumerable<StateIdentifier> All => [StateIdentifier.MainMenuPromoPopupState, StateIdentifier.RatePopupState, StateIdentifier.FacebookUpgradeState];

    /// <summary>He has been asked since he came to the map.</summary>
    public bool HasAsked { get; private set; }

    public override void Initialize()
    {
        StateMachine.SubscribeToStateExit(StateIdentifier.SagaMapState, _ => HasAsked = false);
        foreach (var state in All)
        {
            StateMachine.SubscribeToStateEntered(state, SendOthersAway);
        }
    }

    private void SendOthersAway(StateIdentifier shown)
    {
        HasAsked = true;
        foreach (var other in All.Where(other => !other.Equals(shown)))
        {
            other.Dequeue();
        }
    }
}
