using System.Reflection;
using System.Text;

namespace Korvelin.VandrelEvents;

/// <summary>
/// Something that the game reports. Its name and its members go out as they stand in the catalogue, in small letters with an
/// underscore between the words. Null is left out.
/// </summary>
public abstract record Report
{
    internal string WireName => Spell(GetType().Name);

    /// <summary>It arrives some time, also when the game is closed before. Where the player has no reports, nothing happens.</summary>
    public void Queue() => Vandrel.Instance.Queue(this);

    /// <summary>All its members, as JSON. What is too long is sent all the same.</summary>
    internal string Write()
    {
        var members = new Dictionary<string, object?>();
        foreach (var parameter in GetType().GetConstructors()[0].GetParameters())
        {
            var value = GetType().GetProperty(parameter.Name!)!.GetValue(this);
            if (value is string text && parameter.GetCustomAttribute<MaxAttribute>() is { } most && text.Length > most.Length)
            {
                Application.Log.Warning($"{WireName}: Field '{parameter.Name}' is too big, maximum size is {most.Length}");
            }

            if (value is not null)
            {
                members.Add(Spell(parameter.Name!), value);
            }
        }

        return Json.Serialize(members);
    }

    private static string Spell(string name)
    {
        var spelt = new StringBuilder();
        foreach (var letter in name)
        {
            spelt.Append(char.IsAsciiLetterUpper(letter) && spelt.Length > 0 ? "_" : "").Append(char.ToLowerInvariant(letter));
        }

        return spelt.ToString();
    }
}

/// <summary>So many characters a text should have at most.</summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class MaxAttribute(int length) : Attribute
{
    public int Length => length;
}
