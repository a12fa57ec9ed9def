namespace Rackmoor;

/// <summary>Every cue there is, as content/cues.json lists them.</summary>
public sealed class CuesData : AssetCollection<CueData>
{
    public override string Identifier => "63d0545ec5be5e58b347543dfd725a13";

    protected override IEnumerable<CueData> CreateItems()
    {
        var cues = Application.Content.ReadJson<CueData[]>("cues.json");
        foreach (var cue in cues)
        {
            cue.name = cue.CueProductId;
            cue.PhysicsSettings = MatchAssets.Instance.physicsSettings;
        }

        return cues;
    }
}
