namespace Rackmoor;

/// <summary>A shot of a lesson went wrong, and is to be played again.</summary>
public sealed class ResetOnPottedCueBallEvent : DataAsset
{
    public event Action? OnResetOnPottedCueBallEvent;

    public void ResetOnPottedCueBall() => OnResetOnPottedCueBallEvent?.Invoke();
}
