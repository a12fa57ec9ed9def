/*
 * Opens the popup of a blueprint by entering its state, and lets a coroutine wait until the popup
 * shows or the entry comes to nothing. Run joins an opening that is under way, brings back a popup
 * that exists already, or starts a new opening. The shared table holds at most one opening per
 * blueprint, and taking it out ends the wait of every run that joined it.
 */
using System.Collections;

namespace Rackmoor;

/// <summary>A popup on its way: its state was asked to enter, and may have to wait. Whoever asks for it meanwhile gets the same one.</summary>
internal sealed class PopupOpening
{
    private static readonly PerGame<Dictionary<PopupBlueprint, PopupOpening>> underWay = new(() => []);

    private readonly PopupBlueprint blueprint;
    private Action<Popup>? created;

    private PopupOpening(PopupBlueprint blueprint)
    {
        this.blueprint = blueprint;
        underWay.Value.Add(blueprint, this);
        StateMachine.SubscribeToStateEntered(blueprint.StateIdentifier, Show);
    }

    private bool IsUnderWay => underWay.Value.GetValueOrDefault(blueprint) == this;

    public static IEnumerator Run(PopupBlueprint blueprint, Action<Popup>? created = null)
    {
        var state = blueprint.StateIdentifier;
        if (underWay.Value.TryGetValue(blueprint, out var opening))
        {
            opening.created += created;
        }
        else if (Popup.FindInstance(blueprint) is { } shown)
        {
            shown.ShowAgain();
            created?.Invoke(shown);
            yield break;
        }
        else
        {
            opening = new(blueprint) { created = created };
            if (state.IsOpen())
            {
                // Somebody entered it without its popup.
                opening.Show(state);
            }
            else
            {
                // The constructor has registered Show already, so a state that enters within this
                // call isn't missed.
                state.Enter();
            }
        }

        while (opening.IsUnderWay)
        {
            // The entry came to nothing: the wait ends and the callbacks don't run.
            if (!state.IsOpen() && !state.IsQueued())
            {
                opening.End();
                yield break;
            }

            yield return null;
        }
    }

    private void Show(StateIdentifier state)
    {
        // Comes first, so that the waiting runs end even when making the popup throws.
        End();
        var popup = PopupCacheService.Instance.GetPopupInstanceFromCache(blueprint);
        popup.ShowPopup();
        created?.Invoke(popup);
    }

    private void End()
    {
        StateMachine.UnsubscribeToStateEnter(blueprint.StateIdentifier, Show);
        underWay.Value.Remove(blueprint);
    }
}
