namespace Rackmoor;

/// <summary>Which cues the room shows, and in what order: in three groups, the cue in use before all others.</summary>
public sealed class CueRoomOrder
{
    private static CuesService Service => CuesService.Instance;

    /// <summary>Null separates two groups.</summary>
    public List<CueData?> Cues { get; } = [];

    /// <summary>Where each group begins, in the order in which they lie. An empty one points at the separator before it.</summary>
    public int[] CategoryStartIndexes { get; } = new int[CueCategoryExtensions.InDisplayOrder.Length];

    /// <summary>A rental that is offered apart from the others, and therefore lies in no group.</summary>
    public CueData? StickyRentalCue { get; private set; }

    /// <param name="stickyRentalCue">The one that has been chosen before.</param>
    public static CueRoomOrder Create(CueData? stickyRentalCue)
    {
        var order = new CueRoomOrder();
        var groups = CuesService.CuesData.Where(IsShown).ToLookup(GetGroup);
        order.StickyRentalCue = stickyRentalCue is { IsInUse: false } ? stickyRentalCue : ChooseRental(groups[CueCategory.Rental]) ?? stickyRentalCue;
        order.Fill(groups);
        return order;
    }

    /// <summary>The group in which this item lies, counted from 0. A separator belongs to the next one.</summary>
    public int GetCategoryIndex(int itemIndex)
    {
        itemIndex += itemIndex < Cues.Count - 1 && Cues[itemIndex] is null ? 1 : 0;
        var category = CategoryStartIndexes.Length - 1;
        while (category > 0 && itemIndex < CategoryStartIndexes[category])
        {
            category--;
        }

        return category;
    }

    /// <summary>Only what the player has or can get in this world.</summary>
    internal static bool IsShown(CueData cue) =>
        cue.IsRentable || EconomyWrapper.HasProduct(cue.CueProductId) || GetWay(cue) is not null;

    /// <summary>How the player gets a cue: first what waits in boxes, then on the star road, in the shop and in deals, each in the order in which he comes to it.</summary>
    private static (int Kind, int Place)? GetWay(CueData cue) =>
        Service.GetBoxLevel(cue) is > 0 and var level ? (0, level)
        : Service.GetStarRequirements(cue) is > 0 and var stars ? (1, stars)
        : Service.GetSale(cue) is { } sale ? (sale.Deal is null ? 2 : 3, sale.Level)
        : null;

    private static CueCategory GetGroup(CueData cue) => EconomyWrapper.HasProduct(cue.CueProductId) ? CueCategory.Owned : cue.Category;

    private static CueData? ChooseRental(IEnumerable<CueData> rentals) =>
        rentals.Where(cue => cue is { IsInteractable: true, IsInUse: false, IsLocked: false }).ToArray() is { Length: > 0 } free ? free.PickRandom() : null;

    private void Fill(ILookup<CueCategory, CueData> groups)
    {
        var inUse = groups.SelectMany(group => group).FirstOrDefault(cue => cue.IsInUse && cue != StickyRentalCue);
        if (inUse is not null)
        {
            Cues.Add(inUse);
        }

        for (var i = 0; i < CategoryStartIndexes.Length; i++)
        {
            var category = CueCategoryExtensions.InDisplayOrder[i];
            var group = groups[category].Where(cue => cue != inUse && cue != StickyRentalCue);
            if (category == CueCategory.Owned)
            {
                group = group.Order(Comparer<CueData>.Create(CueData.CompareByBestFirst)).OrderBy(cue => !cue.IsFavorite);
            }

            else if (category == CueCategory.Standard)
            {
                group = group.OrderBy(cue => cue.IsLocked).ThenBy(GetWay);
            }

            var start = i == 0 ? 0 : Cues.Count;
            Cues.AddRange(group);
            CategoryStartIndexes[i] = Cues.Count > start ? start : Math.Max(0, start - 1);
            if (i < CategoryStartIndexes.Length - 1)
            {
                Cues.Add(null);
            }
        }
    }
}
