using System.Globalization;
using Rackmoor.Scenes;
using Runa;
using Runa.Desktop;

namespace Rackmoor.Start;

/// <summary>Draws a test scene into a PNG, without a display.</summary>
internal static class PictureCommand
{
    public static int Run(string[] args)
    {
        if (args is not [var name, var file, .. var options]
            || Find("--size", "1600x900").Split('x') is not [var wide, var high]
            || !int.TryParse(wide, out var width)
            || !int.TryParse(high, out var height)
            || !int.TryParse(Find("--steps", "1000"), out var steps)
            || !double.TryParse(Find("--seconds", "0"), CultureInfo.InvariantCulture, out var seconds))
        {
            return Usage.Show();
        }

        using var game = new OffscreenGame(width, height, scene => GameStart.Run(scene, new(), isTrial: true), language: Find("--language", "en"));
        Application.Log.Written += entry =>
        {
            if (entry.Level != LogLevel.Message)
            {
                Console.Error.WriteLine(entry);
            }
        };
        var scene = AllScenes.Create(name);
        scene.Open();
        game.Step();
        StepPlayer.Play(scene.Steps.Take(steps), game);
        // What takes long to paint shows a frame later.
        game.Step();

        for (var end = Application.Time.RealNow + seconds - OffscreenGame.Frame / 2; Application.Time.RealNow < end;)
        {
            game.Step();
        }

        game.Save(file);
        return 0;

        string Find(string option, string otherwise) =>
            Array.IndexOf(options, option) is >= 0 and var index && index + 1 < options.Length ? options[index + 1] : otherwise;
    }
}
