/*
 * Borrows an effect from the pool while its spot is in view and gives it back afterwards. OnWake
 * signs up with the manager, whose regular checks then call Show and Hide. Disabling hides the
 * effect a frame later, and destruction signs off and hides at once. The field particleInstance
 * alone decides whether the spot counts as showing.
 */
using System.Collections;
using System.Numerics;
using Korvelin.Framework.Pooling;

namespace Rackmoor;

/// <summary>A spot on the map that shows an effect while the camera sees it.</summary>
public sealed class SagamapItemSpawner(SagamapParticleIdentifierIndirectReference particle) : SceneComponent
{
    private SagamapItemControllerBase? particleInstance;
    private Routine? hideResumable;
    /// <summary>
    /// Stays null when the reference or its blueprint is missing, so OnDestroy then has nobody to
    /// sign off from.
    /// </summary>
    private SagamapSpawnableItemsManager? manager;

    public SagamapParticleIdentifierIndirectReference Particle { get; } = particle;

    public Vector3 Scale { get; init; } = Vector3.One;

    public bool IsShowing => particleInstance is not null;

    /// <returns>True when it begins to show now.</returns>
    public bool Show()
    {
        // Comes before the early return, so that a spot which already shows also drops a hide
        // still pending from OnDisable.
        ResumableSurrogate.StopAndClear(ref hideResumable);
        if (IsShowing || Particle.Ref?.ParticleBlueprint is not { } blueprint)
        {
            return false;
        }

        particleInstance = SimplePool.Spawn(blueprint, Node);
        var transform = particleInstance.Transform;
        // A pooled instance may have served another spot, so its place, angle and scale are set
        // anew each time.
        transform.LocalPosition = Vector3.Zero;
        transform.LocalAngle = 0;
        transform.LocalScale = Scale;
        return true;
    }

    /// <returns>True when it showed until now.</returns>
    public bool Hide()
    {
        if (particleInstance is not { } shown)
        {
            return false;
        }

        // Cleared before the despawn, so IsShowing is already false while the effect's OnDespawn
        // runs.
        particleInstance = null;
        SimplePool.Despawn(shown);
        return true;
    }

    protected override void OnWake()
    {
        if (Particle.Ref is not { } item)
        {
            Application.Log.Error($"Sagamap Item Spawner is Null at item: {Particle.Identifier} -> {Node.Path}");
        }
        else if (item.ParticleBlueprint is null)
        {
            Application.Log.Error($"Particle Blueprint is Null at item: {item.Identifier}");
        }
        else
        {
            manager = SagamapSpawnableItemsManager.Instance;
            manager?.ItemSpawnerAwake(this);
        }
    }

    protected override void OnDisable() => ResumableSurrogate.StopAndStart(ref hideResumable, HideNextFrame());

    protected override void OnDestroy()
    {
        ResumableSurrogate.StopAndClear(ref hideResumable);
        manager?.ItemSpawnerDestroyed(this);
        Hide();
    }

    private IEnumerator HideNextFrame()
    {
        // Within this frame a call to Show can still cancel the hide and keep the same instance.
        yield return null;
        Hide();
    }
}
