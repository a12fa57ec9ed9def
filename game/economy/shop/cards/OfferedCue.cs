using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.Shop;

/// <summary>Shows a cue by its product: its sleeve, cut by the card, and its ratings.</summary>
public sealed class OfferedCue : AssetComponent
{
    /// <summary>As wide as the card within its frame.</summary>
    public static readonly Vector2 Size = new(ShopSections.CardWidth - 14, 60);

    public required CueVisualStatistics statistics;

    protected override Task<Sprite?> LoadAsset(string name)
    {
        if (!CuesService.TryGetCueDataByProductId(name, out var cue))
        {
            return Task.FromResult<Sprite?>(null);
        }

        statistics.SetData(cue, willAnimate: false);
        return Task.FromResult<Sprite?>(new(new LeaningCue(cue.Colors, cue.Pattern, Thickness: 40, Lean: 4, Radius: 0), Size));
    }
}
