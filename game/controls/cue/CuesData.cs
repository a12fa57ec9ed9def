namespace Rackmoor;

/// <summary>Every cue there is, as content/cues.json lists them.</summary>
public sealed class CuesData : AssetCollection<CueData>
{
    private const string BeginnerCue = "cue:beginner";

    public override string Identifier => "63d0545ec5be5e58b347543dfd725a13";

    protected override CueData Substitute => Items[0];

    protected override void OnWake() => Application.Content.Replaced += Renew;

    protected override void OnDestroy() => Application.Content.Replaced -= Renew;

    protected override IEnumerable<CueData> CreateItems()
    {
        var cues = new DamagedList(Application.Content, "cues.json", nameof(CueData.CueProductId)).Read<CueData>();
        if (cues.Count == 0)
        {
            // Nobody could play without one.
            cues = [new() { CueProductId = BeginnerCue }];
        }

        foreach (var cue in cues)
        {
            cue.name = cue.CueProductId;
            cue.PhysicsSettings = MatchAssets.Instance.physicsSettings;
            (cue.Force, cue.Aim, cue.Spin) = (Rate(cue.Force), Rate(cue.Aim), Rate(cue.Spin));
        }

        return cues;
    }

    private static int Rate(int value) => Math.Clamp(value, 0, (int)CueData.MaxCueStatValue);
}
