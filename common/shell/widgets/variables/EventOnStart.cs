namespace Rackmoor;

/// <summary>Triggers a shared event when its object first shows.</summary>
public sealed class EventOnStart : SceneComponent
{
    public required ScriptableEvent eventToSend;

    protected override void OnStart() => eventToSend.Trigger();
}
