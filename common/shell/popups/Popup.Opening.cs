using System.Collections;

namespace Rackmoor;

/// <summary>How popups are opened and closed, by their states.</summary>
public partial class Popup
{
    /// <summary>Enters the state, for who needs the popup itself.</summary>
    /// <param name="state">The popup's own.</param>
    /// <param name="onPopupInstanceCreated">Gets the popup once it begins to show.</param>
    public static void Open<T>(StateIdentifier state, Action<T> onPopupInstanceCreated) where T : Popup =>
        ResumableSurrogate.StartResumable(OpenEnumerator(state, onPopupInstanceCreated));

    /// <summary>Ends when the popup shows, or no longer waits.</summary>
    public static IEnumerator OpenEnumerator<T>(StateIdentifier state, Action<T> onPopupInstanceCreated) where T : Popup
    {
        if (GetInstance<T>(state) is { } shown)
        {
            shown.ShowAgain();
            onPopupInstanceCreated(shown);
            yield break;
        }

        var (template, isHere) = (state.PopupBlueprint ?? throw new InvalidOperationException($"The state {state.name} has no popup."), false);
        template.Created += OnCreated;
        if (!state.IsOpen())
        {
            state.Enter();
        }

        while (!isHere && (state.IsOpen() || state.IsQueued()))
        {
            yield return null;
        }

        template.Created -= OnCreated;

        void OnCreated(Popup popup)
        {
            isHere = true;
            onPopupInstanceCreated((T)popup);
        }
    }

    /// <summary>Null while the popup's state is closed.</summary>
    public static T? GetInstance<T>(StateIdentifier state) where T : Popup =>
        state.IsOpen() && state.StateSceneNode.Exists() ? state.StateSceneNode.GetComponent<T>() : null;

    /// <summary>False also while it fades out.</summary>
    public static bool IsOpen(StateIdentifier state) => GetInstance<Popup>(state) is { isOpen: true };

    /// <summary>Shows a popup that somebody has made without a template of the state, which is open already.</summary>
    public void ShowAs(StateIdentifier state)
    {
        Blueprint = new(() => Node) { StateIdentifier = state };
        Bind();
        ShowPopup();
    }

    /// <summary>Ends when the popup's state is closed.</summary>
    public static IEnumerator CloseEnumerator(StateIdentifier state)
    {
        if (state.IsOpen())
        {
            state.Exit();
        }

        return state.WaitExitEnumerator();
    }

    /// <summary>Shows a popup that is there already, also one that is fading out.</summary>
    protected internal virtual void ShowAgain()
    {
        CanvasGroup.KillTweens();
        CanvasGroup.Alpha = 1;
        ComeToFront(isInteractive: true);
    }
}
