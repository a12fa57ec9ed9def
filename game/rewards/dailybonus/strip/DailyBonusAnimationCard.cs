/*
 * Builds the cards of the daily bonus strip for a past day, today and tomorrow. Each of the three
 * public methods picks a face, a title and the content, and Create puts them together in one node.
 * Past and today share OpenBox, which gives a chest that can open, and a tick; tomorrow gets a
 * still picture of its box and no tick. The size of the box, from GetSize, also sets the size and
 * place of its shadow.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>One day on the strip, with its chest.</summary>
internal static class DailyBonusAnimationCard
{
    public const float Width = 330;
    public const float Height = 400;
    /// <summary>
    /// The name of the tick's node on the cards of past days and of today, by which it can be found
    /// from outside.
    /// </summary>
    public const string Tick = "Tick";

    private const float Band = 78;

    /// <summary>A chest of wood is the smaller one.</summary>
    private const float SmallBox = 170;
    private const float LargeBox = 220;

    private static readonly Color Blue = Color.Hex("#123C8F");
    private static readonly Color Brown = Color.Hex("#9A4A06");

    /// <param name="day">Counts from the player's first one in a row.</param>
    public static SceneNode CreatePast(int day, Sprite? box, RectTransform place) => Create(
        GiftCard.Blue(Band),
        Title(LocalizationKeys.DAILY_BONUS_CONSECUTIVE_COLLECT_DAYS_COUNT.FormatLocalized(day), Color.White, Blue),
        place,
        [.. OpenBox(box, isEmpty: true), CreateTick(84, 112)]);

    public static SceneNode CreateToday(Sprite? box, RectTransform place) => Create(
        GiftCard.Gold(Band),
        Title(LocalizationKeys.DAILY_BONUS_TODAY_CARD_TITLE.Localize(), Color.White, Brown),
        place,
        [.. OpenBox(box, isEmpty: false), CreateTick(128, 96)]);

    public static SceneNode CreateTomorrow(Sprite? box, RectTransform place)
    {
        // Measured once, so that the shadow fits the box. Unlike OpenBox, this card shows any
        // picture the sprite has, and a white chest only if there is none.
        var size = GetSize(box);
        return Create(GiftCard.White(Band), Title(LocalizationKeys.DAILY_BONUS_TOMORROW_CARD_TITLE.Localize(), Color.Hex("#6A3FC0"), Color.White), place,
        [
            CreateShadow(size),
            new SceneNode("Box", Place.Centre(size, size, 0, -28)) { Show(box?.Picture ?? Chest.White) },
        ]);
    }

    private static SceneNode Create(GiftCard face, Label title, RectTransform place, IEnumerable<SceneNode> content) => new("Day", place)
    {
        new SceneNode("Face", Place.Fill()) { Show(face) },
        new SceneNode("Title", Place.At(0.5f, 1, 290, 60, 0, -12)) { title },
        content,
    };

    private static Label Title(string text, Color color, Color outline) => new() { Text = text, Style = TextStyles.Heading(44, color, outline), MinSize = 20 };

    private static IEnumerable<SceneNode> OpenBox(Sprite? box, bool isEmpty)
    {
        var size = GetSize(box);
        // Only a Chest can be opened, so no sprite, or one with another picture, becomes the white
        // chest. The offset grows with the size: -122.6 for a box of 220, -101.1 for one of 170.
        var chest = OpeningChest.Create(box?.Picture as Chest ?? Chest.White, size, new(0, -28 - size * 0.43f));
        // The glow belongs to a chest that still holds something, so past days turn it off. The
        // chest must have a child of that name.
        chest.FindChild(OpeningChest.Glow)!.IsActive = !isEmpty;
        return [CreateShadow(size), chest];
    }

    private static SceneNode CreateShadow(float size) => new("Shadow", Place.Centre(size * 1.15f, size * 0.3f, 6, -28 - size * 0.42f)) { Show(new SoftGlow(Blue.WithAlpha(0.5f))) };

    private static SceneNode CreateTick(float size, float x) => new(Tick, Place.Centre(size, size, x, -148)) { Show(Icons.Done) };

    /// <summary>
    /// No sprite, or a picture that isn't a chest, compares as null with the wooden one and so gets
    /// the large size.
    /// </summary>
    private static float GetSize(Sprite? box) => box?.Picture as Chest == Chest.Wood ? SmallBox : LargeBox;

    private static Image Show(Picture picture) => new() { Picture = picture, IsHitTarget = false };
}
