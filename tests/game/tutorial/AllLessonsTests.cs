/*
 * Runs the lessons of the testers' page in a headless game and checks that a player can leave
 * them, come back and close them without paying for it. The names come from a short-lived game of
 * their own, and the test finds each command again by name in the game it plays. Begin and
 * ComeBack start a lesson and wait on IsHere, which may itself take a shot to bring the lesson up.
 * Another test wipes the lesson records and lets the game rebuild them from the highest unlocked
 * level.
 */
using System.Numerics;
using Rackmoor;
using Rackmoor.Scenes;
using Tests.Game.Notifications;

namespace Tests.Game.Tutorial;

/// <summary>What no lesson may do, whatever the player does to it.</summary>
public sealed class AllLessonsTests : IDisposable
{
    private static readonly string[] Gifts = [ProductIds.AimBoost, ProductIds.Undo, ProductIds.Reposition];

    private readonly HeadlessGame game = new(notes: new DeskList());

    /// <summary>As the page for testers calls them. The first shot can't be skipped.</summary>
    public static TheoryData<string> Lessons
    {
        get
        {
            // The page is read while a game is open. Only names leave this block, because the game
            // is disposed at its end.
            using var game = new HeadlessGame();
            game.Open();
            return [.. Commands.Where(command => command is not BeginLessonCommand { hasNewControls: not null }).Select(command => command.name)];
        }
    }

    /// <summary>
    /// Builds the page anew on each call, so commands are to be compared by name and not by
    /// reference.
    /// </summary>
    private static IEnumerable<LessonCommand> Commands => LessonsPage.Create().Commands.OfType<LessonCommand>();

    private static bool IsAnyShown => MatchVariables.Instance.isShowingFTUEVariable.Value;

    public void Dispose() => game.Dispose();

    [Theory]
    [MemberData(nameof(Lessons))]
    public void ALessonHoldsNobodyAndCostsNothing(string name)
    {
        game.Play();
        game.StepUntil(() => StateIdentifier.SagaMapState.IsOpen() && !BlackOverlayService.Instance.IsBlockingInput, 30);
        // Crediting the negative of what is there brings each gift to 0. Only then does the limit
        // of 1 below show that beginning the lesson twice doesn't give twice.
        Array.ForEach(Gifts, gift => TestWallet.Credit(gift, -TestWallet.GetAmount(gift)));
        PlayerDataService.Instance.PlayerData.MetaGame.MidCityRewardCollection.SetRewardCollected(5); // that box brings some, too
        var coins = TestWallet.GetAmount(ProductIds.Coins);
        var lesson = Begin(name);
        Application.Screen.Resize(1024, 768);
        game.Pass(0.3);

        // Leaving in the middle must not count as completing, or the lesson wouldn't come back.
        Leave();
        Assert.False(lesson.IsComplete);
        ComeBack(name);

        DoubleClick();
        Application.Screen.Resize(1920, 800);
        game.Pass(0.6);
        DoubleClick();
        // Up to three taps of Esc must be enough to end it. The loop stops at completion, so no
        // needless tap follows.
        for (var i = 0; i < 3 && !lesson.IsComplete; i++)
        {
            Player.Tap(KeyCode.Escape);
            game.Pass(0.6);
        }

        Assert.True(lesson.IsComplete);
        Assert.False(IsAnyShown);
        Assert.All(Gifts, gift => Assert.InRange(TestWallet.GetAmount(gift), 0, 1));
        Assert.InRange(TestWallet.GetAmount(ProductIds.Coins), coins, int.MaxValue);

        // Another lesson must still be able to begin. "The goal" serves for that, unless it is the
        // one being tested.
        Begin(name == "The goal" ? "Marked balls" : "The goal");
        Assert.Empty(Leftovers.FindListeners());
    }

    /// <summary>The game goes on with what the player has done on another computer.</summary>
    [Fact]
    public void OtherSavesBringTheLessonsThatAreMissingThere()
    {
        game.Play();
        game.StepUntil(() => StateIdentifier.SagaMapState.IsOpen() && !BlackOverlayService.Instance.IsBlockingInput, 30);
        var player = PlayerDataService.Instance.PlayerData;
        foreach (var lesson in FTUETracker.Values.Items)
        {
            player.Ftue.ResetFTUETracker(lesson);
        }

        player.Profile.SetMaximumUnlockedLevel(10);
        FTUETrackers.Begin();

        // Both were reset above, so what lies between has completed them again. The lesson of
        // level 10 is still open and shows up there.
        Assert.True(FTUETracker.FtueTutorialTracker.IsComplete);
        Assert.True(FTUETracker.FtueAimBoostTracker.IsComplete);
        new JumpToLevelCommand(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(10)!).Execute();
        game.StepUntil(() => IsHere(FTUETracker.FtueVariantTrackerPocket), 30);
    }

    /// <summary>
    /// The point lies inside both window sizes used above, 1024x768 and 1920x800.
    /// </summary>
    private static void DoubleClick()
    {
        Player.Click(new Vector2(700, 300));
        Player.Click(new Vector2(700, 300));
    }

    private FTUEPopupTracker Begin(string name)
    {
        var command = Find(name);
        var lesson = command.lesson();
        command.Execute();
        game.StepUntil(() => IsHere(lesson), 30);
        return lesson;
    }

    private static LessonCommand Find(string name) => Commands.Single(command => command.name == name);

    private void Leave()
    {
        new LoadSceneCommand { scene = SagaMapScene.Name }.Execute();
        game.Pass(0.2);
    }

    /// <summary>As a player, who has his gift already.</summary>
    private void ComeBack(string name)
    {
        // The command counts levels from 1 and GetLevel from 0: level 1 becomes GetLevel(0).
        // Jumping there without the command lets the lesson come up by itself.
        if (Find(name) is BeginLessonCommand { level: var level } inMatch)
        {
            new JumpToLevelCommand(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(level - 1)!).Execute();
            game.StepUntil(() => IsHere(inMatch.lesson()), 30);
        }
        else
        {
            Begin(name);
        }
    }

    private bool IsHere(FTUEPopupTracker lesson)
    {
        // The lesson about undoing needs a shot first, so this check isn't a pure question. It is
        // asked again and again while waiting; the conditions keep it from shooting while a popup
        // shows, the table moves or a shot is under way.
        if (lesson == FTUETracker.FtueForcedUndoTracker && !IsAnyShown
            && GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true, CurrentTable.Animating: false } match
            && StateIdentifier.GameplayState.IsFocused() && !TurnVariables.Instance.ongoingShot.Value)
        {
            match.OnBeforeTakeShot();
            match.TakeShot(new(-1, 0), default, 0.05f);
        }

        return Popup.GetInstance<FTUEPopup>(lesson.popupState) is { CurrentStepIndex: 0 } && !BlackOverlayService.Instance.IsBlockingInput;
    }
}
