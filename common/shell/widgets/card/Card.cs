namespace Rackmoor;

/// <summary>A plain card on a panel, for things that belong together.</summary>
public static class Card
{
    public static SceneNode Create(RectTransform place, params ReadOnlySpan<SceneNode> content) => Create(CardFace.Blue, place, content);

    public static SceneNode Create(CardFace face, RectTransform place, params ReadOnlySpan<SceneNode> content)
    {
        var card = new SceneNode("Card", place) { new Image { Picture = face } };
        foreach (var node in content)
        {
            card.Add(node);
        }

        return card;
    }

    /// <summary>A line between two things that stand side by side on it.</summary>
    public static SceneNode CreateSeparator() => new("Separator", Place.Centre(2, 110)) { new Image { Picture = new Groove(Color.Hex("#8FB2E3")) } };
}
