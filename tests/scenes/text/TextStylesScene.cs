namespace Rackmoor.Scenes;

/// <summary>What a text can look like, and tags with pictures between the letters.</summary>
public sealed class TextStylesScene : TestScene
{
    private static readonly TextStyle Plain = new() { Font = "heading", Size = 46 };

    protected override void Build()
    {
        Application.Fonts.AddPicture("coin", new ImageFile("icons/coin.webp"));
        Application.Fonts.AddPicture("heart", new ImageFile("icons/heart.webp"));
        Add(new SceneNode("Ground", Place.Fill()) { new Image { Picture = new PlainGround(Color.Hex("#3F8FE0")) } });

        Show("Plain letters", Plain, -400, 360);
        Show("PLAY", Plain with { Outline = Color.Hex("#17602A") }, -400, 280);
        Show("Great shot!", Plain with { Color = Color.Hex("#2F7FEA"), Outline = Color.White, OutlineWidth = 0.2f }, -400, 200);
        Show("LEVEL 12", Plain with { LowerColor = Color.Hex("#FFC08A"), Outline = Color.Hex("#8E0C30"), OutlineWidth = 0.15f }, -400, 120);
        Show("Soft shadow", Plain with { Shadow = Color.Hex("#0A1233").WithAlpha(0.7f) }, -400, 40);
        Show("Shadow and outline", Plain with { Outline = Color.Hex("#5A2A9A"), Shadow = Color.Hex("#0A1233").WithAlpha(0.7f), ShadowOffset = 0.14f }, -400, -40);
        Show("W I D E R", Plain with { Spacing = 0.1f }, -400, -120);
        Show("Small letters are sharp too", new() { Size = 18 }, -400, -180);
        Show("Tiny ones as well: 0123456789", new() { Size = 13 }, -400, -215);

        Show("Buy for 250 <sprite name=\"coin\">", Plain, 400, 360);
        Show("<sprite index=\"onecoin\"> a coin", Plain with { Outline = Color.Hex("#7A1030") }, 400, 280);
        Show("<color=yellow>Yellow</color>, <color=#A9A9A9>grey</color>, white", Plain, 400, 200);
        Show("<b>bold</b> and <size=60%>small</size> and <size=150%>large</size>", new() { Size = 36 }, 400, 120);
        Show("2 < 3, <i>unknown</i> tags stay", new() { Size = 36 }, 400, 40);
        var typed = Show("<b>as typed</b>", new() { Size = 36 }, 400, -40);
        typed.HasMarkup = false;

        Check("what players typed is shown as it stands", () => typed.CharacterCount == "<b>as typed</b>".Length);
    }

    private Label Show(string text, TextStyle style, float x, float y)
    {
        var label = new Label { Text = text, Style = style };
        Add(new SceneNode(text, Place.Centre(780, 70, x, y)) { label });
        return label;
    }
}
