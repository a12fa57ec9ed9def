namespace Rackmoor.Start;

internal static class Usage
{
    public static int Show()
    {
        Console.Error.WriteLine("""
            Commands:
              scenes [SCENE]                                                   opens a test scene, or the list of them
              picture SCENE FILE [--size 1600x900] [--steps N] [--seconds S]   draws a test scene into a PNG
              bench frames                                                     measures how long frames take
              bench scene SCENE                                                measures the frames of a test scene
            """);
        return 2;
    }
}
