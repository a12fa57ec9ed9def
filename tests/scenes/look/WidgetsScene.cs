/*
 * Lays out the widgets on one carpet and tries some of them by script. Build makes the counters
 * and avatars itself and leaves the rest to one method per group. Widgets are created at once,
 * while Do, Until and Check are given their steps as lambdas, in the order coins, progress bar,
 * slider, switch. These steps hold on to the nodes and components they act on.
 */
namespace Rackmoor.Scenes;

/// <summary>All widgets but the buttons, in their states.</summary>
public sealed class WidgetsScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        var counter = Add(Counter.Create(Icons.Coin, "0", () => { }, Place.Centre(170, 44, -640, 380)));
        var coins = counter.GetComponent<Counter>()!;
        coins.Amount = 1250;
        Do("win coins", () => coins.CountTo(12450, 0.5f));
        // The thousands are parted by a no-break space, so a plain one here would not match.
        Until("they are counted", () => coins.Text == "12\u00A0450");
        Add(Counter.Create(Icons.Star, "87", place: Place.Centre(150, 44, -430, 380)));
        Add(Avatar.Create(Icons.Fox, "FOX", Place.Centre(96, 96, -250, 380)));
        Add(Avatar.Create(Icons.Fox, place: Place.Centre(80, 80, -30, 380), ring: AvatarRing.Silver));
        AddProgress();
        AddSwitches();
        AddBubbles();
        AddPanels();
    }

    private void AddProgress()
    {
        float[] values = [0, 0.04f, 0.4f, 1];
        ProgressFill[] colors = [ProgressFill.Gold, ProgressFill.Gold, ProgressFill.Green, ProgressFill.Blue];
        // Values and colours are paired by index, so both arrays must be equally long; the bars
        // stand at y = 280, 240, 200 and 160.
        for (var i = 0; i < values.Length; i++)
        {
            Add(ProgressBar.Create(values[i], colors[i], Place.Centre(270, 24, -590, 280 - i * 40)));
        }

        Add(ProgressBar.Create(0.6f, place: Place.Centre(330, 30, -240, 260), markers: [(0.33f, Icons.Star, 44), (0.66f, Icons.EmptyStar, 44), (1, Chest.Blue, 60)]));
        // At y = 320 it stands one step of 40 above the bars of the loop, which makes it the
        // first.
        var growing = Add(ProgressBar.Create(0, ProgressFill.Green, Place.Centre(270, 24, -590, 320))).GetComponent<ProgressBar>()!;
        Do("fill the first bar", () => growing.GrowTo(1, 0.5f));
        Until("it is full", () => growing.Value == 1);
        var slider = Add(Slider.Create(0.3f, place: Place.Centre(300, 26, -240, 180)));
        Do("press the slider's middle", () => Player.Click(slider));
        // The slider began at 0.3, so a value near 0.5 shows that the click moved it; the
        // tolerance leaves room for a small deviation.
        Check("its value is there", () => Math.Abs(slider.GetComponent<Slider>()!.Value - 0.5f) < 0.01f);
    }

    private void AddSwitches()
    {
        Add(KVSwitch.Create(false, place: Place.Centre(88, 44, -680, 90)));
        var toggle = Add(KVSwitch.Create(false, place: Place.Centre(88, 44, -560, 90)));
        Do("click the second switch", () => Player.Click(toggle));
        Check("it is on", () => toggle.GetComponent<KVSwitch>()!.IsOn);
        // IsOn is checked straight after the click, but the place of the knob is waited for, and
        // against a bound instead of an exact value.
        Until("its knob has come to the right", () => toggle.FindChild("Knob")!.Rect.LocalPosition.X > 21.9f);
        var shop = Add(IconButton.Create(Glyphs.Shop, ButtonColor.Orange, place: Place.Centre(78, 78, -430, 90)));
        // As a child of the button, the badge is placed relative to it.
        shop.Add(Badge.Create("3"));
        var gift = Add(IconButton.Create(Chest.Blue, ButtonColor.Purple, place: Place.Centre(92, 92, -310, 90)));
        gift.Add(Badge.Create("!"));
    }

    private void AddBubbles()
    {
        Add(SpeechBubble.Create("Soft stroke!", Place.Centre(260, 84, -550, -30)));
        Add(SpeechBubble.Create("Well done!", Place.Centre(260, 84, -220, -30), isFromRight: true));
        Add(Tooltip.Create("Win stars to open it", Place.Centre(270, 56, -550, -150)));
        Add(Ribbon.Create("BONUS", Place.Centre(260, 64, -220, -150)));
        Add(new SceneNode("Plate", Place.Centre(270, 92, -550, -270)) { new Image { Picture = new GlassPlate() } });
        CardFace[] faces = [CardFace.Blue, CardFace.White, CardFace.Gold];
        for (var i = 0; i < faces.Length; i++)
        {
            // Cards 110 wide in steps of 125 leave gaps of 15.
            Add(Card.Create(faces[i], Place.Centre(110, 110, -340 + i * 125, -270)));
        }
    }

    private void AddPanels()
    {
        Add(Panel.Create("GAME SETTINGS", () => { }, Place.Centre(560, 380, 430, 170),
            CreateRow("Music", KVSwitch.Create(true, place: Place.At(1, 0.5f, 88, 44, -30)), 40),
            CreateRow("Sound", Slider.Create(0.8f, place: Place.At(1, 0.5f, 240, 26, -40)), -60)));

        // The dimmer fills whatever it lies in.
        Add(new SceneNode("Window", Place.Centre(560, 300, 430, -260))
        {
            Dimmer.Create(),
            Panel.Create("NEWS", null, Place.Centre(480, 220), new SceneNode("Text", Place.Fill(20, 20, 20, 20)) { new Label { Text = "Over a dimmed window", Style = TextStyles.Body } }),
        });
    }

    /// <summary>
    /// The control's own place counts from the card, hence the anchor at its right edge, while the
    /// name takes the left. Rows 80 high at y = 40 and -60 leave a gap of 20.
    /// </summary>
    private static SceneNode CreateRow(string name, SceneNode control, float y) => Card.Create(CardFace.White, Place.Centre(470, 80, 0, y),
        new SceneNode("Name", Place.At(0, 0.5f, 160, 50, 20)) { new Label { Text = name, Style = TextStyles.Body, Align = TextAlign.Left } },
        control);
}
