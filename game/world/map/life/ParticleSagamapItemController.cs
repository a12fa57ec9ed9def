/*
 * Restarts the particle systems under its node at each spawn and empties them at despawn, so no
 * old particles show when the instance is used again. The loops visit nested systems themselves,
 * hence withChildren is false.
 */
namespace Rackmoor;

public sealed class ParticleSagamapItemController : SagamapItemControllerBase
{
    public override void OnSpawn()
    {
        foreach (var system in Node.GetComponentsInChildren<ParticleSystem>())
        {
            system.Clear(withChildren: false);
            system.Simulate(0.000001f, withChildren: false);
            system.Play(withChildren: false);
        }
    }

    public override void OnDespawn()
    {
        foreach (var system in Node.GetComponentsInChildren<ParticleSystem>())
        {
            system.Clear(withChildren: false);
        }
    }
}
