using System.Numerics;

namespace Rackmoor.Levels;

/// <summary>
/// Plays as a person does who knows the game a little: goes by what can be seen, takes the easiest straight pot and misses by
/// a hair. It never tries a shot out beforehand.
/// </summary>
public class LevelPlayer(int seed)
{
    private Vector2? lastPlace;

    /// <summary>Each try has its own luck, too.</summary>
    public int Seed => seed;

    protected Random Random { get; } = new(seed);

    /// <summary>In degrees.</summary>
    protected virtual float AimError => 0.3f;

    /// <summary>A share of the force.</summary>
    protected virtual float ForceError => 0.05f;

    /// <summary>How badly he sees which pot is easy.</summary>
    protected virtual float Misjudgement => 0;

    /// <summary>What he does before he aims.</summary>
    public virtual void Prepare(MouseHands hands)
    {
    }

    /// <summary>The direction of the next shot, of any length, and its force from 0 to 1.</summary>
    public virtual (Vector2 Direction, float Force) ChooseShot()
    {
        var view = new TableView();
        var isStuck = lastPlace is { } last && Vector2.Distance(last, view.CueBall.Position) < 0.5f;
        lastPlace = view.CueBall.Position;

        // Where it was the last shot led to nothing, and the same one would lead there again.
        var blur = Misjudgement + (isStuck ? 0.7f : 0);
        if (view.FindPots().MinBy(pot => pot.Difficulty * MathF.Exp(blur * NextNormal())) is { } pot)
        {
            return Err(pot.Contact - view.CueBall.Position, ForceFor(pot.Speed * (isStuck ? 0.8f + Random.NextSingle() : 1)));
        }

        // A late ball may be all that is left.
        return view.Targets.MinBy(ball => Vector2.Distance(ball.Position, view.CueBall.Position)) is { } nearest
            ? Err(nearest.Position - view.CueBall.Position, isStuck ? 0.4f + 0.6f * Random.NextSingle() : 0.9f)
            : ShootAnywhere();
    }

    protected (Vector2 Direction, float Force) ShootAnywhere()
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * Random.NextSingle());
        return (new(cos, sin), Random.NextSingle());
    }

    /// <summary>The cue gives less speed for the first half of its force than for the second.</summary>
    protected static float ForceFor(float speed)
    {
        var share = Math.Min(1, speed / CueVariables.Instance.currentCueData.Value!.CalculatedPower);
        return 1 - (1 - share) * (1 - share);
    }

    protected (Vector2 Direction, float Force) Err(Vector2 direction, float force)
    {
        var angle = float.DegreesToRadians(AimError * NextNormal());
        return (Vector2.Transform(direction, Matrix3x2.CreateRotation(angle)), Math.Clamp(force * (1 + ForceError * NextNormal()), 0.1f, 1));
    }

    private float NextNormal() =>
        MathF.Sqrt(-2 * MathF.Log(1 - Random.NextSingle())) * MathF.Cos(MathF.Tau * Random.NextSingle());
}

/// <summary>Aims badly, and often takes a hard pot for an easy one.</summary>
public sealed class BeginnerPlayer(int seed) : LevelPlayer(seed)
{
    protected override float AimError => 0.7f;

    protected override float ForceError => 0.15f;

    protected override float Misjudgement => 0.7f;
}

/// <summary>Shoots anywhere. A level that it often wins asks for nothing.</summary>
public sealed class BlindPlayer(int seed) : LevelPlayer(seed)
{
    public override (Vector2 Direction, float Force) ChooseShot() => ShootAnywhere();
}

/// <summary>Takes shots back and moves the cue ball for no reason.</summary>
public sealed class RestlessPlayer(int seed) : LevelPlayer(seed)
{
    public override void Prepare(MouseHands hands)
    {
        if (Random.Next(3) == 0)
        {
            hands.TakeBack();
        }

        if (Random.Next(3) == 0)
        {
            hands.PlaceCueBall(new(Random.Next(-110, 110), Random.Next(-50, 50)));
        }
    }
}
