namespace Rackmoor.Scenes;

/// <summary>A name of at most ten letters and digits.</summary>
public sealed class TextFieldScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        var name = "";
        var text = new Label { Style = TextStyles.Body, Align = TextAlign.Left };
        var hint = new Label { Text = "Your name", Style = TextStyles.Body with { Color = Color.Hex("#8FA6CF") }, Align = TextAlign.Left };
        var field = new TextField { Label = text, Placeholder = hint, CharacterLimit = 10, Validator = (_, _, letter) => char.IsLetterOrDigit(letter) ? letter : '\0' };
        field.EditEnded += written => name = written;
        Add(Panel.Create("PROFILE", null, Place.Centre(560, 300), new SceneNode("Field", Place.Centre(380, 76))
        {
            new Image { Picture = CardFace.White }, new RectMask(), field,
            new SceneNode("Hint", Place.Fill(24, 0, 24)) { hint },
            new SceneNode("Text", Place.Fill(24, 0, 24)) { text },
        }));

        Do("click the field", () => Player.Click(field.Node));
        Do("type a name", () => Player.Type("Red Fox 12345"));
        Check("it holds what is allowed", () => field.Text == "RedFox1234");
        Do("delete a digit", () => Player.Tap(KeyCode.Backspace));
        Do("press Enter", () => Player.Tap(KeyCode.Return));
        Check("the name is taken", () => name == "RedFox123" && !field.IsEditing);
        Do("select all by a double click", () =>
        {
            Player.Click(field.Node);
            Player.Click(field.Node);
        });
    }
}
