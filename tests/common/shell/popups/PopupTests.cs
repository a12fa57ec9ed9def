/*
 * Opens and closes popups through their states in a headless game. Make builds a StateIdentifier
 * whose blueprint creates a Popup with a single button, "Cross", and the tests enter or exit that
 * state, or use Popup.Open, and let time pass for the fades. Two questions sound alike but differ:
 * Popup.IsOpen(popup) turns false as soon as closing begins, while popup.IsOpen() asks the state,
 * which for an ordinary popup stays open until the fade has ended. IsOperable, OrderOf and
 * GetLightBehind read the outcome from the scene.
 */
using Korvelin.Core;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Common.Shell;

public sealed class PopupTests : IDisposable
{
    private readonly HeadlessGame game = new();
    /// <summary>
    /// Filled by passing created.Add as the callback of an opening, so its count tells how many
    /// requests were answered, and its entries whether they got the same copy.
    /// </summary>
    private readonly List<Popup> created = [];

    public PopupTests() => game.Open(new EventSystemBootstrap(), new StateMachine(), new PopupCacheService());

    /// <summary>
    /// Counts active popups only, so a cached one that has closed and is kept inactive doesn't
    /// count.
    /// </summary>
    private static int Copies => Application.Scenes.FindAll<Popup>().Count();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void APopupOpensAndClosesAgainAndAgain(bool isCached)
    {
        var popup = Make("popup", isCached);
        // Repeated because a cached popup can come back: anything left over from one closing would
        // show at the next opening.
        for (var round = 0; round < 3; round++)
        {
            var closed = 0;
            Popup.Open<Popup>(popup, opened => opened.OnPopupClosedEvent += _ => closed++);
            Assert.True(Popup.IsOpen(popup));
            // The popup counts as open at once, but its button answers only when the fade in is
            // over.
            Assert.False(IsOperable(popup));
            game.Pass(Popup.FadeDuration + 0.05);
            Assert.True(IsOperable(popup));
            Assert.Equal(1, Popup.GetInstance<Popup>(popup)!.GetComponent<CanvasGroup>()!.Alpha);

            Press(KeyCode.Escape);
            Assert.False(Popup.IsOpen(popup));
            Assert.True(popup.IsOpen());
            Assert.False(IsOperable(popup));
            game.Pass(Popup.FadeDuration + 0.05);
            Assert.False(popup.IsOpen());
            Assert.Equal((0, 1), (Copies, closed));
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void TheEndOfAnOldFadeDoesNotClosePopupsOpenedSince(bool isCached)
    {
        var popup = Make("popup", isCached);
        popup.Enter();
        game.Pass(0.3);
        popup.Exit(ignoreCustomExitCallback: true);
        game.Pass(0.05);
        popup.Enter();
        // Long enough for the interrupted fade to have run out, so a close still pending from it
        // would show in the checks below.
        game.Pass(0.5);

        Assert.True(Popup.IsOpen(popup));
        Assert.True(IsOperable(popup));
        Assert.Equal(1, Copies);
    }

    [Fact]
    public void APopupOpenedWhileItFadesOutStays()
    {
        var popup = Make("popup");
        Popup.Open<Popup>(popup, created.Add);
        game.Pass(0.3);
        popup.Exit();
        game.Step();
        Popup.Open<Popup>(popup, created.Add);
        game.Pass(0.5);
        Assert.True(Popup.IsOpen(popup));
        // The copy that was fading out is turned round and handed to the second request, not
        // replaced by a new one.
        Assert.Same(created[0], created[1]);

        // Also when whoever hears of its end opens it again.
        created[0].OnPopupClosedEvent += _ => popup.Enter();
        // The handler enters the state again while the popup is closing, and that must win over
        // the end of the close.
        popup.Exit();
        game.Pass(0.5);
        Assert.True(Popup.IsOpen(popup));
        Assert.True(IsOperable(popup));
    }

    [Fact]
    public void APopupMayFadeOutAfterItsStateHasClosed()
    {
        // Trailing answers false to UseCustomExit, so its state closes without waiting for the
        // fade.
        var popup = new StateIdentifier { name = "trailing", PopupBlueprint = new(() => PopupScreen.Create(new Trailing())) };
        Popup.Open<Popup>(popup, created.Add);
        game.Pass(0.3);
        popup.Exit();
        game.Step();
        // The state is closed after one frame, yet the copy is still there to fade out.
        Assert.Equal((false, 1), (popup.IsOpen(), Copies));
        game.Pass(0.3);
        Assert.Equal(0, Copies);
    }

    [Fact]
    public void WhoeverWaitsForACloseHearsOfItWhenTheFadeHadBegunAlready()
    {
        var popup = Make("popup");
        popup.Enter();
        game.Pass(0.3);
        Press(KeyCode.Escape);
        var routine = ResumableSurrogate.StartResumable(Popup.CloseEnumerator(popup))!;
        // The fade begun by Escape is still under way, so the routine has to wait for the rest of
        // it instead of ending at once.
        Assert.True(routine.IsRunning);
        game.Pass(0.3);
        Assert.True(routine.IsCompleted);
    }

    [Fact]
    public void APopupThatWaitsOpensOnceForAllWhoAskedForIt()
    {
        var lesson = new StateIdentifier { name = "lesson" };
        lesson.Enter();
        // The requirement forbids opening while the lesson is open, so both requests below have to
        // wait.
        var popup = Make("popup", requirements: new() { parentStates = [lesson], parentStatesCheck = ParentStatesRequirements.NoneOfTheStatesAreOpen });
        Popup.Open<Popup>(popup, created.Add);
        Popup.Open<Popup>(popup, created.Add);
        game.Step();
        Assert.Empty(created);

        lesson.Exit();
        game.Step();
        // One copy serves both requests, and each gets its own callback.
        Assert.Equal(2, created.Count);
        Assert.Same(created[0], created[1]);
        Assert.Equal(1, Copies);
    }

    [Fact]
    public void APopupTakenOffTheQueueNeverComes()
    {
        var lesson = new StateIdentifier { name = "lesson" };
        lesson.Enter();
        var popup = Make("popup", requirements: new() { parentStates = [lesson], parentStatesCheck = ParentStatesRequirements.NoneOfTheStatesAreOpen });
        var opening = ResumableSurrogate.StartResumable(Popup.OpenEnumerator<Popup>(popup, created.Add))!;
        // Leaving a state that never opened withdraws the request, and the routine waiting for it
        // ends too.
        popup.Exit();
        game.Step();
        Assert.True(opening.IsCompleted);

        lesson.Exit();
        game.Step();
        Assert.False(popup.IsOpen());
        Popup.Open<Popup>(popup, created.Add);
        // The one entry comes from the new request. The withdrawn callback was not called, even
        // though its obstacle has gone.
        Assert.Single(created);
    }

    /// <summary>It breaks while it is composed, while it shows, or in the hands of who asked for it.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    public void APopupThatFailsLeavesTheWayFree(int moment)
    {
        var below = Make("below");
        below.Enter();
        game.Pass(0.3);
        // With 0 the blueprint throws before there is a popup, with 1 ShowPopup throws, and with 2
        // both succeed and only the callback passed to Open fails.
        var popup = new StateIdentifier { name = "broken", PopupBlueprint = new(() => moment == 0 ? throw new InvalidOperationException("It breaks") : PopupScreen.Create(new Breaking(moment == 1))) };
        Popup.Open<Popup>(popup, _ => throw new InvalidOperationException("It breaks"));
        game.Step(2);
        // The one copy left is the popup below, and its button works again.
        Assert.Equal((false, true, 1), (popup.IsOpen(), IsOperable(below), Copies));
        game.ExpectError("broken");
        // Escape has to reach the popup below, which it wouldn't if the broken one still counted
        // as the topmost.
        Press(KeyCode.Escape);
        Assert.False(Popup.IsOpen(below));
    }

    [Fact]
    public void PopupsLieInTheOrderOfTheirOpeningAndHigherDuringAMatch()
    {
        var (first, second) = (Make("first"), Make("second", isCached: true));
        first.Enter();
        second.Enter();
        Assert.Equal((0, 1), (OrderOf(first), OrderOf(second)));
        // Entering the gameplay state also sends away the popups that are open.
        StateIdentifier.GameplayState.Enter();
        game.Pass(0.3);
        Assert.Equal(0, Copies);

        second.Enter();
        first.Enter();
        // They open in reverse this time, so the numbers follow the latest opening and not the
        // first. During a match they count from 31 instead of 0.
        Assert.Equal((32, 31), (OrderOf(first), OrderOf(second)));
    }

    [Fact]
    public void TheClickThatClosesAPopupReachesNothingBelow()
    {
        var shots = 0;
        var table = new Button();
        table.Clicked += () => shots++;
        // A button over the whole screen beneath the popup, so a click that falls through counts
        // as a shot.
        new SceneNode("Table", Place.Fill()) { new Canvas(), new NonDrawingGraphic(), table }.Enter();
        var popup = Make("popup");
        popup.Enter();
        game.Pass(0.3);

        // Fetched while the popup is open, so that the same button can still be clicked during the
        // fade.
        var cross = Popup.GetInstance<Popup>(popup)!.content!.Node.FindChild("Cross")!;
        Player.Click(cross);
        game.Step();
        Assert.False(Popup.IsOpen(popup));
        Player.Click(cross);
        // Pressed during the fade and released after the popup has gone: such a release over the
        // table must not count as a click on it.
        Player.Press(Player.CentreOf(cross));
        game.Pass(0.3);
        Player.Release(Application.Screen.Size / 2);
        game.Step();
        Assert.Equal((0, 0), (Copies, shots));

        // Shows that the table does take clicks, so the zero above is no accident of the setup.
        Player.Click(Application.Screen.Size / 2);
        game.Step();
        Assert.Equal(1, shots);
    }

    [Fact]
    public void AButtonSwitchedOffOnPurposeStaysOff()
    {
        var popup = Make("popup");
        // Set in the opening callback, before the fade in ends. When the popup then allows input
        // again, it must leave this button as it is.
        Popup.Open<Popup>(popup, opened => opened.content!.Node.FindChild("Cross")!.GetComponent<Button>()!.Interactable = false);
        game.Pass(0.3);
        Assert.False(IsOperable(popup));
    }

    [Fact]
    public void InputIsBlockedFromTheLastRequestOn()
    {
        var popup = Make("popup");
        popup.Enter();
        game.Pass(0.3);
        var shown = Popup.GetInstance<Popup>(popup)!;
        shown.DisableInputForSeconds(1);
        game.Pass(0.7);
        shown.DisableInputForSeconds(1);
        game.Pass(0.7);
        // 1.4 seconds after the first request, whose second is over, but only 0.7 after the last.
        // At 1.1 seconds after the last, input returns.
        Assert.False(IsOperable(popup));
        game.Pass(0.4);
        Assert.True(IsOperable(popup));
    }

    [Fact]
    public void APopupMadeAheadLivesAsLongAsItsScreenIsOpen()
    {
        var popup = Make("popup", isCached: true);
        // Pairs a state with a blueprint. It must be added before the state is entered, since
        // entering makes the inactive copy.
        PopupCacheService.Instance.prewarmSettings.Add(new(StateIdentifier.GameplayState, popup.PopupBlueprint!));
        StateIdentifier.GameplayState.Enter();
        var made = Assert.Single(Application.Scenes.FindAll<Popup>(includeInactive: true));
        Assert.False(made.Node.IsActive);

        Popup.Open<Popup>(popup, created.Add);
        // The opening takes the copy made ahead instead of building another.
        Assert.Same(made, created[0]);
        StateIdentifier.MainMenuState.Enter();
        game.Pass(0.3);
        Assert.Empty(Application.Scenes.FindAll<Popup>(includeInactive: true));
    }

    [Fact]
    public void APopupKeptFromAnotherSceneIsMadeAnew()
    {
        Application.Scenes.Register(new("Next", () => []));
        var popup = Make("popup", isCached: true);
        popup.Enter();
        game.Pass(0.3);
        Application.Scenes.Load("Next");
        game.Step(2);
        Assert.False(popup.IsOpen());

        // The cached copy went with the scene it was made in, so this opening needs a new one.
        popup.Enter();
        game.Pass(0.3);
        Assert.True(IsOperable(popup));
    }

    /// <param name="wait">The old one begins to go so long after the new one has begun to come.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(0.3)]
    public void WhatLiesBehindDoesntFlashWhenOnePopupTakesThePlaceOfAnother(double wait)
    {
        var (first, second) = (Make("first"), Make("second"));
        first.Enter();
        game.Pass(0.3);
        // Every shown popup multiplies the light. With a dimmer of alpha 0.5, for example, one at
        // full alpha lets 1 - 0.6 × 0.5 = 0.7 through and two let 0.49, so the overlap of two
        // fades could darken the view or let it flash.
        var light = GetLightBehind();
        second.Enter();
        game.Pass(wait);
        first.Exit();
        // Goes on until the first has closed and the light is back at exactly its former value, so
        // each frame of the change is checked.
        while (first.IsOpen() || GetLightBehind() != light)
        {
            game.Step();
            Assert.InRange(GetLightBehind(), 0.69f * light, 1.06f * light);
        }
    }

    [Fact]
    public void OneThatWasNeverShownEndsWithoutAnError()
    {
        new SceneNode("Made") { new Popup() }.Enter().Destroy();
        game.Step();
        Assert.Equal(0, Copies);
    }

    /// <returns>The state by which the popup opens.</returns>
    private static StateIdentifier Make(string name, bool isCached = false, StateRequirementData? requirements = null) => new()
    {
        name = name,
        exitOnEscape = true,
        requirements = requirements,
        PopupBlueprint = new(() => PopupScreen.Create(
            new Popup(),
            new SceneNode("Cross", Place.Centre(100, 100)) { new NonDrawingGraphic(), new Button(), new CloseParentPopupOnClickButton() }))
        {
            UseCacheSystem = isCached,
        },
    };

    /// <summary>
    /// Also works during the fade out, when the instance can still be found. Without an instance it
    /// throws instead of returning false.
    /// </summary>
    private static bool IsOperable(StateIdentifier popup) =>
        Popup.GetInstance<Popup>(popup)!.content!.Node.FindChild("Cross")!.GetComponent<Button>()!.IsOperable;

    /// <summary>How much of it comes through the popups' dusk.</summary>
    private static float GetLightBehind() => Application.Scenes.FindAll<Popup>().Aggregate(1f, (light, popup) =>
        light * (1 - 0.6f * popup.GetComponent<CanvasGroup>()!.Alpha * popup.Node.FindChild("Dimmer")!.GetComponent<Image>()!.Color.A));

    private static int OrderOf(StateIdentifier popup) => Popup.GetInstance<Popup>(popup)!.GetComponent<Canvas>()!.SortingOrder;

    private void Press(KeyCode key)
    {
        // The tap takes effect in the step that follows, so callers can check the result right
        // away.
        Player.Tap(key);
        game.Step();
    }

    /// <param name="breaksWhileItShows">Else it is sound.</param>
    private sealed class Breaking(bool breaksWhileItShows) : Popup
    {
        public override void ShowPopup()
        {
            // The base runs first, so the failure strikes a popup that has already begun to show.
            base.ShowPopup();
            if (breaksWhileItShows)
            {
                throw new InvalidOperationException("It breaks");
            }
        }
    }

    private sealed class Trailing : Popup
    {
        public override bool UseCustomExit => false;
    }
}
