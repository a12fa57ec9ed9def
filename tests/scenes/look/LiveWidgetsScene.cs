/*
 * Shows widgets that animate themselves or follow shared variables, and drives each group with a
 * few steps. Build calls one method per group, and each method both lays out its nodes and adds
 * its steps, so the steps run in the order of those calls. The groups share nothing but the price
 * style. The lamp and the boosters work through variables: a step changes the variable, and the
 * components that hold it bring their labels, colours and nodes up to date.
 */
using Korvelin.Core;

namespace Rackmoor.Scenes;

/// <summary>Small things that move by themselves or follow shared values: ribbons, prices, cue cards, lamps.</summary>
public sealed class LiveWidgetsScene : TestScene
{
    private static readonly TextStyle Price = TextStyles.Counter with { Size = 44 };

    protected override void Build()
    {
        AddShakingFloor();
        AddRibbons();
        AddFramesWithPrices();
        AddCueCards();
        AddLamp();
        AddBoosters();
        Add(new SceneNode("Waiting", Place.Centre(330, 60, 560, 350))
        {
            new Label { Text = "Looking for players", Style = TextStyles.Counter with { Size = 32 }, Align = TextAlign.Left },
            new TextWithEllipsisAnimation(),
        });
    }

    private void AddShakingFloor()
    {
        var camera = new Camera();
        var shake = new CameraShake { shakeAmplitude = 0.3f };
        // Camera and floor are entered directly instead of being handed to Add, as the camera
        // looks at them in the world and not among the widgets.
        new SceneNode("Camera") { camera, shake }.Enter();
        new SceneNode("Floor") { new SpriteRenderer { Picture = DiamondCarpet.Blue, Size = new(26, 15) } }.Enter();
        Do("shake the floor", shake.Shake);
        Check("it is closer", () => camera.OrthographicSize < 5);
        // 5 is the size at rest. The comparison is exact, so the shake has to put the very same
        // value back and not one close to it.
        Until("it is still again", () => camera.OrthographicSize == 5);
    }

    private void AddRibbons()
    {
        var hasEntered = false;
        var moving = Add(Ribbon.CreateMoving("GREAT SHOT", "Three balls", Place.Centre(430, 100, -460, 340)));
        var ribbon = moving.GetComponent<Ribbon>()!;
        // The flag is never set back, so it tells of the first entrance only; the second one below
        // is not waited for.
        ribbon.SetOnCompleteCallback(() => hasEntered = true);
        Until("the ribbon has come in", () => hasEntered);
        Do("let it leave", ribbon.PlayLeaveAnimation);
        Until("it is gone", () => moving.GetComponent<CanvasGroup>()!.Alpha == 0);
        Do("bring it again", () =>
        {
            // The words are changed while the ribbon is out of sight, before "Enter" brings it
            // back.
            ribbon.SetTitleAndSubtitle("WELL DONE", "Two cushions");
            moving.GetComponent<Animator>()!.Play("Enter");
        });

        var tintable = Add(TintableRibbon.Create(ButtonColor.Green, ButtonColor.Orange, Place.Centre(300, 76, 80, 350)));
        tintable.Add(new SceneNode("Title", Place.Fill()) { new Label { Text = "SILVER LEAGUE", Style = TextStyles.OnRibbon(ButtonColor.Blue, 36) } });
        // Both colours change from those given at creation, which shows that the ribbon can be
        // dyed while it is on screen.
        Do("dye the other one", () =>
        {
            tintable.GetComponent<TintableRibbon>()!.ChangeForegroundColor(ButtonColor.Blue);
            tintable.GetComponent<TintableRibbon>()!.ChangeBackgroundColor(ButtonColor.Purple);
        });
    }

    private void AddFramesWithPrices()
    {
        ColorFrameSkin[] skins =
        [
            new() { backgroundColor = Color.Hex("#3D8BF2"), gradientColor = Color.Hex("#1B4FC4"), bevelColor = Color.Hex("#BFE4FF"), frameColor = Color.Hex("#12358F") },
            new() { backgroundColor = Color.Hex("#A66BF5"), gradientColor = Color.Hex("#6A2BC9"), bevelColor = Color.Hex("#EBD6FF"), frameColor = Color.Hex("#FFC93C") },
        ];
        // One pair for each skin, the old price first and the new one second; a skin without a
        // pair would end the loop with an index error.
        string[][] prices = [["1 200", "800"], ["85", "49"]];
        for (var i = 0; i < skins.Length; i++)
        {
            var frame = Add(ColorFrame.Create(skins[i], Place.Centre(250, 150, -600 + i * 290, 90)));
            var old = new Label { Text = prices[i][0], Style = Price with { Size = 36, Color = Color.Hex("#DCE6FF") } };
            frame.Add(new SceneNode("Old price", Place.Centre(200, 50, 0, 34)) { old });
            frame.Add(new SceneNode("Price", Place.Centre(200, 60, 0, -28)) { new Label { Text = prices[i][1] + " <sprite name=\"coin\">", Style = Price } });
            // Comes after the node of the old price, so that the line lies over the text.
            frame.Add(Strikethrough.Create(old, old));
        }
    }

    private void AddCueCards()
    {
        // The cards stand at 90, 330 and 570. The first never gets a cue and keeps its empty look
        // beside the other two.
        var cards = Enumerable.Range(0, 3).Select(i => Add(DynamicCueCard.Create(Place.Centre(210, 210, 90 + i * 240, 110))).GetComponentInChildren<DynamicCueCard>()!).ToArray();
        Do("show two cues", () =>
        {
            cards[1].SetCue(CueData.TwentySixRubyCue);
            cards[2].SetCue(CueData.TwentyOneJadeCue);
        });
        // One part of each card stands for the whole: the tip of the second and the bottom of the
        // third must have turned white.
        Until("they have their colours", () => cards[1].cueTip.Color == Color.White && cards[2].cueBottom.Color == Color.White);
    }

    private void AddLamp()
    {
        // One variable joins the parts: the setter writes it, and the colour and the star follow
        // it without knowing the setter.
        var isLit = DataAsset.Load(new BoolVariable());
        var setter = new ExposeBoolVariable { variable = isLit };
        var bulb = new Image { Picture = new CounterPill() };
        // The star is a node outside the lamp, so switching it off leaves the lamp and its
        // components running.
        var star = new SceneNode("Star", Place.Centre(110, 110, -380, -170)) { new Image { Picture = Icons.Star } };
        Add(new SceneNode("Lamp", Place.Centre(190, 64, -600, -170))
        {
            bulb,
            setter,
            new ChangeImageColorOnBool { image = bulb, boolTracker = isLit, activeColor = Color.White, inactiveColor = Color.Hex("#8090B0") },
            new ActivateWithBoolVariable { variable = isLit, sceneNodesToActivate = [star] },
            new SceneNode("Word", Place.Fill()) { new Label { Text = "Bonus", Style = TextStyles.Counter } },
        });
        Add(star);
        // The variable starts as false, so the star must already be switched off before anybody
        // touches the setter.
        Check("there is no star yet", () => !star.IsActive);
        Do("switch the bonus on", setter.Activate);
        Check("there it is", () => star.IsActive && bulb.Color == Color.White);
    }

    private void AddBoosters()
    {
        // The wallet is filled before the variable for the undos is loaded; the checks below count
        // on three of them.
        TestWallet.Fill();
        var undos = DataAsset.Load(new WalletProductVariable(ProductIds.Undo));
        var price = DataAsset.Load(new LongVariable { initialValue = 1500 });
        var (owned, cost) = (new Label { Style = TextStyles.Counter }, new Label { Style = TextStyles.Counter });
        // Handed to the logger as the node to show at zero, so it stays hidden while there are
        // undos left.
        var plus = new SceneNode("Plus", Place.Fill(34, 12, 34, 12)) { new Image { Picture = Glyphs.Plus } };
        Add(new SceneNode("Undo", Place.Centre(110, 110, 60, -150)) { new Image { Picture = Icons.Undo } });
        Add(new SceneNode("Owned", Place.Centre(120, 50, 60, -240))
        {
            new Image { Picture = new CounterPill() },
            new UIInventoryCounterVariableLogger { label = owned, variable = undos, objectToEnableOnZeroInventory = plus },
            new SceneNode("Number", Place.Fill()) { owned },
            plus,
        });
        // This label depends on two variables: the stock of undos decides between the free text
        // and the price, and the price is read from the other.
        Add(new SceneNode("Cost", Place.Centre(170, 50, 260, -240))
        {
            new Image { Picture = new CounterPill() },
            new UIConsumableVariableLogger { label = cost, variable = price, inventory = undos, freeString = "Free", kiloFormat = true, suffix = " <sprite name=\"coin\">" },
            new SceneNode("Number", Place.Fill()) { cost },
        });
        Check("an undo is free while the player has some", () => (owned.Text, cost.Text) == ("3", "Free"));
        // Takes the stock from 3 to 0 through the variable itself, so that both labels hear of it.
        Do("use them all", () => undos.Debit(3));
        // At zero the number is empty and the plus takes its place. 1500 is shortened to 1.5K, and
        // only the start is compared because the coin sign follows.
        Check("now it has a price", () => (owned.Text, plus.IsActive) == ("", true) && cost.Text.StartsWith("1.5K", StringComparison.Ordinal));
    }
}
