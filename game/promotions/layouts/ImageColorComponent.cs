namespace Korvelin.PromoSystem;

/// <summary>Gives the image beside it a colour.</summary>
public sealed class ImageColorComponent : ReloadableComponent
{
    public Color color = Color.White;

    /// <summary>Only the hue comes from the offer.</summary>
    public bool keepOriginalAlpha;

    /// <param name="value">As in "#F5921B".</param>
    public void SetColorValues(string value) => color = Color.Hex(value);

    public override Task<bool> ReloadComponentAsync()
    {
        var image = GetComponent<Image>()!;
        image.Color = keepOriginalAlpha ? color.WithAlpha(image.Color.A) : color;
        IsReady = true;
        return Task.FromResult(true);
    }
}
