namespace Rackmoor;

/// <summary>Shows a variable's value in a text and keeps it up to date.</summary>
public class UIVariableLogger<T, I> : SceneComponent
    where T : Variable<I>
{
    public T? variable;
    public required Label label;

    /// <summary>Write the value once at the start and leave it.</summary>
    public bool updateOnce;

    public string prefix = "";
    public string suffix = "";

    private bool hasStarted;

    /// <param name="value">What was set; the text shows what the variable holds by now.</param>
    protected virtual void OnChange(I value) => label.Text = prefix + variable?.ValuesAsString() + suffix;

    protected override void OnStart()
    {
        hasStarted = true;
        Listen();
        Show();
    }

    protected override void OnEnable()
    {
        Listen();
        if (hasStarted && !updateOnce)
        {
            // What was set while the object was off went unheard.
            Show();
        }
    }

    protected override void OnDisable() => StopListening();

    protected override void OnDestroy() => StopListening();

    private void Show()
    {
        if (variable is not null)
        {
            OnChange(variable.Value);
        }
    }

    private void Listen()
    {
        StopListening();
        if (variable is not null && !updateOnce)
        {
            variable.OnValueSet += OnChange;
        }
    }

    private void StopListening()
    {
        if (variable is not null)
        {
            variable.OnValueSet -= OnChange;
        }
    }
}
