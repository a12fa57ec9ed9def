using Rackmoor.Scenes;

namespace Rackmoor.Start;

internal static class Usage
{
    public static int Show()
    {
        Console.Error.WriteLine("""
            Without a command the game opens; with a number, at that level. Commands:
              scenes [SCENE]                                                   opens a test scene, or the list of them
              picture SCENE FILE [--size 1600x900] [--steps N] [--seconds S] [--language de]   draws a test scene into a PNG
              texts [fr]                                                       tells which texts each language lacks, or prints those of one to fill in
              bench boxes                                                      opens each box 100,000 times, and tells what was in it
              bench economy                                                    what players get, buy and never use on their way through the world
              bench frames                                                     measures how long frames take
              bench scene SCENE                                                measures the frames of a test scene
              bench idle                                                       measures how much of a core the game takes at rest, in its window
              bench lessons                                                    measures the longest frame while a lesson opens
              bench levels [FOLDER] [41-50]                                    lets a beginner, a regular and an expert try levels, and prints how it goes
              bench match [LEVEL]                                              measures the frames of a match: aiming, then rolling
              bench memory                                                     measures the memory that the map takes in a large window
              bench next                                                       measures the wait from one level to the next
              bench offers                                                     measures what a hundred offers cost
              bench physics                                                    measures how fast full breaks are simulated
              bench reports                                                    measures how long the game stands still for an event that it reports
              bench save                                                       measures how long saving, loading and syncing take
              bench server                                                     measures how many games the server takes in, and what it loses when killed
              bench soak                                                       plays 100,000 random shots over all tables
              bench tournaments                                                what places, prizes and leagues players can expect
              bench start                                                      measures how long the game takes to start
            """);
        return 2;
    }

    /// <param name="name">Null for who has named none.</param>
    public static int ShowNoScene(string? name)
    {
        Console.Error.WriteLine(name is null ? "Please name a test scene:" : $"There is no test scene named {name}. These are:");
        ListScenes();
        return 2;
    }

    public static void ListScenes() => Console.WriteLine(string.Join('\n', AllScenes.Types.Select(type => type.Name)));
}
