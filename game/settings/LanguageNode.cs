/*
 * Builds one entry of the language list as a toggle in a shared group. LanguagePopup makes one for
 * each code and, on confirming, reads LanguageCode from the selected toggle's node, so this
 * component has to sit on the same node as the Toggle.
 */
namespace Rackmoor;

/// <summary>A language in the list of the <see cref="LanguagePopup"/>, with a tick when it is chosen.</summary>
public sealed class LanguageNode(string languageCode) : SceneComponent
{
    public string LanguageCode => languageCode;

    public static SceneNode Create(string code, string name, bool selected, ToggleGroup group)
    {
        // Kept in a variable because the same node serves twice: as a child of the entry and as
        // the KVToggle's objectOn.
        var highlight = new SceneNode("Selected", Place.Fill())
        {
            new Image { Picture = CardFace.Gold },
            new SceneNode("Tick", Place.At(1, 0.5f, 46, 46, -18)) { new Image { Picture = new BadgeDot(ButtonColor.Green) }, new SceneNode("Sign", Place.Centre(30, 30)) { new Image { Picture = Glyphs.Tick } } },
        };
        return new(name, Place.Centre(100, 76))
        {
            new Image { Picture = CardFace.White },
            new Toggle { IsOn = selected, Group = group },
            new KVToggle { objectOn = highlight },
            new ClickSound(),
            new LanguageNode(code),
            highlight,
            new SceneNode("Name", Place.Fill(26, 0, 80)) { new Label { Text = name, Style = TextStyles.Body, Align = TextAlign.Left, MinSize = 18 } },
        };
    }
}
