namespace Rackmoor;

public enum SpecialShotType
{
    /// <summary>Another ball pushed it in.</summary>
    Combo,

    /// <summary>One of several in a row.</summary>
    Consecutive,
    Cushion,

    /// <summary>One of several in the same shot.</summary>
    Multi,
}

/// <summary>A banner that waits to be shown.</summary>
/// <param name="Timestamp">When the ball was potted, in seconds of game time.</param>
public sealed record SpecialShotAnimationDefinition(SpecialShotType Type, string TextLabel, int Number, string NumberLabel, float Timestamp, int Turn);

/// <summary>The banners that wait, in the order in which they are shown: of one pot's the rarest first.</summary>
public class SpecialShotAnimationDefinitionVariables : ArrayVariable<SpecialShotAnimationDefinition>
{
    public override void AddValue(SpecialShotAnimationDefinition item) =>
        SetValues([.. Values.Append(item).OrderBy(shot => shot.Timestamp).ThenBy(shot => RankOf(shot.Type))]);

    private static int RankOf(SpecialShotType type) => type switch
    {
        SpecialShotType.Multi => 1,
        SpecialShotType.Cushion => 2,
        SpecialShotType.Combo => 3,
        _ => 4,
    };
}
