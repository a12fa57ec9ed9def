using Korvelin.FetchableAssets;

namespace Korvelin.Localization;

/// <summary>Reads a language from its file of content/texts: one JSON object of keys and texts.</summary>
public sealed class LanguageBuilderFromFetchable : DefaultLocalizationService.ILanguageBuilder
{
    /// <summary>The file's name; {0} is the language's code.</summary>
    public string FetchableFormatString { get; set; } = "{0}_text";

    public TimeSpan AssetLoadingTimeout { get; set; } = TimeSpan.FromSeconds(5);

    /// <summary>The codes of the languages that there are.</summary>
    public IReadOnlyCollection<string>? LocalizedLanguages { get; set; }

    public bool IsLanguageLocalized(string code) => LocalizedLanguages?.Contains(code) ?? false;

    /// <summary>Never fails with an error: the answer tells.</summary>
    public async Task<LanguageChangeResult> BuildLanguageAsync(string code)
    {
        try
        {
            var loading = KVFetchables.LoadAssetAsync<TextAsset>(string.Format(FetchableFormatString, code));
            var text = (await loading.Task.TimeoutAfter(AssetLoadingTimeout, ""))!.Text;
            KVFetchables.Release(loading);
            return new(new(code, await Application.Workers.Run(() => Parse(text))), true);
        }
        catch (Exception e)
        {
            Application.Log.Warning($"The language {code} can't be loaded: {e.Message}");
            return new(null, false);
        }
    }

    private static Dictionary<string, string?> Parse(string text) =>
        ((Dictionary<string, object?>)Json.Deserialize(text)!).ToDictionary(entry => entry.Key, entry => entry.Value as string);
}
