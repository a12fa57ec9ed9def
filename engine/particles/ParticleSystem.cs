using System.Numerics;

namespace Runa;

/// <summary>
/// Sparks, stars, confetti. A <see cref="ParticleRenderer"/> on the same object shows them in the scene, a
/// <see cref="ParticleGraphic"/> in the interface. Systems on the objects below belong to it and play along.
/// </summary>
public sealed class ParticleSystem : SceneComponent
{
    // Long steps would bunch the particles together.
    private const float LongestStep = 1 / 30f;

    private readonly Particles particles = new();
    private Random? random;
    private float time;
    private float due;

    public ParticleEffect Effect { get; set; } = new();

    /// <summary>Starts whenever the object is switched on.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    /// <summary>Runs on while the game stands still.</summary>
    public bool UsesUnscaledTime { get; set; }

    /// <summary>Equal seeds give equal particles; without one every system differs.</summary>
    public int? Seed { get; set; }

    /// <summary>Particles are being born.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>There is still something to see, or to come.</summary>
    public bool IsAlive => IsPlaying || particles.Count > 0;

    public int Count => particles.Count;

    internal ReadOnlySpan<Particle> Living => particles.Living;

    public void Play(bool withChildren = true)
    {
        if (!IsPlaying)
        {
            IsPlaying = true;
            time = due = 0;
            Burst();
        }

        TellChildren(withChildren, static child => child.Play(withChildren: false));
    }

    /// <summary>No more particles are born; the living ones end their life.</summary>
    public void Stop(bool withChildren = true)
    {
        IsPlaying = false;
        TellChildren(withChildren, static child => child.Stop(withChildren: false));
    }

    /// <summary>Takes all living particles away.</summary>
    public void Clear(bool withChildren = true)
    {
        particles.Clear();
        TellChildren(withChildren, static child => child.Clear(withChildren: false));
    }

    /// <summary>Lets this much time pass at once.</summary>
    public void Simulate(float seconds, bool withChildren = true)
    {
        for (var left = seconds; left > 0; left -= LongestStep)
        {
            Advance(Math.Min(left, LongestStep));
        }

        if (withChildren)
        {
            foreach (var child in Node.GetComponentsInChildren<ParticleSystem>().Where(child => child != this))
            {
                child.Simulate(seconds, withChildren: false);
            }
        }
    }

    protected internal override void OnEnable()
    {
        if (PlaysAtOnce)
        {
            Play(withChildren: false);
        }
    }

    protected internal override void OnUpdate() =>
        Simulate(UsesUnscaledTime ? Application.Time.UnscaledDeltaTime : Application.Time.DeltaTime, withChildren: false);

    protected internal override void OnDisable()
    {
        Stop(withChildren: false);
        Clear(withChildren: false);
    }

    private void Advance(float seconds)
    {
        particles.Move(Effect, seconds);
        if (!IsPlaying)
        {
            return;
        }

        time += seconds;
        due += Effect.Rate * seconds;
        Bear((int)due);
        due -= (int)due;
        if (time < Effect.Duration)
        {
            return;
        }

        time = 0;
        IsPlaying = Effect.Loops;
        if (IsPlaying)
        {
            Burst();
        }
    }

    private void Burst() => Bear(Effect.Burst);

    private void Bear(int amount)
    {
        if (amount > 0)
        {
            particles.Add(Effect, amount, Effect.UsesWorldSpace ? Transform.LocalToWorld : Matrix4x4.Identity, random ??= new(Seed ?? InstanceId));
        }
    }

    private void TellChildren(bool withChildren, Action<ParticleSystem> tell)
    {
        if (withChildren)
        {
            foreach (var child in Node.GetComponentsInChildren<ParticleSystem>().Where(child => child != this))
            {
                tell(child);
            }
        }
    }
}
