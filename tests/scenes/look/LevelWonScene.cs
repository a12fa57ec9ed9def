/*
 * Fills a screen with counters, icons and buttons beside a panel for a won level, then closes the
 * panel by its cross. The Add methods lay out the parts around the panel, while CreatePicture and
 * CreatePrize make the small nodes it is composed of. The only action checked is the panel's close
 * callback, which sets a local flag that the last check reads.
 */
namespace Rackmoor.Scenes;

/// <summary>Counters, icons, buttons, and a popup as it follows a won level.</summary>
public sealed class LevelWonScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        AddCounters();
        AddIcons();
        AddButtons();
        var closed = false;
        // The side stars begin 75 from the centre and the middle one ends at 100, so they overlap
        // by 25; the middle one is listed last of the three to lie on top.
        var panel = Add(Panel.Create("LEVEL 12", () => closed = true, Place.Centre(620, 700, 310, -10),
            CreatePicture(Icons.Star, 150, -150, 174),
            CreatePicture(Icons.EmptyStar, 150, 150, 174),
            CreatePicture(Icons.Star, 200, 0, 202),
            new SceneNode("Praise", Place.Centre(500, 80, 0, 59)) { new Label { Text = "Great shot!", Style = TextStyles.Headline } },
            Card.Create(Place.Centre(500, 150, 0, -66),
                CreatePrize(Icons.Coin, 92, "+250", -155),
                CreatePrize(Icons.Chest, 104, "x1", 0),
                CreatePrize(Icons.Crown, 92, "+3", 155)),
            GameButton.Create("RETRY", ButtonColor.Blue, place: Place.Centre(220, 92, -130, -238)),
            GameButton.Create("NEXT", ButtonColor.Green, place: Place.Centre(220, 92, 130, -238))));

        // The cross is taken to be the panel's last child, behind the content passed in; another
        // order of children in Panel would send the click elsewhere.
        Do("click the cross", () => Player.Click(panel.Children[^1]));
        Check("the popup was told to close", () => closed);
    }

    private static SceneNode CreatePicture(Picture picture, float size, float x, float y) =>
        new("Picture", Place.Centre(size, size, x, y)) { new Image { Picture = picture } };

    /// <summary>
    /// The icon sits 14 above the middle to make room for the amount, which takes the bottom 50.
    /// </summary>
    private static SceneNode CreatePrize(Picture icon, float size, string amount, float x) => new("Prize", Place.Centre(140, 150, x))
    {
        CreatePicture(icon, size, 0, 14),
        new SceneNode("Amount", Place.Bottom(50)) { new Label { Text = amount, Style = TextStyles.Amount } },
    };

    private void AddCounters()
    {
        // The coin and heart counters get an empty action, the star counter none, so both kinds
        // can be seen.
        Add(Counter.Create(Icons.Coin, "12 450", () => { }, Place.At(0, 1, 170, 44, 50, -38)));
        Add(Counter.Create(Icons.Heart, "5", () => { }, Place.At(0, 1, 150, 44, 270, -38)));
        Add(Counter.Create(Icons.Star, "87", place: Place.At(0, 1, 140, 44, 470, -38)));
    }

    private void AddIcons()
    {
        Picture[] icons = [Icons.Heart, Icons.Star, Icons.EmptyStar, Icons.Coin, Icons.Chest, Icons.Crown];
        for (var i = 0; i < icons.Length; i++)
        {
            // Three to a row: icon 4 falls in column 1, row 1, at (-490, 40).
            Add(CreatePicture(icons[i], 170, -680 + i % 3 * 190, 240 - i / 3 * 200));
        }
    }

    private void AddButtons()
    {
        (string Text, Color Color)[] words =
            [("PLAY", ButtonColor.Green), ("SHOP", ButtonColor.Orange), ("NEXT", ButtonColor.Blue), ("QUIT", ButtonColor.Red), ("BONUS", ButtonColor.Purple)];
        for (var i = 0; i < words.Length; i++)
        {
            // The same grid of three: BONUS, at index 4, comes to (-460, -226).
            Add(GameButton.Create(words[i].Text, words[i].Color, place: Place.Centre(180, 76, -660 + i % 3 * 200, -130 - i / 3 * 96)));
        }

        (Picture Sign, Color Color)[] signs =
        [
            (Glyphs.Play, ButtonColor.Green), (Glyphs.Shop, ButtonColor.Orange), (Glyphs.Gear, ButtonColor.Blue),
            (Glyphs.Pause, ButtonColor.Red), (Glyphs.Star, ButtonColor.Purple), (Glyphs.ArrowUp, ButtonColor.Teal),
        ];
        for (var i = 0; i < signs.Length; i++)
        {
            // Steps of 92 leave 14 between signs 78 wide; the sixth stands at -255.
            Add(IconButton.Create(signs[i].Sign, signs[i].Color, place: Place.Centre(78, 78, -715 + i * 92, -350)));
        }
    }
}
