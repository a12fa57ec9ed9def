namespace Rackmoor;

/// <summary>A card that was just hung up: it swings, and comes to rest a little crooked.</summary>
public sealed class PolaroidSwing : SceneComponent
{
    /// <summary>In degrees.</summary>
    public float maxPendulumAngle = 5;
    public float maxPendulumEndAngleJitter = 3;

    /// <summary>The share of its swing that it loses in a second.</summary>
    public float pendulumAngleDecay = 2;

    /// <summary>In radians a second.</summary>
    public float pendulumSpeed = 15;

    private float pendulumAngleController;
    private float pendulumSinController;
    private float endPendulumAngleJitter;

    public void Begin()
    {
        pendulumAngleController = 1;
        pendulumSinController = Application.Random.NextSingle() * MathF.Tau;
        endPendulumAngleJitter = (Application.Random.NextSingle() * 2 - 1) * maxPendulumEndAngleJitter;
    }

    protected override void OnStart() => Begin();

    protected override void OnUpdate()
    {
        if (pendulumAngleController > 0)
        {
            pendulumAngleController = Math.Max(0, pendulumAngleController - Application.Time.DeltaTime * pendulumAngleDecay);
            Transform.LocalAngle = maxPendulumAngle * pendulumAngleController * MathF.Sin(pendulumSinController) + endPendulumAngleJitter;
            pendulumSinController = (pendulumSinController + Application.Time.DeltaTime * pendulumSpeed) % MathF.Tau;
        }
    }
}
