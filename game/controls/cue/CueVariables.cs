namespace Rackmoor;

/// <summary>The cue and how it lies.</summary>
public sealed class CueVariables
{
    private static readonly PerGame<CueVariables> instance = new(() => Application.Assets.LoadAll(new CueVariables()));

    public static CueVariables Instance => instance.Value;

    public readonly CueVariable currentCue = new();

    [WrittenByOthers]
    public readonly CueDataVariable currentCueData;

    /// <summary>How much better the player aims for this turn.</summary>
    [WrittenByOthers]
    public readonly IntVariable currentAimBoost = new();

    /// <summary>In degrees.</summary>
    public readonly FloatVariable currentCueAngle = new();

    private CueVariables() => currentCueData = new() { initialValue = CueData.OneBeginnerCue, currentAimBoost = currentAimBoost };
}
