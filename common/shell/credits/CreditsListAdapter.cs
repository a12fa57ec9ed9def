/*
 * Flattens the team into one list of rows, each heading followed by its people, and shows it
 * through a recycling list. Setup fills the list, and the overrides read it by item index to
 * measure, create and refill cells. Rows may come before or after the start: isInitialized decides
 * whether Setup or OnStart announces them to the base.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>A heading for each role, and under it those who had it.</summary>
public sealed class CreditsListAdapter : RecyclingList
{
    private readonly List<BaseCreditsItemModel> baseCreditsList = [];
    private bool isInitialized;

    /// <summary>Adds these people. Those who had the same role stand together, wherever they come in the list.</summary>
    public void Setup(IEnumerable<CreditsTeamEntity> creditsTeam)
    {
        var before = baseCreditsList.Count;
        // Headings come in the order in which their roles first appear, and people keep their
        // order within a group. CreditsRole defines no equality, so members group by the same row
        // object.
        foreach (var members in creditsTeam.GroupBy(member => member.RoleRef))
        {
            var category = new CreditCategoryItemModel(LocalizationService.GetLocalizedText(members.Key.Role), members.Key.Order);
            baseCreditsList.Add(category);
            baseCreditsList.AddRange(members.Select(member => new CreditCellItemModel(member.Name, category)));
        }

        // Before the start the rows are only stored, as OnStart inserts the whole list. Later only
        // the new tail is announced: growing from 3 rows to 8 inserts 5 at index 3.
        if (isInitialized)
        {
            InsertItems(before, baseCreditsList.Count - before);
        }
    }

    protected override void OnStart()
    {
        base.OnStart();
        isInitialized = true;
        InsertItems(0, baseCreditsList.Count);
    }

    protected override void CollectItemsSizes(int firstIndex, Span<float> sizes)
    {
        for (var i = 0; i < sizes.Length; i++)
        {
            // The span is a window on the list: sizes[0] belongs to firstIndex, not to row 0.
            var item = baseCreditsList[firstIndex + i];
            sizes[i] = item is CreditCategoryItemModel ? CreditsCategoryCell.Height : CreditsListCell.MeasureHeight(item.Label, Viewport.Rect.Width);
        }
    }

    protected override ViewsHolder CreateViewsHolder(int itemIndex)
    {
        var row = baseCreditsList[itemIndex] is CreditCategoryItemModel ? CreditsCategoryCell.Create() : CreditsListCell.Create();
        return new CreditsRowViewHolder(row.Enter(Content!.Node));
    }

    protected override void UpdateViewsHolder(ViewsHolder holder) => ((CreditsRowViewHolder)holder).Cell.Setup(baseCreditsList[holder.ItemIndex]);

    protected override bool IsRecyclable(ViewsHolder holder, int itemIndex) =>
        ((CreditsRowViewHolder)holder).Cell.CanPresentModelType(baseCreditsList[itemIndex].GetType());

    private sealed class CreditsRowViewHolder(SceneNode root) : ViewsHolder(root)
    {
        public BaseCreditsListCell Cell { get; } = root.GetComponent<BaseCreditsListCell>()!;
    }
}
