using System.Numerics;
using System.Text.Json.Serialization;

namespace Rackmoor;

/// <summary>A cue: how hard, how exactly and with how much spin it plays, each rated from 0 to 100.</summary>
public sealed partial class CueData : CollectionItem<CueData>
{
    public const float MaxCueStatValue = 100;

    private const int CueDefaultStat = 3;
    private const int CuePropertiesForceIncreaseValue = 3;
    private const int CuePropertiesForceDecreaseValue = 8;
    private const int CuePropertiesSpinIncreaseValue = 4;
    private const int CuePropertiesAimIncreaseValue = 14;

    // The lowest ratings still give a cue that one can play with.
    private const int LeastAim = 40;
    private const int LeastSpin = 30;

    /// <summary>A cue's length and width on the table.</summary>
    public static readonly Vector2 SpriteSize = new Vector2(640, 18) / 19 * BallMotions.Radius;

    /// <summary>By it the shop knows the cue.</summary>
    public string CueProductId { get; init; } = "";

    public string CueNameLocalizationKey { get; init; } = "";

    public CueCategory Category { get; init; } = CueCategory.Standard;

    public int Force { get; set; } = 30;

    public int Aim { get; set; }

    public int Spin { get; set; }

    public CueColors Colors { get; init; } = CueColors.Classic;

    public CuePattern Pattern { get; init; }

    /// <summary>The base values of power, spin and aim, which the cue's ratings raise.</summary>
    [JsonIgnore]
    public PhysicsSettings PhysicsSettings { get; set; } = new();

    /// <summary>The speed of a ball that is struck with all force.</summary>
    public float CalculatedPower { get; set; }

    public float CalculatedSpin { get; set; }

    /// <summary>How far the aim line shows ahead.</summary>
    public float CalculatedAccuracy { get; set; }

    public float CalculatedAccuracyWithoutAimBoost { get; set; }

    [JsonIgnore]
    public IntVariable? CurrentAimBoost { get; set; }

    /// <summary>Follows no rating by itself.</summary>
    public void CalculateUnderlyingStatistics()
    {
        var power = Force * 0.1f - CueDefaultStat;
        var slope = power < 0 ? CuePropertiesForceDecreaseValue : CuePropertiesForceIncreaseValue;
        CalculatedPower = (slope * 0.01f * power + 1) * PhysicsSettings.CuePropertiesMaxPower;
        CalculatedSpin = (CuePropertiesSpinIncreaseValue * 0.01f * Scale(Spin, LeastSpin) + 1) * PhysicsSettings.CuePropertiesSpin;
        CalculatedAccuracy = CalculateAccuracy(Aim + (CurrentAimBoost?.Value ?? 0), LeastAim);
        CalculatedAccuracyWithoutAimBoost = CalculateAccuracy(Aim, LeastAim);
    }

    public float CalculateAccuracy(float baseAim, int least) =>
        PhysicsSettings.CuePropertiesDefaultAccuracy * (CuePropertiesAimIncreaseValue * 0.01f * Scale(baseAim, least) + 1);

    protected override void OnEnable() => CalculateUnderlyingStatistics();

    /// <summary>How far a rating lies above the neutral point, when 0 counts as the least one.</summary>
    private static float Scale(float rating, int least) => ((MaxCueStatValue - least) * rating / MaxCueStatValue + least) * 0.1f - CueDefaultStat;
}
