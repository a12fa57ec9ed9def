namespace Korvelin.Core;

/// <summary>A signal that parts of the game share without knowing each other.</summary>
public class ScriptableEvent : DataAsset, IScriptableEvent
{
    public event Action? OnTriggered;

    public void Trigger() => OnTriggered?.Invoke();

    // Whoever listened before the game ran is not part of it.
    protected override void OnEnable() => OnTriggered = null;
}
