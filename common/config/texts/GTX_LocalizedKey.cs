namespace Korvelin.Localization;

/// <summary>Binds a key to the label beside it for as long as both exist.</summary>
public sealed class GTX_LocalizedKey(LocalizedKey localized) : SceneComponent
{
    private LocalizedKey localized = localized;

    public Label? TextComponent => GetComponent<Label>();

    public string? Text => TextComponent?.Text;

    protected override void OnWake() => localized.Setup(TextComponent, null);

    protected override void OnDestroy() => localized.SetTextComponent(null);
}
