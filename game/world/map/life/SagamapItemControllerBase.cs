using Korvelin.Framework.Pooling;

namespace Rackmoor;

/// <summary>Runs the effect that a spot on the map shows.</summary>
public abstract class SagamapItemControllerBase : SceneComponent, IOnSpawn, IOnDespawn
{
    public abstract void OnSpawn();

    public abstract void OnDespawn();
}
