using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.Shop;

/// <summary>Shows a cue by its product: its sleeve, cut by the card, and its ratings.</summary>
public sealed class OfferedCue : AssetComponent
{
    private static readonly Vector2 Size = new(ShopSections.CardWidth - 14, 80);

    public required CueVisualStatistics statistics;

    protected override Task<Sprite?> LoadSprite(string name)
    {
        if (!CuesService.TryGetCueDataByProductId(name, out var cue))
        {
            return Task.FromResult<Sprite?>(null);
        }

        statistics.SetData(cue, willAnimate: false);
        return Task.FromResult<Sprite?>(new(new LeaningCue(cue.Colors, cue.Pattern, Thickness: 46, Lean: 6, Radius: 0), Size));
    }
}
