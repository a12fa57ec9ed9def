using Korvelin.Localization;

namespace Rackmoor;

/// <summary>A thick glossy button with a word on it.</summary>
public static class GameButton
{
    public static SceneNode Create(string text, Color color, Action? clicked = null, RectTransform? place = null)
    {
        place ??= Place.Centre(180, 76);
        var size = MathF.Round(place.SizeDelta.Y * 0.47f);
        var margin = MathF.Round(place.SizeDelta.Y * 0.25f);
        var label = new Label { Text = text, Style = TextStyles.OnButton(color, size), MinSize = size / 2 };
        return Create(text, new SceneNode("Text", Place.Fill(margin, 0, margin, 0)) { label }, color, isRound: false, clicked, place);
    }

    /// <summary>One whose word follows the player's language.</summary>
    public static SceneNode Create(LocalizedKey text, Color color, Action? clicked = null, RectTransform? place = null)
    {
        var button = Create(text.Key, color, clicked, place);
        var word = button.FindChild("Text")!;
        word.Add(new GTX_LocalizedKey(text));

        // While it is hidden, nothing else writes it.
        word.GetComponent<Label>()!.Text = text.Localize();
        return button;
    }

    /// <summary>Puts a sign before the button's word.</summary>
    public static SceneNode WithSign(this SceneNode button, Glyph sign)
    {
        var word = button.FindChild("Text")!;
        var size = MathF.Round(button.Rect.SizeDelta.Y * 0.52f);
        word.Rect.OffsetMin = new(word.Rect.OffsetMin.X + size, word.Rect.OffsetMin.Y);
        word.Add(new SceneNode("Sign", Place.Centre(size, size)) { new Image { Picture = sign, IsHitTarget = false }, new WordSign(word.GetComponent<Label>()!) });
        return button;
    }

    /// <summary>Writes the words of buttons that stand side by side equally large.</summary>
    public static FontSizeEqualizer EqualizeWords(params ReadOnlySpan<SceneNode> buttons)
    {
        var words = new List<Label>();
        foreach (var button in buttons)
        {
            words.Add(button.GetComponentInChildren<Label>(includeInactive: true)!);
        }

        return new([.. words]) { minSize = words.Min(word => word.MinSize!.Value), maxSize = words.Min(word => word.Style.Size) };
    }

    /// <summary>A button with anything on its face.</summary>
    public static SceneNode Create(string name, SceneNode top, Color color, bool isRound, Action? clicked, RectTransform place)
    {
        var button = new Button();
        button.Clicked += clicked;
        return new SceneNode(name, place)
        {
            new KVShinyImage(),
            button,
            new ButtonBase(),
            new ButtonLook(color, isRound) { Top = top },
            top,
        };
    }
}
