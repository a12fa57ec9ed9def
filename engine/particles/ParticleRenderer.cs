/*
 * Looks for the ParticleSystem on its object until it has one, keeps it, and lets a ParticleView
 * draw it while it is alive.
 */
using System.Numerics;

namespace Runa;

/// <summary>Shows the particles of the system on the same object to the cameras.</summary>
public sealed class ParticleRenderer : Renderer, IColored
{
    private readonly ParticleView view = new();
    private ParticleSystem? system;

    public Color Color { get; set; } = Color.White;

    protected internal override void Draw(DrawList list, in Matrix4x4 worldToPixels)
    {
        system ??= GetComponent<ParticleSystem>();
        if (system is { IsAlive: true })
        {
            // The left matrix applies first; particles in world space got LocalToWorld at birth.
            var toPixels = system.Effect.UsesWorldSpace ? worldToPixels : Transform.LocalToWorld * worldToPixels;
            view.Draw(list, system, toPixels, Color, list.PixelsPerUnit);
        }
    }
}
