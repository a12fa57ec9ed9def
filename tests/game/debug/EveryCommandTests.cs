/*
 * Runs the commands of the developers' menu one by one, once from the saga map and once within a
 * match at level 12. ReadMenu gathers them anew before each run, since a command may change what
 * the menu offers. The set of types and descriptions already run keeps the loop from repeating
 * itself and ends it.
 */
using Korvelin.Core;
using Korvelin.DebugTools;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Debug;

/// <summary>Whatever a tester clicks in the developers' menu, wherever he is: nothing breaks.</summary>
public sealed class EveryCommandTests
{
    [Theory]
    [InlineData(null)]
    [InlineData(12)]
    public void EachCommandCanBeRun(int? level)
    {
        using var game = new HeadlessGame();
        game.Play(level);
        game.StepUntil(IsReady, 60);
        game.Pass(1);
        var done = new HashSet<string>();
        // Add returns false for a known command, so Find stops at the first new one and marks only
        // that.
        while (ReadMenu(game).Find(command => done.Add($"{command.GetType()} {command.Description}")) is { } next)
        {
            var failure = Record.Exception(next.Execute);
            Assert.True(failure is null, $"{next.Description}: {failure}");
            game.Pass(1);
            // Switched back, so that later commands do not run under it.
            if (next is ToggleCommand)
            {
                next.Execute();
            }
        }

        // The lower bound catches a menu that was hardly read.
        Assert.InRange(done.Count, 200, 1000);

        bool IsReady() => level is null ? StateIdentifier.SagaMapState.IsFocused() : GameplayService.Instance.CurrentMatch?.IsReadyToPlay == true;
    }

    /// <summary>What live objects offer stands on its first page. Of the levels one is enough, and none may end the game.</summary>
    private static List<Command> ReadMenu(HeadlessGame game)
    {
        if (DebugMenu.Instance is not { IsOpen: true })
        {
            Player.Tap(KeyCode.F2);
            game.StepUntil(() => DebugMenu.Instance is { IsOpen: true });
        }

        var menu = DebugMenu.Instance!;
        // A command may have led to another page, so reading starts from the first.
        menu.currentNode.Value = menu.currentNode.InitialValue;
        return [.. Application.Scenes.FindAll<CommandButton>().Select(button => button.command!).Concat(Walk(menu.currentNode.InitialValue)).Where(command => command is not (CleanDataCommand or AskAnewCommand))];
    }

    private static IEnumerable<Command> Walk(CommandNode page) =>
        (page is LoadLevelCommandNode ? page.Commands.Take(1) : page.Commands).Concat(page.Nodes.ToArray().SelectMany(Walk));
}
