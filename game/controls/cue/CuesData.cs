namespace Rackmoor;

/// <summary>Every cue there is, as content/cues.json lists them.</summary>
public sealed class CuesData : ResourceDataAssetSingleton<CuesData>
{
    private CueData[]? cues;

    public IReadOnlyList<CueData> Cues => cues ??= Read();

    public CueData Find(string identifier) => Cues.FirstOrDefault(cue => cue.Identifier == identifier)
        ?? throw new KeyNotFoundException($"There is no cue {identifier}.");

    private static CueData[] Read()
    {
        var read = Application.Content.ReadJson<CueData[]>("cues.json");
        foreach (var cue in read)
        {
            cue.name = cue.CueProductId;
            cue.PhysicsSettings = MatchAssets.Instance.physicsSettings;
            Load(cue);
        }

        return read;
    }
}
