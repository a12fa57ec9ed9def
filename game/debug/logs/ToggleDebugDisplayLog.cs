namespace Rackmoor;

/// <summary>Keeps a text up to date while it is on. The display of the debug tools shows it.</summary>
public abstract class ToggleDebugDisplayLog : ToggleCommand
{
    public required StringVariable logString;

    public override void Execute()
    {
        base.Execute();
        if (Active)
        {
            OnToggleOn();
        }
        else
        {
            OnToggleOff();
            logString.Value = "";
        }
    }

    protected abstract void OnToggleOn();

    protected abstract void OnToggleOff();
}

/// <summary>The values of a variable.</summary>
public sealed class ToggleBaseVariableDebugDisplayLog : ToggleDebugDisplayLog
{
    public required BaseVariable sourceString;

    /// <summary>How they are written; without it as the variable itself writes them.</summary>
    public Func<string>? write;

    protected override void OnToggleOn()
    {
        sourceString.OnUntypedValueSet += UpdateString;
        UpdateString(sourceString);
    }

    protected override void OnToggleOff() => sourceString.OnUntypedValueSet -= UpdateString;

    private void UpdateString(BaseVariable source) => logString.Value = write?.Invoke() ?? source.ValuesAsString();
}
