/*
 * Names the icon files below content/icons, without their ending. Icon reads a file when it
 * paints, so a wrong name shows up there and not here.
 */
namespace Rackmoor;

/// <summary>The colourful icons.</summary>
public static class Icons
{
    public static readonly Icon Heart = new("heart");

    public static readonly Icon Star = new("star");

    public static readonly Icon EmptyStar = new("empty_star");

    public static readonly Icon Coin = new("coin");

    public static readonly Icon Chest = new("chest");

    public static readonly Icon Crown = new("crown");

    public static readonly Icon Fox = new("fox");

    /// <summary>
    /// A name may contain a folder: this is icons/coach/man_tip.webp.
    /// </summary>
    public static readonly Icon CoachTip = new("coach/man_tip");
}
