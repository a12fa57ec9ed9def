using Rackmoor.Scenes;

namespace Tests;

/// <summary>Runs the steps of every test scene without a window.</summary>
public sealed class SceneTests
{
    public static TheoryData<string> Scenes => [.. AllScenes.Types.Select(type => type.Name), .. Enumerable.Range(2, 8).Select(number => $"Tour:{number}")];

    [Theory]
    [MemberData(nameof(Scenes))]
    public void EveryStepHolds(string name)
    {
        using var game = new HeadlessGame();
        game.OpenWhole();
        var scene = AllScenes.Create(name);
        scene.Open();
        game.Step();
        foreach (var step in scene.Steps)
        {
            game.Take(step);
        }
    }
}
