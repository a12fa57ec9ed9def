namespace Rackmoor;

/// <summary>A button that sells lives: a heart over its left end says what it brings.</summary>
internal static class HeartButton
{
    private const float HeartSize = 116;

    public static SceneNode Create(Color color, RectTransform place, params ReadOnlySpan<SceneNode> onHeart)
    {
        var label = new Label { Style = TextStyles.OnButton(color, 53), MinSize = 22 };
        var button = GameButton.Create("Buy", new SceneNode("Text", Place.Fill(64, 0, 26)) { label }, color, isRound: false, clicked: null, place);
        var heart = new SceneNode("Heart", Place.At(0, 0.5f, HeartSize, HeartSize, -54, 6)) { new Image { Picture = Icons.Heart, IsHitTarget = false } };
        foreach (var node in onHeart)
        {
            heart.Add(node);
        }

        button.Add(heart);
        return button;
    }
}
