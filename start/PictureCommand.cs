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
        if (args.Length < 2)
        {
            return Usage.Show();
        }

        var options = new Options(args);
        var size = options.Get("--size", "1600x900").Split('x');
        var steps = int.Parse(options.Get("--steps", "1000"), CultureInfo.InvariantCulture);
        var seconds = double.Parse(options.Get("--seconds", "0"), CultureInfo.InvariantCulture);

        var (width, height) = (int.Parse(size[0], CultureInfo.InvariantCulture), int.Parse(size[1], CultureInfo.InvariantCulture));
        using var game = new OffscreenGame(width, height, scene => GameStart.Run(scene, new(), isTrial: true), language: options.Get("--language", "en"));
        Application.Log.Written += entry => Console.Error.WriteLine(entry);
        var scene = AllScenes.Create(args[0]);
        scene.Open();
        game.Step();
        StepPlayer.Play(scene.Steps.Take(steps), game);

        for (var end = Application.Time.RealNow + seconds - OffscreenGame.Frame / 2; Application.Time.RealNow < end;)
        {
            game.Step();
        }

        game.Save(args[1]);
        return 0;
    }
}
