/*
 * Keeps a list of spawners and, about ten times a second, shows those in view and hides the rest.
 * Spawners sign up when they wake and sign off when they are destroyed. The first spawner of a
 * kind fills that kind's pool, and the last to leave destroys it.
 */
using Korvelin.Framework.Pooling;

namespace Rackmoor;

/// <summary>Shows the small life of the map only where the camera looks.</summary>
public sealed class SagamapSpawnableItemsManager : SingletonSceneComponent<SagamapSpawnableItemsManager>
{
    private const double CheckInterval = 0.1;

    private readonly List<SagamapItemSpawner> activeSpawners = new(512);
    private double nextCheck;

    /// <summary>
    /// While false, the checks stop and change nothing: what shows stays until its spawner hides
    /// it.
    /// </summary>
    public bool IsEnabled { get; set; } = true;

    public void ItemSpawnerAwake(SagamapItemSpawner spawner)
    {
        if (activeSpawners.Contains(spawner) || spawner.Particle.Ref is not { ParticleBlueprint: { } blueprint } item)
        {
            return;
        }

        if (!SimplePool.HasPoolForItem(blueprint))
        {
            SimplePool.Preload(blueprint, item.InitialPoolSize, scene: null, allowDestroying: true);
        }

        activeSpawners.Add(spawner);
    }

    public void ItemSpawnerDestroyed(SagamapItemSpawner spawner)
    {
        // The spawner is removed first, so it does not count itself as another user. With two gull
        // spots, the first to go leaves the pool alone and the second destroys it.
        if (activeSpawners.Remove(spawner) && !HasOtherSpawnerUsing(spawner.Particle) && spawner.Particle.Ref?.ParticleBlueprint is { } blueprint)
        {
            SimplePool.DestroyPool(blueprint);
        }
    }

    /// <summary>
    /// References are records, so this compares their contents and not the instances.
    /// </summary>
    public bool HasOtherSpawnerUsing(SagamapParticleIdentifierIndirectReference item) => activeSpawners.Exists(other => other.Particle == item);

    protected override void OnUpdate()
    {
        if (!IsEnabled || Application.Time.RealNow < nextCheck)
        {
            return;
        }

        nextCheck = Application.Time.RealNow + CheckInterval;
        // Neither Show nor Hide may add or remove a spawner here, as changing the list would break
        // the enumeration.
        foreach (var spawner in activeSpawners)
        {
            if (spawner.Node.Rect.IsVisibleFrom(FindCamera(spawner)))
            {
                spawner.Show();
            }
            else
            {
                spawner.Hide();
            }
        }
    }

    /// <summary>Null where the map lies on an overlay.</summary>
    private static Camera? FindCamera(SagamapItemSpawner spawner) =>
        spawner.Node.GetComponentInParent<Canvas>()?.Root.Mode == CanvasMode.Overlay ? null : Application.Drawing.Cameras.FirstOrDefault();
}
