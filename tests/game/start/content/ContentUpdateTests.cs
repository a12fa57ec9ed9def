using Korvelin.Localization;
using Korvelin.Rackmoor.TimeManagement;
using Rackmoor;
using Rackmoor.Services.Content;

namespace Tests.Game.Start;

/// <summary>New content on its way from the one who makes it to the one who plays.</summary>
public sealed class ContentUpdateTests : IDisposable
{
    private readonly PublishedContent published = new();

    /// <summary>The number of the version, a text of it and a price. All of them are those of one version.</summary>
    private static (int Version, string Text, long Price) Content =>
        (PublishedContent.Version, LocalizationKeys.DLC_INSTALL_UPDATE_TEXT.Localize(), EconomyWrapper.CoinPrice("buy_undo"));

    private static readonly (int, string, long) Old = (1, "New levels are being set up", 100);

    private static readonly (int, string, long) New = (2, "Just a moment", 99);

    public void Dispose() => published.Dispose();

    [Fact]
    public void NewContentComesAfterAMatchAndStays()
    {
        published.PlayToMap();
        var scenes = new List<string>();
        Application.Scenes.Loaded += (scene, _) => scenes.Add(scene.Name);
        published.PlayMatch(() =>
        {
            Publish();
            published.StepUntil(() => PublishedContent.IsReady, 20);
            Assert.Equal(Old, Content);
        });
        Assert.Equal(["Gameplay", "ContentUpdate", "Loading", "SagaMap"], scenes);
        Assert.Equal(New, Content);

        published.HasNetwork = false;
        published.Game.Close();
        published.PlayToMap();
        Assert.Equal(New, Content);
    }

    /// <summary>Whoever has won the last level waits for new ones on the map.</summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhatWasFetchedComesAtTheNextStart(bool hasNetwork)
    {
        published.PlayToMap();
        Publish();
        published.StepUntil(() => PublishedContent.IsReady, 20);
        published.HasNetwork = hasNetwork;
        published.Game.Close();
        published.PlayToMap();
        published.Game.Pass(10);
        Assert.Equal((New, false), (Content, PublishedContent.IsReady));
    }

    /// <summary>Only a server on the own machine is asked again and again.</summary>
    [Fact]
    public void APlayersGameAsksWhenItStartsAndAfterALongPause()
    {
        published.Address = "https://rackmoor.example";
        published.PlayToMap();
        Publish();
        published.Game.Pass(60);
        Assert.False(PublishedContent.IsReady);

        Pause();
        published.StepUntil(() => PublishedContent.IsReady, 20);
        Assert.Equal(2, published.Wire.Requests.Count(path => path == $"/content/{Publisher.Generation}/latest.txt"));

        Pause();
        published.StepUntil(() => Content == New && PublishedContent.HasMap, 20);

        void Pause()
        {
            published.Game.SetPaused(true);
            published.Game.Jump(TimeSpan.FromHours(1));
            published.Game.SetPaused(false);
        }
    }

    /// <summary>The network came too late for the start.</summary>
    [Fact]
    public void AServerThatAnswersLaterIsAskedOnceMore()
    {
        published.Address = "https://rackmoor.example";
        published.HasNetwork = false;
        Publish();
        published.PlayToMap();
        published.Game.Pass(10);
        published.Connect();
        published.PlayMatch(() =>
        {
            TimeService.Instance.UpdateTimeFromServer();
            published.StepUntil(() => PublishedContent.IsReady, 20);
            TimeService.Instance.UpdateTimeFromServer();
            published.Game.Pass(2);
            Assert.Equal(Old, Content);
        });
        Assert.Equal(New, Content);
        Assert.Single(published.Wire.Requests, path => path == $"/content/{Publisher.Generation}/latest.txt");
    }

    public static IEnumerable<object[]> Spoilt =>
        from file in new[] { "latest.txt", "catalog_2.json.gz", "bundle" } from fault in Enum.GetNames<Wire.Fault>() select new object[] { file, fault };

    /// <summary>Nothing half comes of it, and what is whole isn't fetched twice.</summary>
    [Theory]
    [MemberData(nameof(Spoilt))]
    public void ASpoiltAnswerCostsNothingButTime(string file, string fault)
    {
        Publish();
        published.Spoils = (file, Enum.Parse<Wire.Fault>(fault));
        published.PlayToMap();
        published.StepUntil(() => PublishedContent.IsReady, 60);
        Assert.Equal(Old, Content);
        published.PlayMatch();
        Assert.Equal(New, Content);
        Assert.Equal(file == "bundle" ? 3 : 2, published.Wire.Requests.Count(Wire.IsBundle));
    }

    /// <summary>Killed before any of its steps on the disk, the game is the old one or the new one at the next start.</summary>
    [Fact]
    public void AKilledGamePlaysOneVersionOrTheOther()
    {
        // Most files are those of the build. They come with the first version.
        published.PlayToMap();
        published.Publish("texts/de_text.json", "Neue Level werden eingerichtet", "Es gibt Neues");
        published.StepUntil(() => PublishedContent.IsReady, 20);
        published.PlayMatch();

        var disk = new PhotographedDisk(published.Game);
        (published.Disk, published.Watch) = (disk, disk.WatchPreferences);
        published.Game.Close();
        Publish();
        published.PlayToMap();
        published.StepUntil(() => PublishedContent.IsReady, 20);
        published.PlayMatch();
        var newest = (3, New.Item2, New.Item3);
        Assert.Equal(newest, Content);
        Assert.InRange(disk.Photographs.Count, 12, 40);

        published.HasNetwork = false;
        (published.Disk, published.Watch) = (new(), () => { });
        foreach (var photograph in disk.Photographs)
        {
            published.Game.Kill(photograph);
            published.PlayToMap();
            Assert.Contains(Content, new[] { (2, Old.Item2, Old.Item3), newest });
        }
    }

    private void Publish()
    {
        published.Change("texts/en_text.json", "\"New levels are being set up\"", "\"Just a moment\"");
        published.Change("configurations/table_qel.product_costs.json", "\"cost_id\": 12, \"product_id\": 1, \"amount\": 100", "\"cost_id\": 12, \"product_id\": 1, \"amount\": 99");
        published.Publish();
    }
}
