/*
 * Answers the list's questions about an item by reading Data at its index: how wide it is, which
 * view it needs, whether an old view will do, and what to show in it. Data must therefore match
 * the list's item count.
 */
namespace Korvelin.Shop;

/// <summary>The views of the list's items.</summary>
public partial class ShopDisplayComponent
{
    protected override void CollectItemsSizes(int firstIndex, Span<float> sizes)
    {
        for (var i = 0; i < sizes.Length; i++)
        {
            sizes[i] = Data[firstIndex + i].GetBlueprintWidth();
        }
    }

    protected override ViewsHolder CreateViewsHolder(int itemIndex)
    {
        var model = Data[itemIndex];
        var root = model.Blueprint.Create(Content!.Node);
        return model switch
        {
            HorizontalLayoutModel => new HorizontalLayoutViewsHolder(root, model, this),
            GridLayoutModel grid => new GridLayoutViewsHolder(root, grid, this),
            _ => new ShopViewsHolder(root, model),
        };
    }

    /// <summary>
    /// The cast holds because CreateViewsHolder makes nothing but ShopViewsHolder and its
    /// subclasses.
    /// </summary>
    protected override bool IsRecyclable(ViewsHolder holder, int itemIndex) => ((ShopViewsHolder)holder).CanPresentModelType(Data[itemIndex]);

    protected override void UpdateViewsHolder(ViewsHolder holder) => ((ShopViewsHolder)holder).UpdateViewsHolder(Data[holder.ItemIndex]);
}
