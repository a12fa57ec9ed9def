/*
 * Shows one prize as an icon with its amount beside it, and tells the tooltip's horizontal layout
 * how wide it wants to be. Create builds the node and fills it through SetRewardItem.
 */
namespace Rackmoor;

/// <summary>One thing that lies in a box, and how much of it.</summary>
public sealed class TournamentRewardPreviewItemUI : SceneComponent
{
    private const float IconWidth = 48;

    private readonly LayoutElement width = new();
    private readonly Label label = new() { Style = TextStyles.Counter with { Size = 26 }, Align = TextAlign.Left, MinSize = 14 };
    private readonly Image icon = new() { IsHitTarget = false };

    public static SceneNode Create(Sprite? sprite, string text)
    {
        var item = new TournamentRewardPreviewItemUI();
        var node = new SceneNode("Prize", Place.Fill())
        {
            item,
            item.width,
            new SceneNode("Icon", Place.At(0, 0.5f, 44, 44)) { item.icon },
            new SceneNode("Text", Place.Fill(IconWidth)) { item.label },
        };
        item.SetRewardItem(sprite, text);
        return node;
    }

    public void SetRewardItem(Sprite? sprite, string text)
    {
        (icon.Sprite, label.Text) = (sprite, text);
        // Measured after the text is set, since a longer amount widens the item. The 48 are the
        // icon's 44 and a gap of 4.
        width.PreferredWidth = IconWidth + label.PreferredWidth;
    }
}
