namespace Rackmoor;

/// <summary>Keeps a sign right before a word, however long that is in the player's language.</summary>
internal sealed class WordSign(Label word) : SceneComponent
{
    /// <summary>The sign's own picture has room around it.</summary>
    private const float Distance = 0.6f;

    protected override void OnLateUpdate()
    {
        if (word.CharacterCount > 0)
        {
            Node.Rect.AnchoredPosition = new(word.GetCharacterArea(0).X - Distance * Node.Rect.Rect.Width, 0);
        }
    }
}
