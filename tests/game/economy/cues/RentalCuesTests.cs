using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Economy;

public sealed class RentalCuesTests : IDisposable
{
    private readonly DamagedContent content = new();
    private readonly HeadlessGame game;
    private Action<Action> noVideos = null!;

    public RentalCuesTests()
    {
        game = new(content: content.Folder);
        Open(game.OpenWhole);
        TestWallet.Credit("cue:classic", 1);
        TestWallet.Credit("cue:jester", 1);
        CuesService.Instance.SetCurrentCue(CueData.TwoClassicCue);
    }

    private static RentalCuesService Rentals => RentalCuesService.Instance;

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static string InHand => CuesService.Instance.EquippedCueData!.CueProductId;

    private static int Left => Player.RentalCues.Find(rental => rental.ProductId == "cue:holiday")?.Tries ?? 0;

    public void Dispose()
    {
        game.Dispose();
        content.Dispose();
    }

    [Fact]
    public void ARentedCueIsPlayedForTenMatchesAndThenAskedForOnce()
    {
        Rentals.RentCueWithAd(CueData.HolidayCue);
        for (var match = 1; match <= 10; match++)
        {
            Assert.Equal(("cue:holiday", 11 - match), (InHand, Left));
            GameplayService.Instance.DispatchOnFirstShotTakenEvent();
            Assert.Equal(("cue:holiday", 10 - match), (InHand, Left));
            GameplayService.Instance.DispatchOnMatchEndedEvent();
        }

        Assert.Equal(("cue:classic", 0), (InHand, Player.RentalCues.Count));
        Assert.Equal("Keep this cue?", Ask());
        Answer("Rent");
        Assert.Equal(("cue:holiday", 10), (InHand, Left));
        Assert.Null(Ask());
    }

    /// <summary>Who looks at a level and goes back has not played.</summary>
    [Fact]
    public void AMatchWithoutAShotCostsNothing()
    {
        Rentals.RentCueWithAd(CueData.HolidayCue);
        GameplayService.Instance.DispatchOnMatchEndedEvent();
        Assert.Equal(("cue:holiday", 10), (InHand, Left));
    }

    [Fact]
    public void WhoSaysNoKeepsTheCueThatHeHasChosenSince()
    {
        PlayTheLastMatch();
        CuesService.Instance.SetCurrentCue(CueData.TwentySevenJesterCue);
        Open(game.RestartWhole);
        Assert.Equal("Rent it again?", Ask());
        Answer("No, thanks");
        Assert.Equal("cue:jester", InHand);
        Assert.Null(Ask());
    }

    [Fact]
    public void ACueWhoseLastMatchWasBrokenOffGoesBackWithoutAQuestion()
    {
        Rentals.RentCueWithAd(CueData.HolidayCue);
        SpendAllButOne();
        GameplayService.Instance.DispatchOnFirstShotTakenEvent();
        Rentals.InitializationValidation();
        Assert.Equal("cue:classic", InHand);
        Assert.Null(Ask());
    }

    /// <summary>The player may go back to a newer game, on another computer.</summary>
    [Fact]
    public void AnOlderGameKeepsTheMatchesOfACueThatItDoesNotKnow()
    {
        Rentals.RentCueWithAd(CueData.HolidayCue);
        content.Replace("cues.json", "\"cueProductId\": \"cue:holiday\",", "\"cueProductId\": \"cue:holiday\", \"isAvailable\": false,");
        Open(game.RestartWhole);
        Assert.Equal(("cue:beginner", 10), (InHand, Left));
        Assert.Empty(Rentals.GetActiveRentalCues());
        GameplayService.Instance.DispatchOnFirstShotTakenEvent();
        GameplayService.Instance.DispatchOnMatchEndedEvent();
        StateIdentifier.MainMenuState.Enter();
        StateIdentifier.CueRoomState.Enter();
        game.StepUntil(() => Popup.GetInstance<CueRoomPopup>(StateIdentifier.CueRoomState) is { IsInitialized: true });
        Assert.Null(Ask());

        content.Replace("cues.json", "", "");
        Open(game.RestartWhole);
        Assert.Equal(("cue:holiday", 10), (InHand, Left));
    }

    /// <summary>The other copy knows nothing of the rental.</summary>
    [Fact]
    public void AnotherCopyOfTheSaveIsNotMixedWithTheOldOne()
    {
        var without = RecordText.Write(Player);
        Rentals.RentCueWithAd(CueData.HolidayCue);
        PlayerData.ResetCollections(Player);
        RecordText.Read(without, Player);
        Rentals.RentCueWithAd(CueData.SnowfallCue);
        Assert.Equal(["cue:snowfall"], Player.RentalCues.Select(rental => rental.ProductId));
    }

    [Fact]
    public void WithoutAVideoThereIsNoCue()
    {
        StateIdentifier.MainMenuState.Enter();
        Rentals.WatchVideo = noVideos;
        Rentals.RentCueWithAd(CueData.HolidayCue);
        game.StepUntil(() => Popup.IsOpen(StateIdentifier.NoAdsAvailablePopupState));
        Assert.Equal(("cue:classic", 0), (InHand, Left));
    }

    private static void PlayTheLastMatch()
    {
        Rentals.RentCueWithAd(CueData.HolidayCue);
        SpendAllButOne();
        GameplayService.Instance.DispatchOnFirstShotTakenEvent();
        GameplayService.Instance.DispatchOnMatchEndedEvent();
    }

    private static void SpendAllButOne()
    {
        while (Left > 1)
        {
            Rentals.SubtractCurrentCueRentalUsage();
        }
    }

    /// <summary>What the player is asked before a level; null when he goes straight into it.</summary>
    private string? Ask()
    {
        StateIdentifier.MainMenuState.Enter();
        if (!Rentals.TryToPromptKeepRentingCue(() => { }))
        {
            return null;
        }

        game.StepUntil(() => Popup.IsOpen(StateIdentifier.KeepRentingCuePopupState));
        return Question.GetComponentsInChildren<Label>().Select(label => label.Text).First(text => text.EndsWith('?'));
    }

    private static SceneNode Question => StateIdentifier.KeepRentingCuePopupState.StateSceneNode!;

    private void Answer(string word)
    {
        Question.GetComponentsInChildren<Button>().Find(button => button.Node.GetComponentInChildren<Label>()?.Text == word)!.Click();
        game.StepUntil(() => !StateIdentifier.KeepRentingCuePopupState.IsOpen());
    }

    private void Open(Action start)
    {
        start();
        noVideos = Rentals.WatchVideo;
        Rentals.WatchVideo = static watched => watched();
        TestWallet.Fill();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
    }
}
