using Korvelin.Core;

namespace Rackmoor.Scenes;

/// <summary>Stands in for a command of the game, and tells that it was run.</summary>
public sealed class TestCommand(Action? executed = null) : Command
{
    public override void Execute() => executed?.Invoke();
}
