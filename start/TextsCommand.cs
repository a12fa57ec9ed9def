using System.Text.Encodings.Web;
using System.Text.Json;
using Korvelin.Core;
using Korvelin.Localization;

namespace Rackmoor.Start;

/// <summary>Tells a translator what his language lacks.</summary>
internal static class TextsCommand
{
    private const string Ending = "_text.json";

    private static readonly string folder = Path.Combine(AppContext.BaseDirectory, "content", "texts");

    /// <summary>How many texts each language lacks.</summary>
    public static int Run()
    {
        foreach (var code in Directory.GetFiles(folder).Select(file => Path.GetFileName(file)[..^Ending.Length]).Order())
        {
            var (missing, obsolete) = Compare(code);
            if (missing.Length + obsolete.Length > 0)
            {
                Console.WriteLine($"{code} lacks {missing.Length}, and has {obsolete.Length} that English no longer has");
            }
        }

        return 0;
    }

    /// <summary>The missing ones as lines for the language's file, still in English, and those that can go.</summary>
    public static int Run(string code)
    {
        if (!File.Exists(PathOf(code)))
        {
            Console.Error.WriteLine($"There is no {PathOf(code)}. A new language begins with a row in content/configurations/table_languages.json, and a file with {{}} in content/texts.");
            return 1;
        }

        var (missing, obsolete) = Compare(code);
        foreach (var (key, text) in missing)
        {
            Console.WriteLine($"  \"{key}\": \"{JsonEncodedText.Encode(text, JavaScriptEncoder.UnsafeRelaxedJsonEscaping)}\",");
        }

        if (obsolete.Length > 0)
        {
            Console.WriteLine($"English no longer has: {string.Join(", ", obsolete)}");
        }

        return 0;
    }

    private static (KeyValuePair<string, string>[] Missing, string[] Obsolete) Compare(string code)
    {
        var (english, own) = (Read(LocalizationUtils.English), Read(code));
        return ([.. english.Where(text => !own.ContainsKey(text.Key))], [.. own.Keys.Except(english.Keys)]);
    }

    private static Dictionary<string, string> Read(string code) =>
        ((Dictionary<string, object?>)Json.Deserialize(File.ReadAllText(PathOf(code)))!).ToDictionary(text => text.Key, text => (string)text.Value!);

    private static string PathOf(string code) => Path.Combine(folder, code + Ending);
}
