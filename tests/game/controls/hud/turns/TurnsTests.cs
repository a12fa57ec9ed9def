/*
 * Puts the match display over a one-ball level of five turns and drives it through the shared turn
 * and score variables. Fly hands over a number of turns with a callback; those turns travel to the
 * star bar and score Award apiece on arrival, and the callback counts up finished. The tests
 * compare score, label and finished to show that nothing is scored or ended twice.
 */
using Korvelin.Localization;
using Korvelin.Rackmoor.Audio.Events;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Controls;

/// <summary>The turns that the player reads, and what becomes of those that are left after a win.</summary>
public sealed class TurnsTests : IDisposable
{
    private const int Award = 500;

    private readonly PlayedLevel level = new(PlayedLevel.Level(new(-60, 0), 5, [new() { Number = 1, At = new(60, 20) }]));
    private readonly SceneNode hud;
    private int finished;

    public TurnsTests()
    {
        var loading = StartUp.Instance.Load();
        Game.StepUntil(() => loading.IsCompleted);
        level.FliesTurns = false;
        hud = MatchHud.Compose().Enter();
        Game.Step();
    }

    private HeadlessGame Game => level.Game;

    private static ScoreVariables Scoring => ScoreVariables.Instance;

    private static TurnVariables Turns => TurnVariables.Instance;

    private string Read => hud.GetComponentInChildren<TurnStat>()!.turnLabel.Text;

    public void Dispose() => level.Dispose();

    /// <summary>
    /// The current turn still counts as left: turn 1 of 5 reads 5, turn 5 reads 1. The modifier is
    /// added to that, so turn 2 with -9 would give -5, which is held at 0.
    /// </summary>
    [Theory]
    [InlineData(1, 0, "5 shots left")]
    [InlineData(5, 0, "1 shot left")]
    [InlineData(5, -1, "0 shots left")]
    [InlineData(2, -9, "0 shots left")]
    public void ItSaysHowManyTurnsAreLeft(int turn, int flown, string text)
    {
        Turns.currentTurn.Value = turn;
        Turns.turnsLeftVisualModifier.Value = flown;
        Assert.Equal(text, Read);
    }

    [Fact]
    public void ItSpeaksTheLanguageThatThePlayerChoosesMeanwhile()
    {
        var change = LocalizationService.ChangeLanguageAsync("de");
        Game.StepUntil(() => change.IsCompleted);
        // No turn variable has changed, so the label must follow the language by itself.
        Assert.Equal("Noch 5 Stöße", Read);
    }

    [Fact]
    public void EachTurnLeftScoresWhenItArrives()
    {
        Fly(3);
        Game.StepUntil(() => Scoring.currentScore.Value == Award);
        Assert.True(AudioEvents.BallReachedMeterMultiple.IsPlaying());
        // One arrival is not the end: the callback waits for the last of the three.
        Assert.Equal(0, finished);
        Game.StepUntil(() => finished == 1);
        Assert.Equal(3 * Award, Scoring.currentScore.Value);
        Assert.Equal("2 shots left", Read);
    }

    /// <param name="arrived">So many have scored when the player taps.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void ATapScoresTheTurnsThatStillFlyOnceAndEndsIt(int arrived)
    {
        // A tap before the flight begins must not count as a tap that skips it.
        Player.Click(Application.Screen.Size / 2);
        Game.Step();
        Fly(5);
        Game.Step();
        // With arrived at 0 this holds at once, so the tap comes before a turn has scored; with 2,
        // three turns are still under way.
        Game.StepUntil(() => Scoring.currentScore.Value == arrived * Award);
        Player.Click(Application.Screen.Size / 2);
        Game.Step();
        // The second tap must add nothing.
        Player.Click(Application.Screen.Size / 2);
        // Gives stray flights time to land, which would lift the score above 2500.
        Game.Pass(3);
        Assert.Equal(5 * Award, Scoring.currentScore.Value);
        Assert.Equal("0 shots left", Read);
        Assert.Equal(1, finished);
        Assert.False(HudVariables.Instance.isStarMeterAnimating.Value);
    }

    [Fact]
    public void WithoutAStarBarTheyScoreAtOnce()
    {
        HudVariables.Instance.starMeter.Value!.Node.IsActive = false;
        Fly(4);
        // No frame runs after Fly, so the 2000 points and the callback must come within the
        // assignment itself.
        Assert.Equal(4 * Award, Scoring.currentScore.Value);
        Assert.Equal(1, finished);
    }

    [Fact]
    public void EscAndTheButtonOpenTheMenu()
    {
        StateIdentifier.GameplayState.Enter();
        Game.Step();
        Player.Tap(KeyCode.Escape);
        Game.StepUntil(StateIdentifier.InGameMenuState.IsOpen);
        Game.Pass(1);
        // The same key has to close the menu it opened.
        Player.Tap(KeyCode.Escape);
        Game.StepUntil(() => !StateIdentifier.InGameMenuState.IsOpen());
        Game.Pass(1);
        Player.Click(hud.GetComponentInChildren<Button>()!.Node);
        Game.StepUntil(StateIdentifier.InGameMenuState.IsOpen);
    }

    private void Fly(int turns) => Turns.turnsLeftAnimation.Value = new(turns, () => finished++);
}
