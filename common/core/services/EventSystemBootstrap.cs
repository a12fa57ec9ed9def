namespace Rackmoor;

/// <summary>Brings the pointer and the keys to the interface of every scene.</summary>
public sealed class EventSystemBootstrap : DataAssetServiceBase
{
    public Blueprint eventSystemBlueprint = new("EventSystem", () => new("") { new EventSystem() });

    public override void Initialize() => eventSystemBlueprint.Create().KeepAcrossLoads();
}
