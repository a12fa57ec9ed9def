namespace Rackmoor;

/// <summary>A coloured row with a sign and some words, on the cards that explain tournaments.</summary>
internal static class TournamentRow
{
    public const float Height = 70;

    /// <summary>From one row to the next.</summary>
    public const float Step = Height + 8;

    /// <param name="index">Its place among the rows, counted from 0.</param>
    /// <param name="color">Of the row.</param>
    /// <param name="sign">At its left.</param>
    /// <param name="words">What else the node of the text holds comes with them.</param>
    public static SceneNode Create(int index, Color color, Picture sign, params ReadOnlySpan<SceneComponent> words)
    {
        var text = new SceneNode("Text", Place.Fill(104, 0, 20));
        foreach (var part in words)
        {
            text.Add(part);
        }

        return new("Row", Place.Top(Height, -index * Step))
        {
            new Image { Picture = RowFace.Of(color, hasMedal: false), IsHitTarget = false },
            new SceneNode("Sign", Place.At(0, 0.5f, 56, 56, 26, 1)) { new Image { Picture = sign, IsHitTarget = false } },
            text,
        };
    }
}
