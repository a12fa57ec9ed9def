/*
 * Plays the game against a server that publishes new content, and checks which version it uses
 * when one is broken, withdrawn, damaged on the disk or meant for another build. Version 1 is what
 * came with the build, and each Publish counts one further. A newer version is fetched first,
 * which IsReady tells, and comes into use on the way back from a match, which is why the tests
 * wait for IsReady, call PlayMatch and only then look at Version. The name of London serves as a
 * mark, since it differs between the versions.
 */
using Korvelin.Economy.Lives;
using Korvelin.Localization;
using Korvelin.Persistence;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Start;

/// <summary>Content that can't be played must cost nobody his game.</summary>
public sealed class ContentTrialTests : IDisposable
{
    private const string World = "world.json";

    private readonly PublishedContent published = new();

    /// <summary>
    /// Looked up anew at each call, so it follows the texts of the version now in use.
    /// </summary>
    private static string London => LocalizationKeys.CITY_NAME_LONDON.Localize();

    public void Dispose() => published.Dispose();

    /// <summary>
    /// The languages table has null because no log text is asked of that case; the fallback to
    /// version 1 is checked all the same.
    /// </summary>
    [Theory]
    [InlineData("configurations/table_languages.json", "[", "{", null)]
    [InlineData(World, "\"levels\"", "\"lavels\"", "world")]
    [InlineData("texts/en_text.json", "{", "[", "there is no English")]
    public void ABrokenVersionGivesWayToTheOneBeforeAndAGoodOneIsTaken(string file, string text, string with, string? error)
    {
        published.PlayToMap();
        published.Publish(file, text, with);
        published.StepUntil(() => PublishedContent.IsReady, 20);
        published.PlayMatch();
        // Version 2 was fetched and tried after the match, and given up again. Both the number and
        // the text must be those of version 1.
        Assert.Equal((1, "London"), (PublishedContent.Version, London));
        if (error is not null)
        {
            published.Game.ExpectError(error);
        }

        // Puts the broken file back in order before the next Publish. That one becomes 3, not 2,
        // since the broken version has used up its number.
        published.Change(file, "", "");
        published.Publish("texts/en_text.json", "\"London\"", "\"Londinium\"");
        published.StepUntil(() => PublishedContent.IsReady, 20);
        published.PlayMatch();
        Assert.Equal((3, "Londinium"), (PublishedContent.Version, London));

        // Nothing is left of the other versions.
        published.Game.Step();
        // Just one catalog may remain: neither that of the broken version 2 nor a second one
        // beside it.
        Assert.Equal(["catalog_3.json"], Directory.GetFiles(PublishedContent.Cache, "catalog_*", SearchOption.AllDirectories).Select(Path.GetFileName));
        // On the server only names of 64 characters are bundles, so other files are left out. Both
        // lists are sorted, because GetFiles promises no order.
        Assert.Equal(
            Directory.GetFiles(Path.Combine(published.ServerFolder, "3")).Select(Path.GetFileName).Where(name => name!.Length == 64).Order(),
            Directory.GetFiles(Path.Combine(PublishedContent.Cache, "bundles")).Select(Path.GetFileName).Order());
    }

    /// <summary>The map stands with it, and so it counted as good. Without the second table not even the level's card can tell the rules.</summary>
    [Theory]
    [InlineData("failsCounterSettings")]
    [InlineData("pocketRewards")]
    public void AVersionThatFailsInAMatchGivesWayToTheOneBefore(string name)
    {
        var table = $"configurations/table_{name}.json";
        // A good version 2 comes before the broken 3, so that the test can tell a step back by one
        // from a fall back to the build's version 1.
        published.Publish("texts/en_text.json", "\"London\"", "\"Londinium\"");
        published.PlayToMap();
        Take(2);
        // Puts an empty array before the table, so the file is no longer one JSON value.
        published.Publish(table, "[", "[] [");
        Take(3);

        // Version 3 has already brought up the map here. The fault shows itself only when a match
        // is asked for from the level's card.
        StateIdentifier.InfoPopupState.Enter();
        published.StepUntil(StateIdentifier.InfoPopupState.IsFocused);
        Popup.GetInstance<LevelInfoPopup>(StateIdentifier.InfoPopupState)!.OnPlayButtonClicked();
        published.StepUntil(StateIdentifier.DownloadFailedState.IsFocused);
        published.Game.ExpectErrors($"table \"{name}\"");
        published.Game.Pass(1);
        Player.Click(Application.Scenes.FindNode(LocalizationKeys.DOWNLOAD_POPUP_OK.Key)!.GetComponentInChildren<Button>()!.Node);
        published.StepUntil(() => PublishedContent.HasMap, 30);
        Assert.Equal((2, "Londinium"), (PublishedContent.Version, London));
        published.PlayMatch();
        published.Game.Pass(10);
        // Version 3 is still the latest on the server, yet after a match and a wait it must not
        // have been fetched a second time.
        Assert.Equal((2, false), (PublishedContent.Version, PublishedContent.IsReady));

        // Also for the next start, and until there is a better one.
        published.Game.Close();
        published.PlayToMap();
        Assert.Equal(2, PublishedContent.Version);
        // What was refused is the number 3, not the table: mended and published as 4, it is taken.
        published.Change(table, "", "");
        published.Publish();
        Take(4);

        void Take(int version)
        {
            published.StepUntil(() => PublishedContent.IsReady, 20);
            published.PlayMatch();
            Assert.Equal(version, PublishedContent.Version);
        }
    }

    /// <summary>It crashes the game before the map stands, each time.</summary>
    [Fact]
    public void AfterThreeTriesAVersionIsPassedOver()
    {
        published.PlayToMap();
        published.Publish("texts/en_text.json", "\"London\"", "\"Londinium\"");
        published.StepUntil(() => PublishedContent.IsReady, 20);
        // With no network the three starts can only use what lies on the disk, so nothing else
        // changes between them.
        published.HasNetwork = false;
        published.Game.Close();
        for (var tries = 1; tries <= 3; tries++)
        {
            published.Play();
            // Waits for both: version 2 in use and the loading scene still up. Killed there, the
            // game never reaches the map that would prove the version good.
            published.StepUntil(() => PublishedContent.Version == 2 && PublishedContent.Scene == LoadingScene.Name);
            published.Game.Kill();
        }

        // The server offers version 2 again, but after three failed starts it must neither be used
        // nor fetched.
        published.HasNetwork = true;
        published.PlayToMap();
        published.Game.Pass(20);
        Assert.Equal((1, false), (PublishedContent.Version, PublishedContent.IsReady));

        published.Publish("texts/en_text.json", "\"London\"", "\"Londres\"");
        published.StepUntil(() => PublishedContent.IsReady, 20);
        published.PlayMatch();
        Assert.Equal((3, "Londres"), (PublishedContent.Version, London));
    }

    /// <summary>Any other number is taken, but nothing that is older than the build.</summary>
    [Theory]
    [InlineData("2", 2)]
    [InlineData("1", 1)]
    [InlineData("0", 3)]
    public void AVersionIsTakenBack(string latest, int expected)
    {
        // Both versions are there before the first start, so the game goes from 1 straight to 3.
        published.Publish("texts/en_text.json", "\"London\"", "\"Londinium\"");
        published.Publish("texts/en_text.json", "\"London\"", "\"Londres\"");
        published.PlayToMap();
        published.StepUntil(() => PublishedContent.IsReady, 20);
        published.PlayMatch();
        Assert.Equal(3, PublishedContent.Version);

        // The server names its current version in this file. "2" and "1" lead back to those, but
        // "0" is below the build's 1 and is ignored, so 3 stays.
        File.WriteAllText(Path.Combine(published.ServerFolder, "latest.txt"), latest);
        published.Game.Pass(20);
        published.PlayMatch();
        Assert.Equal(expected, PublishedContent.Version);
        // The choice must outlast a restart, and not only hold for the running game.
        published.Game.Close();
        published.PlayToMap();
        Assert.Equal(expected, PublishedContent.Version);
    }

    /// <summary>It waited to be put in place, and lies on the disk.</summary>
    [Fact]
    public void AVersionThatWasTakenBackInTimeNeverComes()
    {
        published.PlayToMap();
        published.Publish("texts/en_text.json", "\"London\"", "\"Londinium\"");
        published.StepUntil(() => PublishedContent.IsReady, 20);
        // Version 2 is fetched but not yet in use. Naming 1 again has to withdraw it, which shows
        // as IsReady turning false.
        File.WriteAllText(Path.Combine(published.ServerFolder, "latest.txt"), "1");
        published.StepUntil(() => !PublishedContent.IsReady, 20);
        // Without a network the next start can't ask the server again, so it must have been noted
        // on the disk that version 2 is withdrawn.
        published.HasNetwork = false;
        published.Game.Close();
        published.PlayToMap();
        Assert.Equal((1, "London"), (PublishedContent.Version, London));
    }

    /// <summary>Whoever edits the content sees it, whatever he has fetched before.</summary>
    [Fact]
    public void ANewerBuildPlaysItsOwnContent()
    {
        published.PlayToMap();
        published.Publish("texts/en_text.json", "\"London\"", "\"Londinium\"");
        published.StepUntil(() => PublishedContent.IsReady, 20);
        published.PlayMatch();
        published.Game.Close();
        // The build now has the same number as the version fetched before. At equal numbers the
        // build's own content wins: version 2, but "London", and nothing waits to replace it.
        published.SetNumberOfBuild("2");
        published.PlayToMap();
        published.Game.Pass(10);
        Assert.Equal((2, "London", false), (PublishedContent.Version, London, PublishedContent.IsReady));
    }

    /// <summary>He has fetched other content before, and perhaps not seen it yet.</summary>
    [Theory]
    [InlineData(true, true, 2)]
    [InlineData(true, false, 1)]
    [InlineData(false, false, 1)]
    public void WithoutAServerADeveloperSeesHisOwnFolder(bool wasInPlace, bool hasServer, int expected)
    {
        // Set before the game is closed and played again, so the start under test is already that
        // of a development build.
        published.Game.IsDevelopmentBuild = true;
        published.Game.Close();
        published.PlayToMap();
        published.Publish("texts/en_text.json", "\"London\"", "\"Londinium\"");
        published.StepUntil(() => PublishedContent.IsReady, 20);
        // Otherwise the version stays fetched but not in use, the third case. Without a server
        // both end at 1, the developer's own content.
        if (wasInPlace)
        {
            published.PlayMatch();
        }

        published.HasNetwork = hasServer;
        published.Game.Close();
        published.PlayToMap();
        Assert.Equal((expected, false), (PublishedContent.Version, PublishedContent.IsReady));
    }

    /// <summary>Each server counts its versions by itself.</summary>
    [Theory]
    [InlineData("texts/en_text.json", "\"London\"", "\"Londinium\"", 2)]
    [InlineData("configurations/table_languages.json", "[", "{", 1)]
    public void AnotherServerHasOtherContent(string file, string text, string with, int first)
    {
        // The first case leaves a good version 2 of this server on the disk, the second a refused
        // one. Neither may count for the second server's version 2, which has the same number but
        // other content.
        published.Address = "https://first.example";
        published.Publish(file, text, with);
        published.PlayToMap();
        published.StepUntil(() => PublishedContent.IsReady, 20);
        published.PlayMatch();
        Assert.Equal(first, PublishedContent.Version);

        published.Game.Close();
        published.ReplaceServer();
        // Mends what the first case changed or the second broke, so the new server's version 2
        // differs only in "Londres".
        published.Change(file, "", "");
        published.Publish("texts/en_text.json", "\"London\"", "\"Londres\"");
        published.Address = "https://second.example";
        published.PlayToMap();
        // Until the new server's version has been fetched, the build's content is used and not
        // what the first server gave.
        Assert.Equal((1, "London"), (PublishedContent.Version, London));
        published.StepUntil(() => PublishedContent.IsReady, 20);
        published.PlayMatch();
        Assert.Equal((2, "Londres"), (PublishedContent.Version, London));
    }

    [Fact]
    public void ADeletedOrDamagedCacheIsFetchedAgain()
    {
        published.PlayToMap();
        published.Publish("texts/en_text.json", "\"London\"", "\"Londinium\"");
        published.StepUntil(() => PublishedContent.IsReady, 20);
        published.PlayMatch();
        var (bundles, text) = (Path.Combine(PublishedContent.Cache, "bundles"), "Londinium");

        // A level that is damaged while the game runs.
        var level = Directory.GetFiles(bundles).Single(file => File.ReadAllText(file) == File.ReadAllText(Path.Combine(DamagedContent.Shipped, "levels/Level_03 Layout.json")));
        // The level was found by its text, as the test compares contents and not names. The write
        // leaves a file that is there but no longer matches.
        File.WriteAllText(level, "{");
        Assert.Throws<ContentException>(() => Application.Content.ReadText("levels/Level_03 Layout.json"));
        // The first read fails, and that is enough to have the file fetched again: after the wait
        // the same read succeeds. IsReady stays false, because a repair is no new version.
        published.Game.Pass(10);
        Assert.Equal(("{", false), (Application.Content.ReadText("levels/Level_03 Layout.json")[..1], PublishedContent.IsReady));

        // A world that is damaged between two starts: the game begins with what came with the build, by itself.
        published.Game.Close();
        File.WriteAllText(Directory.GetFiles(bundles).Single(file => File.ReadAllText(file) == File.ReadAllText(Path.Combine(DamagedContent.Shipped, World))), "{");
        published.PlayToMap();
        // One damaged file makes the start pass over the whole of version 2 and use the build's
        // content, instead of mixing the two.
        Assert.Equal(1, PublishedContent.Version);
        published.Game.ExpectError("damaged");
        Heal();

        published.Game.Close();
        Directory.Delete(PublishedContent.Cache, recursive: true);
        published.PlayToMap();
        Assert.Equal((1, "London"), (PublishedContent.Version, London));
        Heal();

        // Both kinds of damage must end alike: version 2 is fetched once more and comes into use
        // after a match.
        void Heal()
        {
            published.StepUntil(() => PublishedContent.IsReady, 20);
            published.PlayMatch();
            Assert.Equal((2, text), (PublishedContent.Version, London));
        }
    }

    [Fact]
    public void AFullDiskKeepsTheGameAsItIs()
    {
        // Set before the first start, so the very first look at the server already meets the full
        // disk.
        published.Disk = new FullDisk();
        published.Publish("texts/en_text.json", "\"London\"", "\"Londinium\"");
        published.PlayToMap();
        published.Game.Pass(20);
        Assert.False(PublishedContent.IsReady);
        // The space is checked before anything large is fetched: not one bundle may have been
        // asked for.
        Assert.DoesNotContain(published.Wire.Requests, Wire.IsBundle);
    }

    /// <summary>Somebody has played on a computer with more levels.</summary>
    [Fact]
    public void ASaveMayBeFurtherThanTheContent()
    {
        published.PlayToMap();
        var (profile, last) = (PlayerDataService.Instance.PlayerData.Profile, WorldLayoutService.Instance.WorldLayoutData!.LastLevelIndex);
        // Seven levels beyond the last there is. After the restart the current level is brought
        // down to the last one, but the furthest stays, so nothing is lost should the content
        // grow.
        profile.SetMaximumUnlockedLevel(last + 7);
        profile.SetCurrentLevelNumber(last + 7);
        published.Game.Close();
        published.PlayToMap();
        // Fetched again because the restart has loaded the player's data anew; the old object
        // would still show the values set above.
        profile = PlayerDataService.Instance.PlayerData.Profile;
        Assert.Equal((last + 7, last), (profile.MaximumUnlockedLevelIndex, profile.CurrentLevelNumberIndex));
        published.PlayMatch();
    }

    /// <summary>
    /// Only the first address has content. With the others the game must still reach the map, on
    /// what came with the build.
    /// </summary>
    [Theory]
    [InlineData("http://127.0.0.1:4715/content", true)]
    [InlineData("http://127.0.0.1:4715/nowhere", false)]
    [InlineData("nowhere", false)]
    public void ADeveloperMayBeAskedForHisServer(string address, bool isThere)
    {
        published.Game.IsDevelopmentBuild = true;
        published.Game.Close();
        // Puts the new settings right after the opening brace, so that the rest of the file stays
        // as it is.
        published.ChangeBuild("kv_settings.json", "{", "{ \"WaitForDebugIpInput\": true, \"DataStorageEndpoint\": \"http://\", ");
        published.Publish("texts/en_text.json", "\"London\"", "\"Londinium\"");
        published.Address = "";
        published.Play();
        published.StepUntil(() => Application.Scenes.FindNode("Content server") is not null);
        published.Game.Pass(2);
        Player.Type(address);
        Player.Tap(KeyCode.Return);
        published.StepUntil(() => PublishedContent.HasMap);
        published.Game.Pass(10);
        Assert.Equal(isThere, PublishedContent.IsReady);
    }

    [Fact]
    public void WhoHasNoLifeLeftIsToldSoAfterNewContentToo()
    {
        published.PlayToMap();
        // Makes the next way back to the map lead through the update of content, without a new
        // version on the server.
        StartUp.Instance.contentUpdateCheck.ToggleContentUpdate();
        new JumpToLevelCommand(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(0)!).Execute();
        published.StepUntil(() => GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true });
        // Takes the lives during the match, so that the lack of them is first met after the
        // update. Five are asked for, but the count stops at zero.
        LivesService.Instance.SubtractLives(5, allowBellowZero: false, forceResetTimer: false);
        LevelCommands.Instance.leave.Execute();
        published.StepUntil(() => StateIdentifier.SagaMapState.IsOpen() && StateIdentifier.OutOfLivesPopupState.IsFocused(), 20);
    }

    [Fact]
    public void DevelopersSeeTheWayToNewContentOnce()
    {
        published.PlayToMap();
        var scenes = new List<string>();
        Application.Scenes.Loaded += (scene, _) => scenes.Add(scene.Name);
        StartUp.Instance.contentUpdateCheck.ToggleContentUpdate();
        published.PlayMatch();
        published.PlayMatch();
        // The first match returns by way of ContentUpdate and Loading, the second straight to the
        // map, so the switch works only once.
        Assert.Equal(["Gameplay", "ContentUpdate", "Loading", "SagaMap", "Gameplay", "SagaMap"], scenes);
    }

    private sealed class FullDisk : Disk
    {
        /// <summary>
        /// 100 &lt;&lt; 20 is 104,857,600 bytes, or 100 MiB. The disk is not empty of space, but
        /// the game must count this as too little.
        /// </summary>
        public override long GetFreeSpace(string folder) => 100 << 20;
    }
}
