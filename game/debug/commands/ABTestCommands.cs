/*
 * Shows and changes the player's A/B test groups through ABTestService. Two commands print to the
 * debug menu. For changing a group, the root node makes one subpage per test, and each subpage
 * makes one command per group, which sets that group when run. Both nodes rebuild their lists on
 * each read, so they follow the tests that the service knows.
 */
using System.Text;
using Korvelin.ABTest;

namespace Rackmoor;

/// <summary>Says in which group of each test the player is.</summary>
public sealed class PrintABTestGroups : Command
{
    /// <summary>
    /// One line per test, whether or not the player is active in it.
    /// </summary>
    public override void Execute() => DebugMenu.Instance?.Log(string.Join('\n', ABTestService.AllTests.Select(test => $"{test.TestName} : {ABTestService.GetActiveUserGroup(test.TestName)}")));
}

/// <summary>Shows all groups of the tests in which the player was given one. His own is green.</summary>
public sealed class ListUserABTestGroupsCommand : Command
{
    public override void Execute()
    {
        var text = new StringBuilder("\nAB Test Groups\n");
        // Tests without an active group are left out, unlike in PrintABTestGroups.
        foreach (var test in ABTestService.AllTests.Where(test => ABTestService.ActiveTestNames.Contains(test.TestName)))
        {
            text.Append($"\n<color=yellow>{test.TestName}</color> : ");
            foreach (var group in test.Values.Keys)
            {
                // With groups A and B and the player in B, A is written plain and B in green.
                text.Append(group == ABTestService.GetActiveUserGroup(test.TestName) ? $"<color=green>{group}</color>\n" : $"{group}\n");
            }
        }

        text.Append($"\nUser Segment: {PlayerDataService.Instance.PlayerData.UserSegment}\n");
        // The text already in the menu is put in front, so that it stays readable. Without a menu
        // nothing is logged.
        DebugMenu.Instance?.Log(DebugMenu.Instance.debugMenuLog?.Value + text);
    }
}

public sealed class SetUserABTestGroupCommand : Command
{
    public required string testName;
    public required string groupName;

    /// <summary>
    /// The page already names the test, so the group alone is enough.
    /// </summary>
    public override string Description => groupName;

    public override void Execute()
    {
        ABTestService.SetUserGroups((testName, groupName));
        DebugMenu.Instance?.Log($"{DebugMenu.Instance.debugMenuLog?.Value}AB Test '{testName}' set to '{groupName}'\n");
    }
}

/// <summary>A page with the groups of a test.</summary>
public sealed class SetUserABTestGroupCommandNode : CommandNode
{
    public required string TestName { get; init; }

    public override string Description => TestName;

    public override List<Command> Commands
    {
        get
        {
            // The list is kept between reads. Without clearing, a test with 2 groups would show 4
            // commands on the second read.
            commands.Clear();
            commands.AddRange(ABTestService.AllTests.Where(test => test.TestName == TestName).SelectMany(test => test.Values.Keys).Select(group => new SetUserABTestGroupCommand { testName = TestName, groupName = group }));
            return commands;
        }
    }
}

/// <summary>A page with all tests.</summary>
public sealed class SetUserABTestGroupRootCommandNode : CommandNode
{
    public override List<CommandNode> Nodes
    {
        get
        {
            // Cleared for the same reason as the groups' list; new subpages are made on each read.
            nodes.Clear();
            nodes.AddRange(ABTestService.AllTests.Select(test => new SetUserABTestGroupCommandNode { TestName = test.TestName, Parent = this }));
            return nodes;
        }
    }
}
