namespace Rackmoor.Scenes;

/// <summary>Every test scene there is, by the name of its class.</summary>
public static class AllScenes
{
    public static IReadOnlyList<Type> Types { get; } =
        [.. typeof(TestScene).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(TestScene)) && !type.IsAbstract).OrderBy(type => type.Name, StringComparer.Ordinal)];

    public static bool Has(string name) => Find(name) is not null;

    public static TestScene Create(string name) =>
        (TestScene)Activator.CreateInstance(Find(name) ?? throw new ArgumentException($"There is no test scene named {name}."))!;

    /// <param name="name">Its last word, "Scene", can be left out.</param>
    private static Type? Find(string name) => Types.FirstOrDefault(type =>
        type.Name.Equals(name, StringComparison.OrdinalIgnoreCase) || type.Name.Equals($"{name}Scene", StringComparison.OrdinalIgnoreCase));
}
