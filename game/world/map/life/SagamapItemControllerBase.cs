using Korvelin.Framework.Pooling;

namespace Rackmoor;

/// <summary>Runs the effect that a spot on the map shows.</summary>
public abstract class SagamapItemControllerBase : SceneComponent, IOnSpawn, IOnDespawn
{
    /// <summary>Of all that it shows.</summary>
    protected CanvasGroup Group { get; } = new() { IsCalm = true };

    public abstract void OnSpawn();

    public abstract void OnDespawn();

    protected override void OnWake() => Node.Add(Group);
}
