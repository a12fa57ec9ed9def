namespace Rackmoor.Start;

internal static class Usage
{
    public static int Show()
    {
        Console.Error.WriteLine("""
            Commands:
              picture SCENE FILE [--size 1600x900] [--steps N] [--seconds S]   draws a test scene into a PNG
            """);
        return 2;
    }
}
