/*
 * Checks the saved record through restarts, kills, damaged text, copies from elsewhere and a full
 * clean-up. Most tests change the live Player, let the game save, and then either read the stored
 * text or start again to see what comes back. Restart and Close end a game in order, while Kill
 * cuts it off, so only what was on the disk by then can return. ReadText, ReadStars and Write go
 * straight to the stored text, past the live record.
 */
using Korvelin.Economy.Lives;
using Korvelin.Holdry;
using Korvelin.Persistence;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Common.Data;

/// <summary>What the player finds again at the next start, also after a crash.</summary>
public sealed class PlayerSaveTests : IDisposable
{
    /// <summary>Players' builds, too, write into their log what can't be read.</summary>
    private readonly HeadlessGame game = new(isDevelopmentBuild: false);

    private static PlayerDataService Service => PlayerDataService.Instance;

    private static PlayerData Player => Service.PlayerData;

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhatWasSetAndWonIsThereAfterARestart()
    {
        game.OpenWhole();
        var id = Player.VandrelUserID;
        Assert.True(Guid.TryParse(id, out _));
        Player.Options.SetMusicEnabled(false);
        Player.Options.SetPowerBarLocation(1);
        Player.Options.SetLanguage("de");
        Player.MetaGame.ToursData.SetStars("Tour1", 2, 3, keepMaximum: true);

        game.RestartWhole();

        Assert.Equal((false, 1, "de"), (Player.Options.MusicEnabled, Player.Options.PowerBarLocation, Player.Options.Language));
        Assert.Equal((3, id), (Player.MetaGame.ToursData.GetStars("Tour1", 2), Player.VandrelUserID));
        // Reading the record must not mark it as changed, or each start would save it again.
        Assert.False(Service.IsPlayerDataDirty);
    }

    [Fact]
    public void ScreensSaveWhenTheyAreLeftButNeverDuringAMatch()
    {
        game.OpenWhole();
        Player.Profile.SetTotalStars(1);
        LeaveSettings();
        // Read without a frame in between, so leaving the screen has saved by itself.
        Assert.Equal(1, ReadStars());

        StateIdentifier.GameplayState.Enter();
        Player.Profile.SetTotalStars(2);
        LeaveSettings();
        Assert.Equal(1, ReadStars());
        StateIdentifier.GameplayState.Exit();
        game.Step();
        // What was held back during the match is written within one frame of its end.
        Assert.Equal(2, ReadStars());
    }

    [Fact]
    public void APaymentInAnotherIsSavedWithItAlsoWhenItFails()
    {
        game.Open(new PlayerDataService());
        Service.SaveTogether(() =>
        {
            // The inner call fails, but the outer one is still open. Two seconds pass without a
            // write, so neither the end of the inner call nor its exception may save early.
            Assert.Throws<InvalidOperationException>(() => Service.SaveTogether(() =>
            {
                Player.Profile.SetTotalStars(3);
                throw new InvalidOperationException();
            }));
            game.Pass(2);
            Assert.Empty(game.ReadDisk());
        });
        game.Step();
        // Killed, not closed, so the 3 stars found below were written by the frame before.
        game.Kill();

        game.Open(new PlayerDataService());
        Assert.Equal(3, Player.Profile.TotalStars);
    }

    /// <summary>Whenever the game is killed, he has his prize and it is ticked off, or neither.</summary>
    [Fact]
    public void APrizeAndWhatTellsOfItReachTheDiskTogether()
    {
        game.OpenWhole();
        TestWallet.Fill();
        // Brings the wallet's starting state to the disk before the photographs begin, so the
        // earliest of them already holds the 1000 coins.
        PersistenceService.WriteAll();
        var disk = new PhotographedDisk(game);
        PersistenceService.Implementation = new LocalPersistenceService(disk);
        Service.SaveTogether(() =>
        {
            TestWallet.Credit(ProductIds.Coins, 500);
            TestWallet.Credit(ProductIds.InfiniteLives, 60);
            LivesService.Instance.StartInfiniteLives(60);
            Player.MetaGame.StarRoadData.SetStarRoadCollectedPrizeId(1);
        });
        game.Step();
        // Read before the loop, where each Kill puts another disk in place of this one.
        var after = game.ReadDisk();
        // Guards the test itself: with hardly any photographs, the comparison below would pass
        // without having looked between the writes.
        Assert.InRange(disk.Photographs.Count, 10, 30);

        var found = disk.Photographs.Append(after).Select(photograph =>
        {
            game.Kill(photograph);
            game.Open(new PlayerDataService());
            EconomyStart.Run();
            var lives = Player.MetaGame.LivesServiceData.ActiveModifiers.Sum(modifier => modifier.Duration);
            return (TestWallet.GetAmount(ProductIds.Coins), lives, Player.MetaGame.StarRoadData.IsStarRoadPrizeCollected(1));
        }).Distinct();
        // Distinct leaves one entry for each state found. Either nothing has arrived, or all of
        // it: 1000 + 500 coins, a duration of 60 × 60 = 3600, and the prize ticked off. A
        // half-written state would appear as a third entry.
        Assert.Equal([(1000, 0, false), (1500, 3600, true)], found);
    }

    [Fact]
    public void ARecordThatCannotBeReadIsKeptAndToldOnce()
    {
        Write("{\"profile\":{\"totalStars\":5,\"sessionCount\":\"many\"}}");
        game.Restart(new PlayerDataService());
        // The 5 stars could be read, but the session count could not, and then no part of the
        // record is taken over.
        Assert.Equal(0, Player.Profile.TotalStars);
        Assert.Equal([SaveTrouble.Unreadable], PersistenceService.Troubles);

        // Saves a new record over the damaged one, so the next start has nothing to complain of.
        // The damaged text stays under its own key.
        Service.SetPlayerDataDirty(true);
        game.Restart(new PlayerDataService());
        Assert.Empty(PersistenceService.Troubles);
        Assert.Contains("many", PersistenceService.Get<string>("SaveGame_unreadable", "Korvelin_Rackmoor", userId: "LocalPlayer"));
    }

    [Fact]
    public void AnotherCopyTakesThePlaceOfTheRecordOrChangesNothing()
    {
        game.Open(new PlayerDataService());
        IHoldryable cloud = Service;
        Player.Profile.AddCueToFavorites("cue:a");
        Player.Profile.SetTotalStars(7);
        Player.RentalCues.Add(new() { ProductId = "cue:b" });
        var heard = new List<int>();
        Player.Profile.OnTotalStarsChangedEvent += heard.Add;
        // The copy is taken at 7 stars with cue:a. The changes below must not reach it, and the
        // player is kept to compare the object later.
        var (player, copy) = (Player, cloud.ToHoldry());
        Player.Profile.AddCueToFavorites("cue:c");
        Player.Profile.SetTotalStars(8);

        var complaints = 0;
        Application.Log.Written += _ => complaints++;
        // An empty copy, one without text, and one whose stars can be read but whose ftue can't.
        // Each must leave the 8 stars alone and cost one line in the log.
        foreach (var broken in new Dictionary<string, object?>[] { [], new() { ["player_data"] = null }, new() { ["player_data"] = "{\"profile\":{\"totalStars\":1},\"ftue\":3}" } })
        {
            cloud.FromHoldry(broken, 1);
            Assert.Equal((8, true), (Player.Profile.TotalStars, Player.Profile.IsFavoriteCue("cue:c")));
        }

        Assert.Equal(3, complaints);
        cloud.FromHoldry(copy, 1);
        // The copy replaces the record and isn't merged into it, so cue:c, added later, is gone.
        Assert.Equal((7, true, false), (Player.Profile.TotalStars, Player.Profile.IsFavoriteCue("cue:a"), Player.Profile.IsFavoriteCue("cue:c")));

        var isWalletReset = false;
        Service.ResetWallet = () => isWalletReset = true;
        Service.ResetPlayerLocalData();
        Assert.Equal((0, 0, true), (Player.Profile.TotalStars, Player.RentalCues.Count, isWalletReset));
        // The reset empties the record but keeps the object, so references and listeners stay
        // valid.
        Assert.Same(player, Player);
        Player.Profile.SetTotalStars(1);
        // The subscription is still alive, yet neither the 7 from the copy nor the 0 from the
        // reset was told.
        Assert.Equal([8, 1], heard);
    }

    /// <summary>Otherwise two machines would see a change where there is none.</summary>
    [Fact]
    public void AnotherGameWritesTheSameTextAgain()
    {
        game.Open(new PlayerDataService());
        // Added out of order, so the text must not depend on an order that reading back would
        // change.
        foreach (var level in new[] { 7, 3, 11 })
        {
            Player.MetaGame.HighscoreData.AddOrUpdateLevel(level, level);
        }

        // A fraction that binary numbers can't hold exactly, and a time, must both come through
        // the text unchanged.
        Player.MetaGame.LivesServiceData.ActiveModifiers.Add(new InfiniteLivesModifier(60.1f, Application.Clock.GetUtcNow().UtcDateTime, CombineOperation.Add));
        Service.SetPlayerDataDirty(true);
        var text = ReadText();

        game.Restart(new PlayerDataService());
        // Nothing is dirty after a start. Without this mark the old text would be compared with
        // itself.
        Service.SetPlayerDataDirty(true);
        Assert.Equal(text, ReadText());
    }

    [Fact]
    public void AfterCleaningNothingIsWrittenBack()
    {
        game.OpenWhole();
        Player.Profile.SetTotalStars(9);
        Service.SetPlayerDataDirty(true);
        PersistenceService.Set("a", 1, "Shop");
        PersistenceService.WriteAll();
        // When the cleaning starts, 1 is on the disk and 2 still waits to be written. The 3 comes
        // after it, and none of them may be found again.
        PersistenceService.Set("a", 2, "Shop");

        new CleanDataCommand { cleanPersistentData = true }.Execute();
        Assert.True(Application.Current.WantsToQuit);
        PersistenceService.Set("a", 3, "Shop");
        Service.SetPlayerDataDirty(true);
        // Closing is the last chance for waiting values to be written, so the disk is read after
        // it.
        game.Close();
        Assert.Empty(game.ReadDisk());
        game.OpenWhole();

        Assert.Equal((0, 0), (Player.Profile.TotalStars, PersistenceService.Get<int>("a", "Shop")));
        // A plain folder name is refused with an exception and not emptied.
        Assert.Throws<ArgumentException>(() => PersistenceUtils.Empty("saves"));
    }

    [Fact]
    public void ATriedLevelLeavesTheSaveAlone()
    {
        // In a game started at a chosen level even a record marked as dirty isn't kept, so the
        // restart finds 0 stars.
        GameStart.Play(firstLevel: 2);
        Player.Profile.SetTotalStars(9);
        Service.SetPlayerDataDirty(true);
        game.RestartWhole();
        Assert.Equal(0, Player.Profile.TotalStars);
    }

    private static void LeaveSettings()
    {
        StateIdentifier.SettingsState.Enter();
        StateIdentifier.SettingsState.Exit();
    }

    /// <summary>
    /// A record that was never saved reads as an empty object, from which ReadStars gets 0.
    /// </summary>
    private static string ReadText() => PersistenceService.Get("SaveGame", "Korvelin_Rackmoor", userId: "LocalPlayer", defaultValue: "{}")!;

    private static int ReadStars()
    {
        // Reads into a record of its own, so the live player isn't touched.
        var saved = new PlayerData();
        RecordText.Read(ReadText(), saved);
        return saved.Profile.TotalStars;
    }

    private void Write(string text)
    {
        // Opened without the PlayerDataService, so no live record can be saved over this text. The
        // caller must restart with the service to have it read.
        game.Open();
        PersistenceService.Set("SaveGame", text, "Korvelin_Rackmoor", userId: "LocalPlayer");
    }
}
