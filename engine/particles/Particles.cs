/*
 * Keeps particles in one array whose first Count places are the living ones. Add appends new ones
 * at the end, and Move ages them, drops the dead and closes the gaps in order. Clear only resets
 * Count, so the array stays for reuse.
 */
using System.Numerics;

namespace Runa;

internal struct Particle
{
    public Vector2 Position;
    public Vector2 Velocity;
    public float Age;
    public float Life;
    public float Size;
    public float Angle;
    public float Spin;

    /// <summary>How far it has turned over.</summary>
    public float Roll;
    public Color Color;
}

/// <summary>The living particles of a system, oldest first. Their room is kept, so that a running system makes no garbage.</summary>
internal sealed class Particles
{
    private Particle[] particles = [];

    public int Count { get; private set; }

    public ReadOnlySpan<Particle> Living => particles.AsSpan(0, Count);

    public void Clear() => Count = 0;

    /// <param name="effect">How they are born.</param>
    /// <param name="amount">How many.</param>
    /// <param name="place">From the object's own space to the one in which the particles live.</param>
    /// <param name="random">Makes them differ.</param>
    public void Add(ParticleEffect effect, int amount, in Matrix4x4 place, Random random)
    {
        // With 990 living and a MaxCount of 1000, 50 become 10. A MaxCount lowered below Count
        // makes this negative, and nothing is added.
        amount = Math.Min(amount, effect.MaxCount - Count);
        if (Count + amount > particles.Length)
        {
            // Doubling keeps copies rare: 100 full places and one more give 200. A Living span
            // taken before still shows the old array.
            Array.Resize(ref particles, Math.Min(effect.MaxCount, Math.Max(Count + amount, 2 * particles.Length)));
        }

        var scale = new Vector2(place.M11, place.M12).Length();
        for (var i = 0; i < amount; i++)
        {
            var (sin, cos) = MathF.SinCos(random.NextSingle() * MathF.Tau);
            var (rise, run) = MathF.SinCos(float.DegreesToRadians(effect.Direction.Pick(random)));
            // The square root spreads them evenly: without it, half would crowd into the inner
            // quarter of the area. The order of the random picks decides what a seed gives.
            particles[Count++] = new()
            {
                Position = Vector2.Transform(new Vector2(cos, sin) * MathF.Sqrt(random.NextSingle()) * effect.Area, place),
                Velocity = Vector2.TransformNormal(new Vector2(run, rise) * effect.Speed.Pick(random), place),
                Life = effect.Life.Pick(random),
                Size = effect.Size.Pick(random) * scale,
                Angle = float.DegreesToRadians(effect.Angle.Pick(random)),
                Spin = float.DegreesToRadians(effect.Spin.Pick(random)),
                Roll = effect.Flutter == 0 ? 0 : random.NextSingle() * MathF.Tau,
                Color = effect.BirthColors.Evaluate(random.NextSingle()),
            };
        }
    }

    public void Move(ParticleEffect effect, float seconds)
    {
        // An exponential makes the slowing independent of the step: two half steps multiply to one
        // whole.
        var slowing = MathF.Exp(-effect.Drag * seconds);
        var roll = float.DegreesToRadians(effect.Flutter) * seconds;
        var kept = 0;
        for (var i = 0; i < Count; i++)
        {
            var particle = particles[i];
            particle.Age += seconds;
            if (particle.Age >= particle.Life)
            {
                continue;
            }

            particle.Velocity = (particle.Velocity + effect.Gravity * seconds) * slowing;
            particle.Position += particle.Velocity * seconds;
            particle.Angle += particle.Spin * seconds;
            particle.Roll += roll;
            // Survivors move down over the dead; kept never passes i, so no unread particle is
            // overwritten.
            particles[kept++] = particle;
        }

        Count = kept;
    }
}
