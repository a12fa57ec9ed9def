using System.Numerics;

namespace Runa;

/// <summary>Lays its children side by side, from left to right.</summary>
public sealed class HorizontalLayout : LinearLayout
{
    private protected override int Along => 0;
}

/// <summary>Lays its children one below the other.</summary>
public sealed class VerticalLayout : LinearLayout
{
    private protected override int Along => 1;
}

/// <summary>What the horizontal and the vertical layout have in common.</summary>
public abstract class LinearLayout : LayoutGroup
{
    private readonly List<Wish> wishes = [];

    public float Spacing { get; set; }

    /// <summary>The last child comes first.</summary>
    public bool IsReversed { get; set; }

    /// <summary>The children are as wide as there is room: side by side they share it.</summary>
    public bool FillWidth { get; set; }

    /// <summary>The children are as high as there is room: one below the other they share it.</summary>
    public bool FillHeight { get; set; }

    public override float PreferredWidth => GetContentSize(0) + Padding.Size.X;

    public override float PreferredHeight => GetContentSize(1) + Padding.Size.Y;

    /// <summary>The axis of the row: 0 is X, 1 is Y.</summary>
    private protected abstract int Along { get; }

    private int Across => 1 - Along;

    protected override void Arrange()
    {
        var room = InnerSize;
        var left = room[Along] - Spacing * Math.Max(0, Elements.Count - 1);
        var (flexible, shrinkable) = (0f, 0f);
        wishes.Clear();
        for (var i = 0; i < Elements.Count; i++)
        {
            var wish = Wish.Of(Elements[i], Along, Fills(Along));
            wishes.Add(wish);
            left -= wish.Size;
            flexible += wish.Flexible;
            shrinkable += wish.Size - wish.Min;
        }

        var grown = left > 0 && flexible > 0 ? left / flexible : 0;
        var shrunk = left < 0 && shrinkable > 0 ? Math.Min(1, -left / shrinkable) : 0;
        var place = FromStart(Along) * (left - grown * flexible + shrunk * shrinkable);
        for (var i = 0; i < Elements.Count; i++)
        {
            var index = IsReversed ? Elements.Count - 1 - i : i;
            var wish = wishes[index];
            var across = Wish.Of(Elements[index], Across, Fills(Across));
            var size = new Vector2();
            size[Along] = wish.Size + grown * wish.Flexible - shrunk * (wish.Size - wish.Min);
            size[Across] = across.Flexible > 0 ? Math.Max(across.Min, room[Across]) : across.Size;
            var start = new Vector2();
            start[Along] = place;
            start[Across] = FromStart(Across) * (room[Across] - size[Across]);
            Place(Elements[index], Padding.Left + start.X, Padding.Top + start.Y, size);
            place += size[Along] + Spacing;
        }
    }

    private bool Fills(int axis) => axis == 0 ? FillWidth : FillHeight;

    /// <summary>The share of the free room that comes before the children, seen from the left or upper edge.</summary>
    private float FromStart(int axis) => axis == 0 ? Alignment.X : 1 - Alignment.Y;

    private float GetContentSize(int axis)
    {
        FindElements();
        var size = 0f;
        for (var i = 0; i < Elements.Count; i++)
        {
            var content = Wish.ContentOf(Elements[i], axis, Fills(axis));
            size = axis == Along ? size + content + (i > 0 ? Spacing : 0) : Math.Max(size, content);
        }

        return size;
    }
}
