namespace Rackmoor;

/// <summary>Writes the text into the label beside it.</summary>
public sealed class ProductGlyphTextComponent : RKMProductTextComponent
{
    protected override void SetComponentText(string localizedText) => GetComponent<Label>()!.Text = localizedText;
}
