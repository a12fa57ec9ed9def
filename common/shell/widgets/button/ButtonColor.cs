/*
 * Holds the base colours from which ButtonFace derives its shades for each state, and which badges
 * and the thumb of a Choice use as well.
 */
namespace Rackmoor;

/// <summary>The colours that buttons come in.</summary>
public static class ButtonColor
{
    public static readonly Color Green = Color.Hex("#3CC24A");

    public static readonly Color Orange = Color.Hex("#FF9F1A");

    public static readonly Color Blue = Color.Hex("#2F8BF5");

    public static readonly Color Red = Color.Hex("#F0384F");

    public static readonly Color Purple = Color.Hex("#9B4DF0");

    public static readonly Color Teal = Color.Hex("#19B8B0");

    public static readonly Color Grey = Color.Hex("#8C9BB8");
}
