/*
 * Provides the two kinds of row in the credits, roles and names. A list can ask a cell whether it
 * presents a model's type, then call Setup to fill it, again and again as cells are reused.
 */
namespace Rackmoor;

/// <summary>Shows a row of the credits. Scrolled out of sight, it shows another one of its kind.</summary>
public abstract class BaseCreditsListCell : SceneComponent
{
    public required Label label;

    public abstract bool CanPresentModelType(Type type);

    public virtual void Setup(BaseCreditsItemModel model) => label.Text = model.Label;
}

public sealed class CreditsCategoryCell : BaseCreditsListCell
{
    public const float Height = 66;

    public static SceneNode Create()
    {
        var label = new Label { Style = TextStyles.Headline with { Size = 36 }, Align = TextAlign.Left, VerticalAlign = VerticalAlign.Bottom };
        return new("Role", Place.Fill()) { new CreditsCategoryCell { label = label }, new SceneNode("Text", Place.Fill(10, 2, 10)) { label } };
    }

    /// <summary>
    /// Compares the exact type: a class derived from the model would not match.
    /// </summary>
    public override bool CanPresentModelType(Type type) => type == typeof(CreditCategoryItemModel);
}

public sealed class CreditsListCell : BaseCreditsListCell
{
    private const float Margin = 24;

    public static SceneNode Create()
    {
        var label = CreateLabel();
        return new("Name", Place.Fill()) { new Image { Picture = CardFace.White }, new CreditsListCell { label = label }, new SceneNode("Text", Place.Fill(Margin, 0, Margin)) { label } };
    }

    /// <summary>The height in which the whole name fits: long ones wrap.</summary>
    public static float MeasureHeight(string name, float width)
    {
        // Made by the same method as the label of the cell, so both wrap alike.
        var ruler = CreateLabel();
        ruler.Text = name;
        // The node gives the ruler its width, less both margins as in Create: 300 leaves 252.
        _ = new SceneNode("Ruler", Place.Centre(width - 2 * Margin, 0)) { ruler };
        return ruler.PreferredHeight + Margin;
    }

    public override bool CanPresentModelType(Type type) => type == typeof(CreditCellItemModel);

    private static Label CreateLabel() => new() { Style = TextStyles.Body with { Size = 26 }, Align = TextAlign.Left, Wraps = true };
}
