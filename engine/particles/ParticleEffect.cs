using System.Numerics;

namespace Runa;

/// <summary>How the particles of a system are born, move and fade. Lengths are in units, angles in degrees, times in seconds.</summary>
public sealed record ParticleEffect
{
    /// <summary>What each particle shows; without one it is a plain square.</summary>
    public Picture? Picture { get; init; }

    public Material? Material { get; init; }

    /// <summary>Adds its light to what lies behind, as sparks do.</summary>
    public bool Glows { get; init; }

    /// <summary>How many are born at once when it starts, and again each time it begins anew.</summary>
    public int Burst { get; init; }

    /// <summary>How many are born in a second.</summary>
    public float Rate { get; init; }

    /// <summary>For how long particles are born.</summary>
    public float Duration { get; init; } = 1;

    /// <summary>Begins anew when the duration is over.</summary>
    public bool Loops { get; init; }

    /// <summary>No more than these live at the same time.</summary>
    public int MaxCount { get; init; } = 1000;

    /// <summary>They are born in an ellipse with these half axes around the object.</summary>
    public Vector2 Area { get; init; }

    public FloatRange Life { get; init; } = 1;

    /// <summary>The way they fly at first: 0 is to the right, 90 up.</summary>
    public FloatRange Direction { get; init; } = new(0, 360);

    public FloatRange Speed { get; init; }

    public FloatRange Size { get; init; } = 1;

    public FloatRange Angle { get; init; }

    /// <summary>How fast they turn.</summary>
    public FloatRange Spin { get; init; }

    /// <summary>How fast they turn over about their length, as paper does when it falls. Their back is darker.</summary>
    public float Flutter { get; init; }

    /// <summary>Each draws its light behind it, as far as it flies in this time.</summary>
    public float Tail { get; init; }

    public Vector2 Gravity { get; init; }

    /// <summary>The share of their speed that the air takes in a second, at first.</summary>
    public float Drag { get; init; }

    /// <summary>Each gets one of these colours.</summary>
    public Gradient BirthColors { get; init; } = Gradient.White;

    /// <summary>Multiplied into it, from birth to death.</summary>
    public Gradient Colors { get; init; } = Gradient.White;

    /// <summary>The share of its size that a particle has, from birth (0) to death (1).</summary>
    public Func<float, float>? SizeOverLife { get; init; }

    /// <summary>Particles stay where they are when their object moves on.</summary>
    public bool UsesWorldSpace { get; init; }
}
