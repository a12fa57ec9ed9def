/*
 * Holds the questions that a time machine clip can ask before it acts. Each condition is one
 * shared item of a collection, created under a name and fetched by that name through the static
 * properties. The items keep no state: Requirement is worked out anew at each reading, and the
 * clip decides how often it reads and whether it inverts the answer.
 */
namespace Rackmoor;

/// <summary>Decides whether a sequence leaves its way at a certain point.</summary>
public abstract class TimeMachineCondition : CollectionItem<TimeMachineCondition>
{
    public static TimeMachineCondition Always => Values[nameof(Always)];

    public static TimeMachineCondition Never => Values[nameof(Never)];

    public static TimeMachineCondition WillTriggerCrownRewardAnimation => Values[nameof(WillTriggerCrownRewardAnimation)];

    public static TimeMachineCondition SkipTriggered => Values[nameof(SkipTriggered)];

    /// <summary>It does now.</summary>
    public abstract bool Requirement { get; }

    /// <summary>For who writes a sequence.</summary>
    public abstract string Information { get; }
}

public sealed class TimeMachineConditions : AssetCollection<TimeMachineCondition>
{
    /// <summary>
    /// Each name must match the one that the static property looks up, so a new condition needs an
    /// entry here as well as its property.
    /// </summary>
    protected override IEnumerable<TimeMachineCondition> CreateItems() =>
    [
        new Always { name = nameof(Always) },
        new Never { name = nameof(Never) },
        new SkipTriggered { name = nameof(SkipTriggered) },
        new WillTriggerCrownRewardAnimation { name = nameof(WillTriggerCrownRewardAnimation) },
    ];
}

/// <summary>
/// Inverted by its clip, it never lets the clip act.
/// </summary>
public sealed class Always : TimeMachineCondition
{
    public override bool Requirement => true;

    public override string Information => "The above action will always be executed.";
}

/// <summary>
/// Inverted, it acts like Always.
/// </summary>
public sealed class Never : TimeMachineCondition
{
    public override bool Requirement => false;

    public override string Information => "The above action will never be executed. Practically, it's as if clip was disabled.";
}

public sealed class SkipTriggered : TimeMachineCondition
{
    /// <summary>
    /// Read live, so a clip that should notice a press at any moment of its span must not set
    /// checkOnlyOnce.
    /// </summary>
    public override bool Requirement => SkipInput.IsTriggered;

    public override string Information => "The above action will be executed when the Skip input is pressed.";
}

public sealed class WillTriggerCrownRewardAnimation : TimeMachineCondition
{
    /// <summary>
    /// The crowns service decides; nothing is kept here, so the answer can change between two
    /// frames.
    /// </summary>
    public override bool Requirement => CrownsService.Instance.WillTriggerCrownRewardAnimation;

    public override string Information => "The above action will be executed if the player is above minimum required level and won last match in the first attempt.";
}
