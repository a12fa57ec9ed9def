namespace Rackmoor;

/// <summary>Lays a reward into the pocket that is the target now.</summary>
public sealed class ShowPocketRewardsDebugCommand : Command
{
    public required string awardId;

    /// <summary>Null where the pockets of this level hold no rewards, or nobody plays.</summary>
    public static PocketRewardsRuleOn? Rule => GameplayService.Instance.CurrentMatch?.Ruleset?.PocketRewardsRule as PocketRewardsRuleOn;

    public override string Description => $"Lay {awardId} into the target pocket";

    public override void Execute()
    {
        if (Rule is { } rule)
        {
            rule.DebugSelectAward(awardId);
        }
        else
        {
            DebugMenu.Instance?.Log("The pockets hold no rewards here.");
        }
    }
}

public sealed class RemovePocketRewardCommand : Command
{
    public override void Execute() => ShowPocketRewardsDebugCommand.Rule?.DebugRemoveAward();
}

/// <summary>Shows on the table why this pocket is the target.</summary>
public sealed class ShowConvenientPocketsDebugCommand : ToggleCommand
{
    public override void Execute()
    {
        base.Execute();
        var target = GameplayService.Instance.TargetPocket;
        if (Active)
        {
            target.ShowSelectedTargetPocketDebugPath();
        }
        else
        {
            target.RemoveDebugLines();
        }
    }
}
