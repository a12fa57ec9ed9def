using System.Numerics;

namespace Rackmoor.Levels;

/// <summary>
/// Plays as a person does who knows the game a little: goes by what can be seen, takes the easiest straight pot and misses by
/// a hair. It never tries a shot out beforehand.
/// </summary>
public class LevelPlayer(int seed)
{
    private const float AimError = 0.3f;
    private const float ForceError = 0.05f;

    private static MatchVariables Table => MatchVariables.Instance;

    protected Random Random { get; } = new(seed);

    /// <summary>What he does before he aims.</summary>
    public virtual void Prepare(MouseHands hands)
    {
    }

    /// <summary>The direction of the next shot, of any length, and its force from 0 to 1.</summary>
    public virtual (Vector2 Direction, float Force) ChooseShot()
    {
        var cueBall = TableVariables.Instance.cueBall.Value!;
        var targets = TableVariables.Instance.currentTargetBalls.Values;
        var pockets = TableVariables.Instance.currentPockets.Values.Select(pocket => pocket.PocketRepresentation).Where(Table.currentRuleset.Value!.PocketRule.IsTargetPocket);
        if (Pot.FindEasiest(cueBall, targets, [.. pockets]) is { } pot)
        {
            return Err(pot.Contact - cueBall.Position, ForceFor(pot.Speed));
        }

        // A late ball may be all that is left.
        return targets.MinBy(ball => Vector2.Distance(ball.Position, cueBall.Position)) is { } nearest
            ? Err(nearest.Position - cueBall.Position, 0.9f)
            : ShootAnywhere();
    }

    protected (Vector2 Direction, float Force) ShootAnywhere()
    {
        var (sin, cos) = MathF.SinCos(MathF.Tau * Random.NextSingle());
        return (new(cos, sin), Random.NextSingle());
    }

    /// <summary>The cue gives less speed for the first half of its force than for the second.</summary>
    private static float ForceFor(float speed)
    {
        var share = Math.Min(1, speed / CueVariables.Instance.currentCueData.Value!.CalculatedPower);
        return 1 - (1 - share) * (1 - share);
    }

    private (Vector2 Direction, float Force) Err(Vector2 direction, float force)
    {
        var angle = float.DegreesToRadians(AimError * NextNormal());
        return (Vector2.Transform(direction, Matrix3x2.CreateRotation(angle)), Math.Clamp(force * (1 + ForceError * NextNormal()), 0.1f, 1));
    }

    private float NextNormal() =>
        MathF.Sqrt(-2 * MathF.Log(1 - Random.NextSingle())) * MathF.Cos(MathF.Tau * Random.NextSingle());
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
