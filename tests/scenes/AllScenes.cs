using System.Globalization;
using System.Reflection;

namespace Rackmoor.Scenes;

/// <summary>Every test scene there is, by the name of its class.</summary>
public static class AllScenes
{
    public static IReadOnlyList<Type> Types { get; } =
        [.. typeof(TestScene).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(TestScene)) && !type.IsAbstract).OrderBy(type => type.Name, StringComparer.Ordinal)];

    public static bool Has(string name) => Find(name) is not null;

    /// <param name="name">Some scenes show the game as it is at any level: "ShopAtLevel:83".</param>
    public static TestScene Create(string name)
    {
        var type = Find(name) ?? throw new ArgumentException($"There is no test scene named {name}.");
        var arguments = name.Split(':').Skip(1).Select(level => (object)int.Parse(level, CultureInfo.InvariantCulture));
        return (TestScene)Activator.CreateInstance(type, BindingFlags.OptionalParamBinding | BindingFlags.CreateInstance | BindingFlags.Public | BindingFlags.Instance, null, [.. arguments], null)!;
    }

    /// <param name="name">Its last word, "Scene", can be left out.</param>
    private static Type? Find(string name)
    {
        var plain = name.Split(':')[0];
        return Types.FirstOrDefault(type => type.Name.Equals(plain, StringComparison.OrdinalIgnoreCase) || type.Name.Equals($"{plain}Scene", StringComparison.OrdinalIgnoreCase));
    }
}
