namespace Rackmoor.Scenes;

/// <summary>All widgets but the buttons, in their states.</summary>
public sealed class WidgetsScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Navy } });
        AddCounters();
        AddSwitches();
        AddBubbles();
        AddPanels();
    }

    private void AddCounters()
    {
        var coins = Add(Counter.Create(Icons.Coin, "0", Place.Centre(170, 44, -610, 330))).GetComponent<Counter>()!;
        coins.Amount = 1250;
        Do("win coins", () => coins.CountTo(12450, 0.5f));
        Until("they are counted", () => coins.Text == "12 450");
        Add(Counter.Create(Icons.Star, "87", Place.Centre(150, 44, -370, 330)));
    }

    private void AddSwitches()
    {
        Add(KVSwitch.Create(false, place: Place.Centre(88, 44, -640, 200)));
        var toggle = Add(KVSwitch.Create(false, place: Place.Centre(88, 44, -520, 200)));
        Do("click the second switch", () => Player.Click(toggle));
        Check("it is on", () => toggle.GetComponent<KVSwitch>()!.IsOn);
        Until("its knob has come to the right", () => toggle.FindChild("Knob")!.Rect.LocalPosition.X > 21.9f);
    }

    private void AddBubbles()
    {
        Add(SpeechBubble.Create("Soft stroke!", Place.Centre(260, 84, -550, 60)));
        Add(SpeechBubble.Create("Well done!", Place.Centre(260, 84, -220, 60), isFromRight: true));
        Add(new SceneNode("Plate", Place.Centre(270, 92, -550, -110)) { new Image { Picture = new GlassPlate() } });
        CardFace[] faces = [CardFace.Blue, CardFace.White, CardFace.Gold];
        for (var i = 0; i < faces.Length; i++)
        {
            Add(Card.Create(faces[i], Place.Centre(110, 110, -340 + i * 125, -110)));
        }
    }

    private void AddPanels()
    {
        var closed = false;
        var panel = Add(Panel.Create("GAME SETTINGS", () => closed = true, Place.Centre(560, 380, 430, 170),
            Card.Create(CardFace.White, Place.Centre(470, 80),
                new SceneNode("Name", Place.At(0, 0.5f, 160, 50, 20)) { new Label { Text = "Music", Style = TextStyles.Body, Align = TextAlign.Left } },
                KVSwitch.Create(true, place: Place.At(1, 0.5f, 88, 44, -30)))));
        Do("click the cross", () => Player.Click(panel.Children[^1]));
        Check("the panel was told to close", () => closed);

        // The dimmer fills whatever it lies in.
        Add(new SceneNode("Window", Place.Centre(560, 300, 430, -260)) { Dimmer.Create(), Panel.Create("DIMMED", null, Place.Centre(360, 200)) });
    }
}
