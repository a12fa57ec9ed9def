/*
 * Breaks, deletes or locks one file at a time and checks how far the damage reaches. A broken
 * level ends in a notice and leads back to the map, a broken ornament only in the log, and a file
 * the game can't do without in a question that is asked until the file is back. The game runs on a
 * folder of content that the test may change; most tests damage it first, then start the game and
 * wait for the notice, the log entry or the map.
 */
using Korvelin.Core;
using Korvelin.Localization;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Start;

/// <summary>A broken file costs the player what it holds, never the game.</summary>
public sealed class DamagedFilesTests : IDisposable
{
    private readonly DamagedContent content = new();
    private readonly HeadlessGame game;

    /// <summary>
    /// The folder must exist before the game is made from it; field initialisers run before this
    /// body, so content is ready here.
    /// </summary>
    public DamagedFilesTests() => game = new(content: content.Folder);

    public void Dispose()
    {
        // The game goes first, since it runs on the folder that content then gives up.
        game.Dispose();
        content.Dispose();
    }

    /// <summary>
    /// The cases break a level in different ways: text that is no JSON once a key is cut out,
    /// numbers out of range, a key that is missing because it is misspelt, and a table measure of
    /// 1e20. The old number then falls to an added "radius", so that file stays well formed.
    /// </summary>
    [Theory]
    [InlineData("levels/Level_01.json", "\"scoreProgression\"", "", "levels/Level_01.json")]
    [InlineData("levels/Level_01.json", "\"turnConstraints\": 5", "\"turnConstraints\": 1000000", "it can't give 1000000 turns")]
    [InlineData("levels/Level_01.json", "\"scoreProgression\": [", "\"scoreProgression\": [-1000000, ", "three rising scores")]
    [InlineData("levels/Level_01 Layout.json", "\"balls\"", "\"bells\"", "levels/Level_01 Layout.json")]
    [InlineData("tables/standard.json", "\"throatLength\": ", "\"throatLength\": 1e20, \"radius\": ", "a measure that no table has room for")]
    public void ABrokenLevelStaysOnTheMapAndSaysThatItCantBePlayed(string file, string text, string with, string reason)
    {
        content.Replace(file, text, with);
        StartMatch();
        game.StepUntil(StateIdentifier.DownloadFailedState.IsFocused);
        // Focus comes before this wait, and the check after it makes sure that no overlay is left
        // which would swallow the click on OK.
        game.Pass(1);
        Assert.False(BlackOverlayService.Instance.IsBlockingInput);
        game.ExpectError(reason);

        Player.Click(Application.Scenes.FindNode(LocalizationKeys.DOWNLOAD_POPUP_OK.Key)!.GetComponentInChildren<Button>()!.Node);
        WaitForMap();
    }

    /// <summary>He would play his first match before he sees the map.</summary>
    [Fact]
    public void WithoutTheFirstLevelANewPlayerFindsTheMap()
    {
        content.Replace("levels/Level_01.json", "\"scoreProgression\"", "");
        GameStart.Play();
        game.StepUntil(StateIdentifier.DownloadFailedState.IsFocused);
        game.ExpectError("levels/Level_01.json");
        game.Pass(1);

        Player.Click(Application.Scenes.FindNode(LocalizationKeys.DOWNLOAD_POPUP_OK.Key)!.GetComponentInChildren<Button>()!.Node);
        WaitForMap();
        // The lesson of the first match must not be marked as showing on the map, as no such match
        // came about.
        Assert.False(MatchVariables.Instance.isShowingFTUEVariable.Value);
    }

    /// <summary>
    /// Each file is damaged in its own way, yet a match has to become ready, take a stroke and
    /// become ready again. Only then is the reason looked for in the log.
    /// </summary>
    [Theory]
    [InlineData("sounds/swoosh.ogg", "Ogg", "", "it is no OGG Vorbis sound")]
    [InlineData("cues.json", "#E9BE7C", "#E9BE7C7C7", "cue:beginner")]
    [InlineData("cues.json", "[", "{", "cues.json")]
    [InlineData("version.txt", "", "<<<<", "version.txt")]
    [InlineData("kv_settings.json", "{", "{ {", "kv_settings.json")]
    [InlineData("map/landmarks.tsv", "clock-tower", "clock-towr", "it has no clock-tower")]
    public void WhatOnlyAdornsTheGameIsMissedInTheLogAlone(string file, string text, string with, string reason)
    {
        content.Replace(file, text, with);
        StartMatch();
        game.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        CueHand.Strike(TableVariables.Instance.cueBall.Value!.Position + new System.Numerics.Vector2(0, 9), 0.5f);
        game.Pass(1);
        game.StepUntil(() => GameplayService.Instance.CurrentMatch!.IsReadyToPlay, 30);
        game.ExpectError(reason);
    }

    /// <summary>One byte of another encoding.</summary>
    [Fact]
    public void ACueWhoseNameCantBeReadCostsNoOther()
    {
        var cues = File.ReadAllBytes(Path.Combine(DamagedContent.Shipped, "cues.json"));
        // 0xFC never occurs in valid UTF-8. It replaces the "c" of the first "composite" and
        // leaves the length as it was, so just this one name becomes unreadable.
        cues[cues.AsSpan().IndexOf("composite"u8)] = 0xFC;
        content.Replace("cues.json", cues);
        game.Open();
        Assert.Equal("cue:beginner", CuesData.Instance.Items[0].CueProductId);
        Assert.DoesNotContain(CuesData.Instance.Items, cue => cue.CueProductId == "cue:composite");
        game.ExpectError("cues.json");
    }

    [Fact]
    public void ATextThatALanguageLacksIsEnglish()
    {
        // Only the German file loses the key. "Music" shows the English text stepping in for it,
        // and "Weiter" that the other German texts are still used.
        content.Replace("texts/de_text.json", "\"settings_music\"", "\"settings_musik\"");
        game.Open(new PlayerDataService());
        var loading = InitializeLocalizationOperation.LoadLanguageAsync();
        game.StepUntil(() => loading.IsCompleted);
        var changing = LocalizationService.ChangeLanguageAsync("de");
        game.StepUntil(() => changing.IsCompleted);
        Assert.Equal(("Music", "Weiter"), (LocalizationService.GetLocalizedText("settings_music"), LocalizationKeys.WIN_POPUP_NEXT.Localize()));
    }

    /// <summary>
    /// The second case closes the object early with an empty list of tours and opens a comment over
    /// the rest. The other two misspell a key and leave the JSON well formed.
    /// </summary>
    [Theory]
    [InlineData("world.json", "\"levels\"", "\"lavels\"")]
    [InlineData("world.json", "\"tours\": [", "\"tours\": [], \"name\": \"none\" } /*")]
    [InlineData("configurations/table_+abtest+qel.product_costs.json", "\"column\"", "\"colunm\"")]
    public void TheGameAsksUntilAFileThatItNeedsIsMended(string file, string text, string with)
    {
        content.Replace(file, text, with);
        game.Play();
        game.StepUntil(() => Application.Scenes.FindNode("Loading failed") is not null);
        // Only the last extension is cut off, so the third case looks for
        // "table_+abtest+qel.product_costs" in the log.
        game.ExpectError(Path.GetFileNameWithoutExtension(file));
        // Two empty strings put the shipped file back. This happens while the question is on the
        // screen, so "Try again" has to read the file anew.
        content.Replace(file, "", "");
        Player.Click(Player.CentreOf(Application.Scenes.FindNode("Try again")!));
        WaitForMap();
    }

    /// <summary>Another program has it: whoever began without it would lose it.</summary>
    [Fact]
    public void NobodyPlaysUntilHisSavesCanBeRead()
    {
        game.Play();
        WaitForMap();
        // Makes the save differ from a new player's: the 1500 at the end are these 500 on top of
        // the 1000 he had, so a wallet begun afresh would be noticed.
        TestWallet.Credit(ProductIds.Coins, 500);
        game.Close();
        var before = game.ReadDisk();
        var save = Assert.Single(before.Keys, file => file.EndsWith("Wallet/u@s"));
        // FileShare.None keeps the file from being opened elsewhere until the block ends, which
        // stands for the other program.
        using (new FileStream(save, FileMode.Open, FileAccess.ReadWrite, FileShare.None))
        {
            GameStart.Play();
            game.Pass(1.5);
            // The question must not come at once: a lock that lasts only a moment should pass
            // unseen. The same holds again after "Try again".
            Assert.Null(Application.Scenes.FindNode("Loading failed"));
            game.StepUntil(() => Application.Scenes.FindNode("Loading failed") is not null);
            Player.Click(Application.Scenes.FindNode("Try again")!);
            game.Pass(1.5);
            Assert.Null(Application.Scenes.FindNode("Loading failed"));
            game.StepUntil(() => Application.Scenes.FindNode("Loading failed") is not null);
            Player.Click(Application.Scenes.FindNode("Leave")!);
            game.Step(2);
            Assert.True(Application.Current.WantsToQuit);
            game.Close();
            // This start begins under the lock and is left waiting. Once the block has freed the
            // file it reaches the map without any click.
            GameStart.Play();
            game.Pass(1);
        }

        // Read after the block, as the lock would refuse this too. Equal bytes prove that none of
        // the starts wrote over the save.
        Assert.Equal(before[save], File.ReadAllBytes(save));
        WaitForMap();
        Assert.Equal(1500, TestWallet.GetAmount(ProductIds.Coins));
    }

    [Theory]
    [InlineData("map/Tour1_Info.json")]
    [InlineData("world.json")]
    public void AMissingFileIsFoundWhenItIsBack(string file)
    {
        content.Delete(file);
        game.Play();
        game.StepUntil(() => Application.Scenes.FindNode("Loading failed") is not null);
        game.ExpectError(Path.GetFileNameWithoutExtension(file));
        content.Replace(file, "", "");
        Player.Click(Player.CentreOf(Application.Scenes.FindNode("Try again")!));
        WaitForMap();
    }

    /// <summary>A player whose tour is broken plays on in the one before; only without any tour does the game ask.</summary>
    [Fact]
    public void ATourThatCantBeReadLeadsToTheOneBeforeIt()
    {
        game.Play();
        WaitForMap();
        var (world, tour, profile) = (WorldLayoutService.Instance, StartUp.Instance.tour, PlayerDataService.Instance.PlayerData.Profile);
        content.Replace("map/Tour2_Info.json", "{", "[");
        Load(34);
        // Level 34 lies in the second tour, which can't be read. The player is set back to 29 in
        // Tour1, while his furthest level stays 34, so he loses no progress.
        Assert.Equal((false, "Tour1", 29, 34), (tour.HasFailed, world.visibleTourLayout.Value!.TourLabel, profile.CurrentLevelNumberIndex, profile.MaximumUnlockedLevelIndex));

        // Now the load as a whole fails: Tour2 and level 34 stay as they were set, and only
        // HasFailed and the log tell of it.
        tour.FailsToLoad = true;
        Load(34);
        Assert.Equal((true, "Tour2", 34), (tour.HasFailed, world.currentTourLayout.Value!.TourLabel, profile.CurrentLevelNumberIndex));
        game.ExpectError("tours fail to load");

        void Load(int level)
        {
            profile.SetMaximumUnlockedLevel(level);
            profile.SetCurrentLevelNumber(level);
            // Points at the second tour before each load, because a load may leave another one
            // behind, as the first does here.
            world.currentTourLayout.Value = world.WorldLayoutData!.Tours[1];
            var loading = ResumableSurrogate.StartResumable(tour.LoadEnumerator())!;
            game.StepUntil(() => !loading.IsRunning);
        }
    }

    /// <summary>
    /// Both conditions are needed: the map can have the focus while the overlay still holds back
    /// input, and a click would then be lost.
    /// </summary>
    private void WaitForMap() => game.StepUntil(() => StateIdentifier.SagaMapState.IsFocused() && !BlackOverlayService.Instance.IsBlockingInput);

    /// <summary>
    /// Goes the player's way: Return on the map opens the level's card, and its first button is
    /// clicked. It doesn't wait for the match, since some callers expect a ready one and others the
    /// notice of a failure.
    /// </summary>
    private void StartMatch()
    {
        game.Play();
        WaitForMap();
        Player.Tap(KeyCode.Return);
        game.StepUntil(StateIdentifier.InfoPopupState.IsFocused);
        game.Pass(1);
        Player.Click(Application.Scenes.FindNode("Content")!.GetComponentsInChildren<Button>()[0].Node);
    }
}
