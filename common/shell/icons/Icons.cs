/*
 * Names the coloured pictures by their paths, so that other code shares one ImageFile instead of
 * repeating a string. The compiler can't check a path, so a renamed file must be changed here too.
 * File names are the field names in lower case with underscores, except that RaceFlag uses
 * race.webp. AddToTexts is the one step that acts: it registers some of these pictures with the
 * application's fonts, and texts can name them only after it has run.
 */
namespace Rackmoor;

/// <summary>The colourful icons of goods, boosters and goals.</summary>
public static class Icons
{
    public static readonly ImageFile Heart = new("icons/heart.webp");

    public static readonly ImageFile EmptyHeart = new("icons/empty_heart.webp");

    public static readonly ImageFile Star = new("icons/star.webp");

    /// <summary>
    /// The counterpart of Star. Star itself also serves StarSparks as the picture of each spark,
    /// drawn there at 0.15 to 0.33 of the won star's width, so it has to stay readable when small.
    /// </summary>
    public static readonly ImageFile EmptyStar = new("icons/empty_star.webp");

    public static readonly ImageFile Coin = new("icons/coin.webp");

    public static readonly ImageFile Crown = new("icons/crown.webp");

    public static readonly ImageFile AimBoost = new("icons/aim_boost.webp");

    /// <summary>
    /// Not the sign of the same name in Glyphs: that one is a white path which takes its colour
    /// from the image that shows it, while this is a file with its own colours.
    /// </summary>
    public static readonly ImageFile Undo = new("icons/undo.webp");

    public static readonly ImageFile MoveBall = new("icons/move_ball.webp");

    public static readonly ImageFile ExtraShots = new("icons/extra_shots.webp");

    public static readonly ImageFile Rack = new("icons/rack.webp");

    /// <summary>
    /// Animals.CreateAll puts this first among the faces, under the name "fox". It lies outside
    /// icons/animals, so Animals.Get("fox") would give another path. OfFriend never picks it, as
    /// its list lacks the fox.
    /// </summary>
    public static readonly ImageFile Fox = new("icons/fox.webp");

    public static readonly ImageFile Flag = new("icons/flag.webp");

    public static readonly ImageFile Bullseye = new("icons/bullseye.webp");

    public static readonly ImageFile Fire = new("icons/fire.webp");

    /// <summary>One ball drives the next.</summary>
    public static readonly ImageFile Combination = new("icons/combination.webp");

    public static readonly ImageFile CushionShot = new("icons/cushion_shot.webp");

    /// <summary>Several balls with one shot.</summary>
    public static readonly ImageFile MultiShot = new("icons/multi_shot.webp");

    /// <summary>Playing costs nothing for a while.</summary>
    public static readonly ImageFile EndlessHeart = new("icons/endless_heart.webp");

    public static readonly ImageFile Done = new("icons/done.webp");

    public static readonly ImageFile Cues = new("icons/cues.webp");

    /// <summary>
    /// The whole padlock in one picture; a new look has to be given to the shackle and the body
    /// below as well, or the lock changes its appearance when the parts take its place.
    /// </summary>
    public static readonly ImageFile Padlock = new("icons/padlock.webp");

    /// <summary>The padlock's own parts: it can spring open.</summary>
    public static readonly ImageFile PadlockShackle = new("icons/padlock_shackle.webp");

    public static readonly ImageFile PadlockBody = new("icons/padlock_body.webp");

    public static readonly ImageFile Gift = new("icons/gift.webp");

    public static readonly ImageFile AlarmClock = new("icons/alarm_clock.webp");

    public static readonly ImageFile Trophy = new("icons/trophy.webp");

    /// <summary>What tournaments need. Places stand on medals and cup.</summary>
    public static readonly ImageFile MedalGold = new("icons/medal_gold.webp");

    public static readonly ImageFile MedalSilver = new("icons/medal_silver.webp");

    public static readonly ImageFile MedalBronze = new("icons/medal_bronze.webp");

    public static readonly ImageFile Cup = new("icons/cup.webp");

    public static readonly ImageFile Laurel = new("icons/laurel.webp");

    /// <summary>Fat arrows: into a better league, and into a worse one.</summary>
    public static readonly ImageFile Rise = new("icons/rise.webp");

    public static readonly ImageFile Fall = new("icons/fall.webp");

    public static readonly ImageFile Stopwatch = new("icons/stopwatch.webp");

    /// <summary>Chequered, for the first over the line.</summary>
    public static readonly ImageFile RaceFlag = new("icons/race.webp");

    public static readonly ImageFile Robot = new("icons/robot.webp");

    public static readonly ImageFile Clipboard = new("icons/clipboard.webp");

    public static readonly ImageFile Envelope = new("icons/envelope.webp");

    /// <summary>Texts show a coin where they say &lt;sprite name="coin"&gt;.</summary>
    public static void AddToTexts()
    {
        // The name is what a text has to write, and needn't match the field or the file.
        Application.Fonts.AddPicture("coin", Coin);
        // A second name for the same picture: texts that say "onecoin" show just what "coin"
        // shows.
        Application.Fonts.AddPicture("onecoin", Coin);
        Application.Fonts.AddPicture("heart", Heart);
    }
}
