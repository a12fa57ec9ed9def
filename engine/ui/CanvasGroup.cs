namespace Runa;

/// <summary>Fades and locks all that lies below it.</summary>
public sealed class CanvasGroup : SceneComponent
{
    private bool isInteractable = true;
    private bool locksControls;

    public float Alpha { get; set; } = 1;

    /// <summary>Off: the controls below are switched off, whatever their own switches say.</summary>
    public bool Interactable
    {
        get => isInteractable;
        set
        {
            if (isInteractable != value)
            {
                isInteractable = value;
                TellControls();
            }
        }
    }

    /// <summary>On: the controls below can't be used, but look as ever: for while something covers them, say.</summary>
    public bool LocksControls
    {
        get => locksControls;
        set
        {
            if (locksControls != value)
            {
                locksControls = value;
                TellControls();
            }
        }
    }

    /// <summary>Off: the pointer goes through to what lies behind.</summary>
    public bool BlocksInput { get; set; } = true;

    /// <summary>On: all below is small and far, like smoke and birds. It gets fewer pictures a second, and the game may rest while it moves.</summary>
    public bool IsCalm { get; set; }

    protected internal override void OnEnable() => TellControls();

    protected internal override void OnDisable() => TellControls();

    private void TellControls()
    {
        if (!IsAttached)
        {
            return;
        }

        foreach (var control in Node.GetComponentsInChildren<Control>())
        {
            control.RefreshState();
        }
    }
}
