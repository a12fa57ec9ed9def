namespace Rackmoor;

/// <summary>How balls, cloth and cushions behave. Lengths are centimetres, times seconds.</summary>
public sealed class PhysicsSettings : DataAsset
{
    /// <summary>Two sevenths of the contact point's speed are gone when a sliding ball has come to roll.</summary>
    internal const float SlidingShare = 0.2857143f;

    public float coefficientOfSlidingFriction = 0.2f;
    public float coefficientOfRollingFriction = 0.0111f;
    public float coefficientOfSpinningFriction = 0.025f;
    public float coefficientOfRestitution = 0.804f;
    public float cuePropertiesDefaultAccuracy = 10;
    public float cuePropertiesMaxPower = 685;
    public float cuePropertiesSpin = 0.6896552f;
    public float gravitationalForce = 980;
    public float ratioBetweenLinearAndAngularVelocity = 2.5f;

    public PhysicsSettings() => UpdateCalculatedFields();

    public float CoefficientOfSlidingFriction => coefficientOfSlidingFriction;

    public float CoefficientOfRestitution => coefficientOfRestitution;

    public float CuePropertiesDefaultAccuracy => cuePropertiesDefaultAccuracy;

    public float CuePropertiesMaxPower
    {
        get => cuePropertiesMaxPower;
        set => cuePropertiesMaxPower = value;
    }

    public float CuePropertiesSpin
    {
        get => cuePropertiesSpin;
        set => cuePropertiesSpin = value;
    }

    public float RatioBetweenLinearAndAngularVelocity => ratioBetweenLinearAndAngularVelocity;

    /// <summary>Side spin lost each second.</summary>
    public float DeltaSpinFactor { get; set; }

    /// <summary>Seconds of sliding for each unit of the contact point's speed.</summary>
    public float TimeOfEquilibriumFactor { get; set; }

    /// <summary>Speed lost each second while rolling.</summary>
    public float VelocityReductionRollingFactor { get; set; }

    /// <summary>Speed lost each second while sliding.</summary>
    public float VelocityReductionSlidingFactor { get; set; }

    public void UpdateCalculatedFields()
    {
        DeltaSpinFactor = gravitationalForce * (coefficientOfSpinningFriction / ratioBetweenLinearAndAngularVelocity);
        TimeOfEquilibriumFactor = SlidingShare / (coefficientOfSlidingFriction * gravitationalForce);
        VelocityReductionRollingFactor = gravitationalForce * coefficientOfRollingFriction;
        VelocityReductionSlidingFactor = coefficientOfSlidingFriction * gravitationalForce;
    }

    protected override void OnEnable() => UpdateCalculatedFields();
}
