namespace Rackmoor.Scenes;

/// <summary>Every test scene there is, by the name of its class.</summary>
public static class AllScenes
{
    public static IReadOnlyList<Type> Types { get; } =
        [.. typeof(TestScene).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(TestScene)) && !type.IsAbstract).OrderBy(type => type.Name, StringComparer.Ordinal)];

    public static TestScene Create(string name)
    {
        var type = Types.FirstOrDefault(type => type.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
            ?? throw new ArgumentException($"There is no test scene named {name}.");
        return (TestScene)Activator.CreateInstance(type)!;
    }
}
