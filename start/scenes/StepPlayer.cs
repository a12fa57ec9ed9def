using Rackmoor.Scenes;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>Does a test scene's steps without a person.</summary>
internal static class StepPlayer
{
    public static void Play(IEnumerable<TestStep> steps, OffscreenGame game)
    {
        foreach (var step in steps)
        {
            Play(step, game);
        }
    }

    private static void Play(TestStep step, OffscreenGame game)
    {
        var holds = step.Run();
        for (var frames = 0; step.Kind == StepKind.Until && !holds && frames < 600; frames++)
        {
            game.Step();
            holds = step.Run();
        }

        if (!holds)
        {
            Console.Error.WriteLine($"This does not hold: {step.Text}");
        }

        if (step.Kind == StepKind.Do)
        {
            game.Step();
        }
    }
}
