using Korvelin.Core;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Shell;

public sealed class PopupTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<Popup> created = [];

    public PopupTests() => game.Open(new EventSystemBootstrap(), new StateMachine(), new PopupCacheService());

    private static int Copies => Application.Scenes.FindAll<Popup>().Count();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APopupOpensAndClosesAgainAndAgain(bool isCached)
    {
        var template = Template("popup", isCached);
        for (var round = 0; round < 3; round++)
        {
            var closed = 0;
            Popup.Open(template, popup => popup.OnPopupClosedEvent += _ => closed++);
            Assert.True(Popup.IsOpen(template));
            Assert.False(IsOperable(template));
            game.Pass(Popup.FadeDuration + 0.05);
            Assert.True(IsOperable(template));
            Assert.Equal(1, Popup.GetInstance(template)!.GetComponent<CanvasGroup>()!.Alpha);

            Press(KeyCode.Escape);
            Assert.False(Popup.IsOpen(template));
            Assert.True(template.StateIdentifier.IsOpen());
            Assert.False(IsOperable(template));
            game.Pass(Popup.FadeDuration + 0.05);
            Assert.False(template.StateIdentifier.IsOpen());
            Assert.Equal((0, 1), (Copies, closed));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheEndOfAnOldFadeDoesNotClosePopupsOpenedSince(bool isCached)
    {
        var template = Template("popup", isCached);
        Popup.Open(template);
        game.Pass(0.3);
        template.StateIdentifier.Exit(ignoreCustomExitCallback: true);
        game.Pass(0.05);
        Popup.Open(template);
        game.Pass(0.5);

        Assert.True(Popup.IsOpen(template));
        Assert.True(IsOperable(template));
        Assert.Equal(1, Copies);
    }

    [Fact]
    public void APopupOpenedWhileItFadesOutStays()
    {
        var template = Template("popup");
        Popup.Open(template, created.Add);
        game.Pass(0.3);
        Popup.Close(template);
        game.Step();
        Popup.Open(template, created.Add);
        game.Pass(0.5);
        Assert.True(Popup.IsOpen(template));
        Assert.Same(created[0], created[1]);

        // Also when whoever hears of its end opens it again.
        created[0].OnPopupClosedEvent += _ => Popup.Open(template);
        Popup.Close(template);
        game.Pass(0.5);
        Assert.True(Popup.IsOpen(template));
        Assert.True(IsOperable(template));
    }

    [Fact]
    public void APopupMayFadeOutAfterItsStateHasClosed()
    {
        var template = new PopupBlueprint<Trailing>(new() { name = "trailing" }, () => PopupScreen.Create(new Trailing()));
        Popup.Open(template, created.Add);
        game.Pass(0.3);
        template.StateIdentifier.Exit();
        game.Step();
        Assert.Equal((false, 1), (template.StateIdentifier.IsOpen(), Copies));
        game.Pass(0.3);
        Assert.Equal(0, Copies);
    }

    [Fact]
    public void WhoeverWaitsForACloseHearsOfItWhenTheFadeHadBegunAlready()
    {
        var template = Template("popup");
        Popup.Open(template);
        game.Pass(0.3);
        Press(KeyCode.Escape);
        var routine = ResumableSurrogate.StartResumable(Popup.CloseEnumerator(template))!;
        Assert.True(routine.IsRunning);
        game.Pass(0.3);
        Assert.True(routine.IsCompleted);
    }

    [Fact]
    public void APopupThatWaitsOpensOnceForAllWhoAskedForIt()
    {
        var lesson = new StateIdentifier { name = "lesson" };
        lesson.Enter();
        var template = Template("popup", requirements: new() { parentStates = [lesson], parentStatesCheck = ParentStatesRequirements.NoneOfTheStatesAreOpen });
        Popup.Open(template, created.Add);
        Popup.Open(template, created.Add);
        game.Step();
        Assert.Empty(created);

        lesson.Exit();
        game.Step();
        Assert.Equal(2, created.Count);
        Assert.Same(created[0], created[1]);
        Assert.Equal(1, Copies);
    }

    [Fact]
    public void APopupTakenOffTheQueueNeverComes()
    {
        var lesson = new StateIdentifier { name = "lesson" };
        lesson.Enter();
        var template = Template("popup", requirements: new() { parentStates = [lesson], parentStatesCheck = ParentStatesRequirements.NoneOfTheStatesAreOpen });
        var opening = ResumableSurrogate.StartResumable(Popup.OpenEnumerator(template, created.Add))!;
        template.StateIdentifier.Exit();
        game.Step();
        Assert.True(opening.IsCompleted);

        lesson.Exit();
        game.Step();
        Assert.False(template.StateIdentifier.IsOpen());
        Popup.Open(template, created.Add);
        Assert.Single(created);
    }

    [Fact]
    public void PopupsLieInTheOrderOfTheirOpeningAndHigherDuringAMatch()
    {
        var (first, second) = (Template("first"), Template("second", isCached: true));
        first.Open();
        second.Open();
        Assert.Equal((0, 1), (OrderOf(first), OrderOf(second)));
        StateIdentifier.GameplayState.Enter();
        game.Pass(0.3);
        Assert.Equal(0, Copies);

        second.Open();
        first.Open();
        Assert.Equal((32, 31), (OrderOf(first), OrderOf(second)));
    }

    [Fact]
    public void TheClickThatClosesAPopupReachesNothingBelow()
    {
        var shots = 0;
        var table = new Button();
        table.Clicked += () => shots++;
        new SceneNode("Table", Place.Fill()) { new Canvas(), new NonDrawingGraphic(), table }.Enter();
        var template = Template("popup");
        template.Open();
        game.Pass(0.3);

        var cross = Popup.GetInstance(template)!.content!.Node.FindChild("Cross")!;
        Player.Click(cross);
        game.Step();
        Assert.False(Popup.IsOpen(template));
        Player.Click(cross);
        Player.Press(Player.CentreOf(cross));
        game.Pass(0.3);
        Player.Release(Application.Screen.Size / 2);
        game.Step();
        Assert.Equal((0, 0), (Copies, shots));

        Player.Click(Application.Screen.Size / 2);
        game.Step();
        Assert.Equal(1, shots);
    }

    [Fact]
    public void AButtonSwitchedOffOnPurposeStaysOff()
    {
        var template = Template("popup");
        Popup.Open(template, popup => popup.content!.Node.FindChild("Cross")!.GetComponent<Button>()!.Interactable = false);
        game.Pass(0.3);
        Assert.False(IsOperable(template));
    }

    [Fact]
    public void InputIsBlockedFromTheLastRequestOn()
    {
        var template = Template("popup");
        template.Open();
        game.Pass(0.3);
        var popup = Popup.GetInstance(template)!;
        popup.DisableInputForSeconds(1);
        game.Pass(0.7);
        popup.DisableInputForSeconds(1);
        game.Pass(0.7);
        Assert.False(IsOperable(template));
        game.Pass(0.4);
        Assert.True(IsOperable(template));
    }

    [Fact]
    public void APopupMadeAheadLivesAsLongAsItsScreenIsOpen()
    {
        var template = Template("popup", isCached: true);
        PopupCacheService.Instance.prewarmSettings.Add(new(StateIdentifier.GameplayState, template));
        StateIdentifier.GameplayState.Enter();
        var made = Assert.Single(Application.Scenes.FindAll<Popup>(includeInactive: true));
        Assert.False(made.Node.IsActive);

        Popup.Open(template, created.Add);
        Assert.Same(made, created[0]);
        StateIdentifier.MainMenuState.Enter();
        game.Pass(0.3);
        Assert.Empty(Application.Scenes.FindAll<Popup>(includeInactive: true));
    }

    [Fact]
    public void APopupKeptFromAnotherSceneIsMadeAnew()
    {
        Application.Scenes.Register(new("Next", () => []));
        var template = Template("popup", isCached: true);
        template.Open();
        game.Pass(0.3);
        Application.Scenes.Load("Next");
        game.Step(2);
        Assert.False(template.StateIdentifier.IsOpen());

        template.Open();
        game.Pass(0.3);
        Assert.True(IsOperable(template));
    }

    private static PopupBlueprint<Popup> Template(string name, bool isCached = false, StateRequirementData? requirements = null) =>
        new(new() { name = name, exitOnEscape = true, requirements = requirements }, () => PopupScreen.Create(
            new Popup(),
            new SceneNode("Cross", Place.Centre(100, 100)) { new NonDrawingGraphic(), new Button(), new CloseParentPopupOnClickButton() }))
        {
            UseCacheSystem = isCached,
        };

    private static bool IsOperable(PopupBlueprint<Popup> template) =>
        Popup.GetInstance(template)!.content!.Node.FindChild("Cross")!.GetComponent<Button>()!.IsOperable;

    private static int OrderOf(PopupBlueprint<Popup> template) => Popup.GetInstance(template)!.GetComponent<Canvas>()!.SortingOrder;

    private void Press(KeyCode key)
    {
        Player.Tap(key);
        game.Step();
    }

    private sealed class Trailing : Popup
    {
        public override bool UseCustomExit => false;
    }
}
