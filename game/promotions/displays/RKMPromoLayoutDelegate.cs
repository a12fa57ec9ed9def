/*
 * Keys display names by their number; ToDictionary throws if two rows share one.
 */
namespace Korvelin.Rackmoor.Promos;

public sealed class RKMPromoLayoutDelegate : LayoutDelegate
{
    public override IReadOnlyDictionary<int, string> GetPromotionDisplayTypes() => RKMLayoutDelegateDisplayTypes.All.ToDictionary(row => row.Value, row => row.Name);
}
