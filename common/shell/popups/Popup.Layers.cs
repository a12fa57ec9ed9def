namespace Rackmoor;

/// <summary>How much is to be seen of the popups around it, from 0 to 1. Those that come or go count in part.</summary>
public partial class Popup
{
    internal float ShownBelow => GetShown(0, Place, static _ => true);

    /// <summary>A coach who speaks of this popup doesn't hide it.</summary>
    internal float ShownAbove => GetShown(Place + 1, OpenStates.Count, static popup => popup.content is not null);

    internal float FilledAbove => GetShown(Place + 1, OpenStates.Count, static popup => popup.FillsScreen);

    private static IReadOnlyList<StateIdentifier> OpenStates => StateMachine.Instance.OpenStates;

    private int Place => StateMachine.Instance.openStates.Value.IndexOf(StateIdentifier);

    private static float GetShown(int start, int end, Func<Popup, bool> counts)
    {
        var shown = 0f;
        for (var i = start; i < end; i++)
        {
            if (OpenStates[i].StateSceneNode is var node && node.Exists() && node.GetComponent<Popup>() is { } popup && counts(popup))
            {
                shown = Math.Max(shown, popup.CanvasGroup.Alpha);
            }
        }

        return shown;
    }
}
