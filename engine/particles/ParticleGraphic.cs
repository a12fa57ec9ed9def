using System.Numerics;

namespace Runa;

/// <summary>Shows the particles of the system on the same object in the interface.</summary>
public sealed class ParticleGraphic : Graphic
{
    private readonly ParticleView view = new();
    private ParticleSystem? system;

    public ParticleGraphic() => IsHitTarget = false;

    protected internal override void Draw(DrawList list, in Matrix4x4 toPixels, Color tint)
    {
        system ??= GetComponent<ParticleSystem>();
        if (system is { IsAlive: true })
        {
            var isFree = system.Effect.UsesWorldSpace && Canvas is not null;
            view.Draw(list, system, isFree ? Canvas!.WorldToPixels : toPixels, tint, PixelsPerUnit);
        }
    }
}
