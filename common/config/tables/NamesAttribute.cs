using System.Collections;
using Korvelin.Localization;

namespace Korvelin.Configuration;

/// <summary>A column that names something. It must be there before players get the table; an empty text names nothing.</summary>
/// <param name="thing">What it is called in the report to the designer.</param>
[AttributeUsage(AttributeTargets.Property)]
public abstract class NamesAttribute(string thing) : Attribute
{
    public string Thing { get; } = thing;

    public abstract bool IsThere(object name);
}

/// <summary>The key of a row in another table.</summary>
public sealed class NamesRowAttribute<T>() : NamesAttribute($"row in {TableRuntimeInfo.Of(typeof(T)).FileName} for")
    where T : class, ITable
{
    public override bool IsThere(object name) => ((IDictionary)ConfigurationService.Get<T>()).Contains(name);
}

/// <summary>One of a few words that the game knows.</summary>
/// <param name="thing">What they are.</param>
/// <param name="words">All of them.</param>
public sealed class NamesOneOfAttribute(string thing, params string[] words) : NamesAttribute(thing)
{
    public override bool IsThere(object name) => words.Contains((string)name);
}

/// <summary>The key of a text.</summary>
public sealed class NamesTextAttribute() : NamesAttribute("text")
{
    public override bool IsThere(object name) => LocalizationService.GetLocalizedText((string)name) != (string)name;
}
