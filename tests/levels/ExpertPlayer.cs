using System.Numerics;

namespace Rackmoor.Levels;

/// <summary>Aims well and thinks of his next shot. A level that he often loses is decided by luck, or no fun.</summary>
public sealed class ExpertPlayer(int seed) : LevelPlayer(seed)
{
    private const int EasiestPots = 4;
    private const int Directions = 72;

    protected override float AimError => 0.12f;

    protected override float ForceError => 0.03f;

    public override (Vector2 Direction, float Force) ChooseShot()
    {
        var view = new TableView();
        var plan = new ShotPlan(view);
        foreach (var pot in view.FindPots().OrderBy(pot => pot.Difficulty).Take(EasiestPots))
        {
            foreach (var more in (ReadOnlySpan<float>)[1, 1.4f, 1.9f])
            {
                plan.Try(pot.Contact - view.CueBall.Position, ForceFor(pot.Speed * more), Ease.Of(pot.Difficulty));
            }
        }

        if (!plan.IsGood)
        {
            TryAround(plan);
        }

        return plan.Best is { } best ? Err(best.Direction, best.Force) : base.ChooseShot();
    }

    private void TryAround(ShotPlan plan)
    {
        // He sees where a shot over the cushions may lead, not that it will.
        const float Chance = 0.35f;
        for (var i = 0; i < Directions; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.Tau * (i + Random.NextSingle()) / Directions);
            plan.Try(new(cos, sin), i % 2 == 0 ? 0.6f : 0.9f, Chance);
        }
    }
}
