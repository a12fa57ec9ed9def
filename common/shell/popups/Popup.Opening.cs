using System.Collections;

namespace Rackmoor;

/// <summary>How popups are opened and closed, by their templates.</summary>
public partial class Popup
{
    /// <summary>Opens the popup, as soon as its state may enter.</summary>
    /// <param name="popupBlueprint">Its template.</param>
    /// <param name="onPopupInstanceCreated">Gets the popup once it begins to show.</param>
    public static void Open<T>(PopupBlueprint<T> popupBlueprint, Action<T>? onPopupInstanceCreated = null) where T : Popup =>
        ResumableSurrogate.StartResumable(OpenEnumerator(popupBlueprint, onPopupInstanceCreated));

    /// <summary>Ends when the popup's state is open, or no longer waits.</summary>
    public static IEnumerator OpenEnumerator<T>(PopupBlueprint<T> popupBlueprint, Action<T>? onPopupInstanceCreated = null) where T : Popup =>
        PopupOpening.Run(popupBlueprint, popup => onPopupInstanceCreated?.Invoke((T)popup));

    /// <summary>Null while the popup's state is closed.</summary>
    public static T? GetInstance<T>(PopupBlueprint<T> popupBlueprint) where T : Popup => (T?)FindInstance(popupBlueprint);

    /// <summary>False also while it fades out.</summary>
    public static bool IsOpen(PopupBlueprint popupBlueprint) => FindInstance(popupBlueprint) is { isOpen: true };

    public static void Close(PopupBlueprint popupBlueprint) => ResumableSurrogate.StartResumable(CloseEnumerator(popupBlueprint));

    /// <summary>Ends when the popup's state is closed.</summary>
    public static IEnumerator CloseEnumerator(PopupBlueprint popupBlueprint)
    {
        if (popupBlueprint.StateIdentifier.IsOpen())
        {
            popupBlueprint.StateIdentifier.Exit();
        }

        return popupBlueprint.StateIdentifier.WaitExitEnumerator();
    }

    internal static Popup? FindInstance(PopupBlueprint popupBlueprint) =>
        popupBlueprint.StateIdentifier is var state && state.IsOpen() && state.StateSceneNode.Exists() ? state.StateSceneNode.GetComponent<Popup>() : null;

    /// <summary>Shows a popup that is there already, also one that is fading out.</summary>
    protected internal virtual void ShowAgain()
    {
        CanvasGroup.KillTweens();
        CanvasGroup.Alpha = 1;
        ComeToFront(isInteractive: true);
    }
}
