/*
 * Exercises the developers' menu and its commands in headless games, from cheats for stars,
 * levels, coins and tournaments to the log display and the mail of the log. Many tests open the
 * game and call Run, which opens the menu with F2 if needed and executes a command by its name;
 * others build a command object and execute it directly. The effect is then read from the game's
 * services, which are reached through static instances, so each test disposes its game before
 * another is made.
 */
using Korvelin.DebugTools;
using Rackmoor;
using Rackmoor.Scenes;
using static Tests.Game.Match.PlayedLevel;

namespace Tests.Game.Debug;

public sealed class DebugToolsTests
{
    /// <summary>
    /// Neither F2 nor the D key may bring up the tools in a build that is not for development, even
    /// after some time has passed.
    /// </summary>
    [Fact]
    public void PlayersHaveNoneOfIt()
    {
        using var game = new HeadlessGame(isDevelopmentBuild: false);
        game.OpenWhole();
        Player.Tap(KeyCode.F2);
        Application.Input.Feed(new(InputKind.KeyDown, Key: KeyCode.D));
        game.Pass(5);

        Assert.Null(DebugMenu.Instance);
        Assert.Null(InitializeDebugAssets.Instance);
        Assert.Null(InGameConsoleBootstrap.Instance);
    }

    /// <summary>
    /// Garbage is measured after 60 steps, so that what opening the game allocates does not count.
    /// The two games run one after the other, each disposed when its Measure returns.
    /// </summary>
    [Fact]
    public void SleepingToolsCostNothing()
    {
        Assert.Equal(Measure(isDevelopmentBuild: false), Measure(isDevelopmentBuild: true));

        static long Measure(bool isDevelopmentBuild)
        {
            using var game = new HeadlessGame(isDevelopmentBuild: isDevelopmentBuild);
            game.OpenWhole();
            game.Step(60);
            return game.MeasureGarbage();
        }
    }

    /// <summary>
    /// The command must leave exactly the given score, not merely one that is high enough. A later
    /// "Lose" changes nothing, as the match is already decided.
    /// </summary>
    [Theory]
    [InlineData("Win with 1 star", 1, 100)]
    [InlineData("Win with 2 stars", 2, 1000)]
    [InlineData("Win with 3 stars", 3, 10000)]
    public void AMatchIsWonWithTheStarsThatOneWants(string command, int stars, int score)
    {
        using var level = new PlayedLevel(Level(new(-60, 0), 5, [new() { Number = 1, At = new(60, 0) }]));
        Run(level.Game, command);
        level.Game.StepUntil(() => level.State == MatchState.Won);

        Assert.Equal((stars, score), (level.Match.StarsAchieved, level.Match.CurrentScore));
        Run(level.Game, "Lose");
        Assert.Equal(MatchState.Won, level.State);
    }

    [Fact]
    public void AJumpPutsThePlayerAtTheLevel()
    {
        using var game = new HeadlessGame();
        game.OpenWhole();
        // The gameplay scene has to be registered before a jump can load it, and the player's data
        // and the world layout are read only once loading has completed.
        Application.Scenes.Register(GameplayScene.CreateTemplate());
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        var player = PlayerDataService.Instance.PlayerData;
        Run(game, "Unlock all levels");
        Assert.Equal(WorldLayoutService.Instance.WorldLayoutData!.LastLevelIndex, player.Profile.MaximumUnlockedLevelIndex);
        // No level has been entered yet, so "this level" takes the unlocked maximum back to 0.
        Run(game, "Unlock up to this level");
        Assert.Equal(0, player.Profile.MaximumUnlockedLevelIndex);

        // The jump to 14 raises the unlocked maximum to 14; the jump to 3 must not lower it again.
        foreach (var number in new[] { 14, 3 })
        {
            new LoadLevelCommand { variable = LevelVariables.Instance.currentLevel, intendedValue = WorldLayoutService.Instance.WorldLayoutData.GetLevel(number) }.Execute();
            // Both conditions are needed: after the first jump the old match may still be ready to
            // play, and only the level number in the profile tells that the new one has arrived.
            game.StepUntil(() => GameplayService.Instance.CurrentMatch?.IsReadyToPlay == true && player.Profile.CurrentLevelNumberIndex == number);
            Assert.Equal((number, 14), (LevelVariables.Instance.currentLevel.Value!.LevelNumber, player.Profile.MaximumUnlockedLevelIndex));
        }

        Run(game, "Win with 2 stars");
        game.StepUntil(() => GameplayService.Instance.CurrentMatchState == MatchState.Won);
        // The stars belong to level 3, where the last jump led.
        Assert.Equal(2, player.MetaGame.ToursData.GetStars(player.Sagamap.CurrentTourIdentifier, 3));
    }

    /// <summary>Also out of a first tournament, in which the robots hardly score.</summary>
    [Theory]
    [InlineData("Trigger League Promotion Animation", true)]
    [InlineData("Trigger League Demotion Animation", false)]
    public void ATournamentLeadsUpOrDown(string command, bool isUp)
    {
        // The zone puts local time nine hours ahead of UTC, whatever the zone of the machine that
        // runs the test.
        using var game = new HeadlessGame(zone: TimeZoneInfo.CreateCustomTimeZone("Nine in the evening", TimeSpan.FromHours(9), null, null));
        game.Play();
        // With levels unlocked up to 12 the game starts a tournament by itself; the command needs
        // one that is running.
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(12);
        game.StepUntil(() => TournamentsService.Instance.HasTournamentRunning, 20);
        Run(game, command);
        game.StepUntil(() => TournamentsService.Instance.LastTournamentResult is not null);
        var result = TournamentsService.Instance.LastTournamentResult!;
        Assert.Equal((isUp, !isUp), (result.Promoted, result.Demoted));
    }

    [Fact]
    public void TheNextReminderComesSoonAndNoOther()
    {
        using var game = new HeadlessGame();
        game.Play();
        game.StepUntil(StateIdentifier.SagaMapState.IsFocused, 20);
        game.Pass(1);
        Run(game, "Set Daily Bonus Notification to 120 Seconds");
        // Asking uses up the short time: the first call gives 120, the second an ordinary time of
        // at least an hour.
        Assert.Equal(120, StartUp.Instance.dailyBonus.GetNextNotificationTimeInSeconds());
        Assert.InRange(StartUp.Instance.dailyBonus.GetNextNotificationTimeInSeconds(), 3600, 200000);
    }

    [Fact]
    public void CoinsAndBoostersAreGivenAndTaken()
    {
        using var game = new HeadlessGame();
        game.OpenWhole();
        TestWallet.Fill();
        var coins = WalletVariables.Instance.coins;
        // The amounts are set, not added. Ending at 0 matters below, where the starting wallet
        // must bring exactly 1000.
        foreach (var amount in new[] { 100, 100000, 0 })
        {
            new SetCoinsCommand { coins = coins, amount = amount }.Execute();
            Assert.Equal(amount, coins.Value);
        }

        // The filled wallet holds 3 of them, and 3 + 5 = 8.
        new ChangeProductCommand { productId = ProductIds.Undo, amount = 5 }.Execute();
        Assert.Equal(8, TestWallet.GetAmount(ProductIds.Undo));
        // Coins are no product to this command: it reports an error instead of changing the
        // wallet.
        new ChangeProductCommand { productId = "coins" }.Execute();
        game.ExpectError("No available product called coins");

        Run(game, "Perform starting_wallet");
        game.StepUntil(() => coins.Value == 1000);
        // Only the consumables go; the beginner's cue and the coins stay.
        new ClearConsumablesCommand().Execute();
        Assert.Equal((0, 0, 2, 1000), (TestWallet.GetAmount(ProductIds.Undo), TestWallet.GetAmount(ProductIds.ExtraShots), TestWallet.GetAmount("cue:beginner"), coins.Value));
        new PerformTransactionCommand { transactionId = "coins" }.Execute();
        game.ExpectError("Transaction coins is not valid in QEL!");
    }

    [Fact]
    public void DaysThatWereLetPassStayWhileTheMachineKeepsTheDate()
    {
        using var game = new HeadlessGame();
        game.OpenWhole();
        var real = Application.Clock.GetUtcNow();
        // The two skips add up to 24 + 1 = 25 hours.
        Run(game, "A day on");
        Run(game, "An hour on");
        Application.Clock.KeepDate(real);
        Assert.Equal(25, (Application.Clock.GetUtcNow() - real).TotalHours, 0.01);

        // When the machine's date moves on by three days, the skipped time stays on top: 72 + 25 =
        // 97 hours. Going back to the real time drops the 25 and leaves the three days.
        Application.Clock.KeepDate(real.AddDays(3));
        Assert.Equal(97, (Application.Clock.GetUtcNow() - real).TotalHours, 0.01);

        Run(game, "Back to the real time");
        Assert.Equal(3, (Application.Clock.GetUtcNow() - real).TotalDays, 0.01);
    }

    [Fact]
    public void TheLastClickIsTheOneInTheGame()
    {
        using var game = new HeadlessGame();
        game.OpenWhole();
        var button = GameButton.Create("Go", ButtonColor.Blue, static () => { }, Place.Centre(200, 80));
        new SceneNode("Stage", Place.Fill()) { new Canvas(), button }.Enter();
        game.Step();
        Player.Click(button);
        game.Step();
        var lines = new List<string>();
        // Listening starts after the click and before the command, so its line is caught. Opening
        // the menu with F2 must not replace the button as the last thing clicked.
        Application.Log.Written += entry => lines.Add(entry.Text);
        Run(game, "Log what was clicked last");
        Assert.Contains($"Last clicked object: {button.Path}", lines);
    }

    [Fact]
    public void WhatIsLoggedStandsInTheDisplayUntilItIsSwitchedOff()
    {
        using var game = new HeadlessGame();
        game.OpenWhole();
        TestWallet.Fill();
        string[] logs = ["What each shot scores", "The player's boosters", "The last reports"];
        Array.ForEach(logs, log => Run(game, log));
        for (var shot = 1; shot <= 11; shot++)
        {
            ScoringSystem.Instance!.AddScore(100);
        }

        new ChangeProductCommand { productId = ProductIds.Undo, amount = 5 }.Execute();
        var shown = Application.Scenes.FindNode("Log")!.GetComponentInChildren<Label>()!;
        Assert.Equal(10, shown.Text.Split("Scored 100 points.").Length - 1);
        Assert.Contains("Undo: 8\n", shown.Text);
        Assert.Contains("[Reports]", shown.Text);

        // The same commands run a second time switch the logs off. What they had shown must vanish
        // too, so no bracket of a heading is left.
        Array.ForEach(logs, log => Run(game, log));
        ScoringSystem.Instance!.AddScore(100);
        Assert.DoesNotContain("[", shown.Text);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ASwitchMayKeepItsStateOnThisMachine(bool isKept)
    {
        using var game = new HeadlessGame();
        game.Open();
        // The first run switches it on. After the restart a newly loaded command can know that
        // only from the stored preference, so it is active just when the state was kept.
        Create().Execute();
        game.Restart();
        Assert.Equal(isKept, Create().Active);

        ToggleCommand Create() => DataAsset.Load(new ToggleCommand { savePreference = isKept, preferenceKey = "rain" });
    }

    [Fact]
    public void AMailHoldsTheNewestLinesThatFit()
    {
        var log = Enumerable.Range(0, 500).Select(number => $"line {number} + ä").ToArray();
        var address = LogMail.Write("", "Build 1", log);
        var body = Uri.UnescapeDataString(address);

        Assert.InRange(address.Length, LogMail.LongestAddress - 60, LogMail.LongestAddress);
        // A plus must be escaped; the unescaping above leaves a bare one as it is and would not
        // reveal it.
        Assert.DoesNotContain('+', address);
        Assert.StartsWith("mailto:?subject=Build 1&body=\n\n\n-----------------LOG------------------\n", body);
        Assert.EndsWith("line 498 + ä\nline 499 + ä\n\n-------------END OF LOG------------------\n", body);
        Assert.DoesNotContain("line 0 ", body);
    }

    /// <summary>As a click on it in the menu.</summary>
    private static void Run(HeadlessGame game, string command)
    {
        // F2 is tapped only while the menu is not open, so that commands can follow one another in
        // the same menu.
        if (DebugMenu.Instance is not { IsOpen: true })
        {
            Player.Tap(KeyCode.F2);
            game.Step();
        }

        // A name that the menu cannot run fails the test here, rather than passing without effect.
        Assert.True(DebugMenu.ExecuteCommandByName(command));
        game.Step();
    }
}
