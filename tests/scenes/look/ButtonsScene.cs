/*
 * Lays out a sheet of buttons to look at and tries one of them with the pointer. Build fills one
 * row per colour, a grid of signs and a row of boosters, all of them coloured from the Colors
 * table. Only the button above the rows has a click action, and the steps at the end press it,
 * look at its picture and release it.
 */
namespace Rackmoor.Scenes;

/// <summary>Buttons in all colours and states, and every sign.</summary>
public sealed class ButtonsScene : TestScene
{
    private static readonly (string Name, Color Color)[] Colors =
    [
        ("GREEN", ButtonColor.Green), ("ORANGE", ButtonColor.Orange), ("BLUE", ButtonColor.Blue), ("RED", ButtonColor.Red),
        ("PURPLE", ButtonColor.Purple), ("TEAL", ButtonColor.Teal), ("GREY", ButtonColor.Grey),
    ];

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        var clicks = 0;
        var live = Add(GameButton.Create("CLICK", ButtonColor.Green, () => clicks++, Place.Centre(180, 76, -650, 380)));
        for (var i = 0; i < Colors.Length; i++)
        {
            var (name, color) = Colors[i];
            // Rows are 84 apart for buttons 72 high, from 290 down to -214 for the seventh colour.
            var y = 290 - i * 84;
            Add(GameButton.Create(name, color, place: Place.Centre(180, 72, -650, y)));
            // Highlight and press come from the pointer, so these two are mere pictures of a
            // state; the last in the row is a real button, switched off.
            AddFrozen(name, color, ControlState.Highlighted, -450, y);
            AddFrozen(name, color, ControlState.Pressed, -250, y);
            var off = Add(GameButton.Create(name, color, place: Place.Centre(180, 72, -50, y)));
            off.GetComponent<Button>()!.Interactable = false;
        }

        // Reflection picks up each public field of Glyphs, so a new sign appears here by itself. A
        // field that is not a Glyph would fail the cast.
        var signs = typeof(Glyphs).GetFields().Select(field => (Glyph)field.GetValue(null)!).ToArray();
        for (var i = 0; i < signs.Length; i++)
        {
            // Seven to a row: sign 8 gets column 1, row 1 and the second colour, at (258, 242).
            Add(IconButton.Create(signs[i], Colors[i % 7].Color, place: Place.Centre(78, 78, 160 + i % 7 * 98, 340 - i / 7 * 98)));
        }

        Picture[] boosters = [Icons.AimBoost, Icons.Undo, Icons.MoveBall, Icons.ExtraShots, Icons.Rack];
        for (var i = 0; i < boosters.Length; i++)
        {
            Add(IconButton.Create(boosters[i], Colors[(i + 4) % 7].Color, place: Place.Centre(110, 110, 175 + i * 135, -300)));
        }

        // Press and release are separate steps, so that the check between them can see the pressed
        // face.
        Do("press the first button", () => Player.Press(Player.CentreOf(live)));
        Check("it looks pressed", () => live.GetComponent<Image>()!.Picture is ButtonFace { State: ControlState.Pressed });
        Do("let it go", () => Player.Release(Player.CentreOf(live)));
        Check("it was clicked once", () => clicks == 1);
    }

    /// <summary>A button that shows one state for ever, to look at.</summary>
    private void AddFrozen(string name, Color color, ControlState state, float x, float y) => Add(new SceneNode(name, Place.Centre(180, 72, x, y))
    {
        new Image { Picture = new ButtonFace(color, state) },
        new SceneNode("Text", Place.Fill(bottom: state == ControlState.Pressed ? 0 : 7)) { new Label { Text = name, Style = TextStyles.OnButton(color, 34) } },
    });
}
