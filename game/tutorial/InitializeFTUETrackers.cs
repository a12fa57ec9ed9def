namespace Rackmoor;

/// <summary>Lets the lessons begin to wait for their moments.</summary>
public sealed class InitializeFTUETrackers : DataAssetServiceBase
{
    public override void Initialize() => FTUETrackers.Begin();
}
