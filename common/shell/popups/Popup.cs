using System.Collections;

namespace Rackmoor;

/// <summary>
/// The base of every popup. Each belongs to a state: it opens whenever that is entered, and however the state exits, by a
/// button, by Esc or because another screen takes over, the popup fades out.
/// </summary>
public partial class Popup : SceneComponent, IOnStateHandleOrderChanged
{
    public const float FadeDuration = 0.15f;

    /// <summary>The sorting order of what is to be seen above every popup.</summary>
    public const int OrderAbove = 100;

    /// <summary>During a match popups lie so much higher: above all that belongs to the table.</summary>
    private const int OrderInMatch = 30;

    /// <summary>Its place among the open states doesn't set the sorting order of its canvas.</summary>
    public bool manualCanvasSortOrder;

    /// <summary>For a popup that is drawn by a camera: the one that shows the interface.</summary>
    public CameraVariable? mainCamera;

    /// <summary>What grows into place when the popup opens.</summary>
    public Transform? content;

    private readonly object inputPause = new();
    private Routine? disableInput;
    private bool isOpen;

    /// <summary>Raised once when it has closed, for those who joined since it was opened.</summary>
    public event Action<Popup>? OnPopupClosedEvent;

    public PopupBlueprint Blueprint { get; internal set; } = null!;

    public StateIdentifier StateIdentifier => Blueprint.StateIdentifier;

    /// <summary>Off: its state exits at once, and the popup fades out afterwards.</summary>
    public virtual bool UseCustomExit => true;

    /// <summary>False also while it fades out.</summary>
    protected bool IsShown => isOpen;

    /// <summary>How dark it makes another popup, which has darkened the screen already.</summary>
    protected internal virtual float DimOverPopup => 0.5f;

    /// <summary>Its light fills the screen: a popup below leaves while it is there.</summary>
    protected internal virtual bool FillsScreen => false;

    /// <summary>It is heard in its own way when it comes and goes.</summary>
    protected virtual bool IsSilent => false;

    protected CanvasGroup CanvasGroup => this.GetOrAddComponent<CanvasGroup>();

    private bool IsBound => StateIdentifier.StateSceneNode == Node;

    public virtual void ShowPopup()
    {
        if (!isOpen && content is not null)
        {
            content.KillTweens();
            content.LocalScale = new(0.9f);
            content.ScaleTo(1, 2 * FadeDuration).WithEase(Ease.OutBack);
        }

        ShowPopup(null, FadeDuration);
    }

    public virtual void ClosePopup() => ClosePopup(null, FadeDuration);

    public virtual void ClosePopup(Action? endAction, float duration)
    {
        if (!isOpen)
        {
            return;
        }

        isOpen = false;
        SetInteractive(false);
        Sound(AudioEvents.PopupOut);
        Fade(0, duration, () => Finish(endAction));
    }

    public void SetInteractive(bool isInteractive) => InputLock.Set(Node, this, !isInteractive);

    /// <summary>Asked again, it counts from then on.</summary>
    public void DisableInputForSeconds(float seconds)
    {
        ResumableSurrogate.StopAndStart(ref disableInput, Pause(), this);

        IEnumerator Pause()
        {
            InputLock.Set(Node, inputPause, true);
            yield return new WaitForSeconds(seconds);
            InputLock.Set(Node, inputPause, false);
        }
    }

    /// <param name="order">The place of its state among the open ones.</param>
    public static int GetSortingOrder(int order) => order + (StateIdentifier.GameplayState.IsOpen() ? OrderInMatch : 0);

    public void OnOrderChanged(int order)
    {
        if (!StateIdentifier.Root && !manualCanvasSortOrder)
        {
            GetComponent<Canvas>()?.SortingOrder = GetSortingOrder(order);
        }
    }

    /// <summary>Makes the popup the face of its state, which has just entered.</summary>
    internal void Bind()
    {
        StateIdentifier.SetStateSceneNode(Node);
        StateMachine.SubscribeToStateExit(StateIdentifier, OnStateExit);
        if (UseCustomExit)
        {
            StateIdentifier.RegisterCustomExitBehaviour(ClosePopup);
        }
    }

    internal void Unbind()
    {
        StateMachine.UnsubscribeToStateExit(StateIdentifier, OnStateExit);
        StateIdentifier.UnregisterCustomExitBehaviour(ClosePopup);
        if (IsBound)
        {
            StateIdentifier.ClearStateSceneNode();
        }
    }

    /// <param name="endAction">Runs once it shows.</param>
    /// <param name="duration">How long it takes to fade in.</param>
    /// <param name="shouldEnable">Off: its controls stay switched off.</param>
    protected void ShowPopup(Action? endAction, float duration, bool shouldEnable = true)
    {
        if (isOpen)
        {
            return;
        }

        ComeToFront(isInteractive: false);
        Sound(AudioEvents.PopupIn);
        Fade(1, duration, () =>
        {
            SetInteractive(shouldEnable);
            endAction?.Invoke();
        });
    }

    /// <summary>Takes the place of a fade that still runs, which then never comes to its end.</summary>
    protected void Fade(float finalAlpha, float duration, Action endCallback)
    {
        CanvasGroup.KillTweens();
        // One that comes is dark before one that goes is clear: the game behind them doesn't flash.
        CanvasGroup.FadeTo(finalAlpha, duration).WithEase(finalAlpha > 0 ? Ease.OutQuad : Ease.InQuad).Then(endCallback);
    }

    protected override void OnWake() => CanvasGroup.Alpha = 0;

    protected override void OnEnable()
    {
        if (mainCamera is not null)
        {
            this.Follow(mainCamera, CameraSet);
            CameraSet(mainCamera.Value);
        }
    }

    protected override void OnDestroy()
    {
        // One that somebody has made may never have been shown.
        if (Blueprint is not null)
        {
            Unbind();
        }
    }

    /// <summary>Takes away what the player holds.</summary>
    private void ComeToFront(bool isInteractive)
    {
        isOpen = true;
        EventSystem.Current?.CancelPresses();
        SetInteractive(isInteractive);
    }

    private void Sound(AudioEvent sound)
    {
        if (!IsSilent)
        {
            sound.Trigger(1);
        }
    }

    private void CameraSet(Camera? camera) => GetComponent<Canvas>()?.Camera = camera;

    private void OnStateExit(StateIdentifier state) => ClosePopup();

    private void Finish(Action? endAction)
    {
        var closed = OnPopupClosedEvent;
        OnPopupClosedEvent = null;
        endAction?.Invoke();
        closed?.Invoke(this);
        if (isOpen)
        {
            // One of them opened it again.
            return;
        }

        // Another copy may stand for the state by now: closing that one is not this one's business.
        if (IsBound && StateIdentifier.IsOpen())
        {
            StateIdentifier.Exit(ignoreCustomExitCallback: true);
        }

        PopupCacheService.Instance.ReturnPopupInstance(this);
    }
}
