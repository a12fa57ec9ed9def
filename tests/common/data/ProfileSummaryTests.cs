/*
 * Checks two short forms of a player's data: the summary, which must come back from its text
 * unchanged, and the public progress, compared as literal text. The constructor opens a headless
 * game with a PlayerDataService, and the tests then change the PlayerData found through
 * PlayerDataService.Instance before writing it out. Dispose closes that game.
 */
using Korvelin.Economy.Lives;
using Rackmoor;

namespace Tests.Common.Data;

public sealed class ProfileSummaryTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public ProfileSummaryTests() => game.Open(new PlayerDataService());

    public void Dispose() => game.Dispose();

    [Fact]
    public void ASummaryTellsOfTheSaveWithoutTheSave()
    {
        var player = PlayerDataService.Instance.PlayerData;
        player.SetVandrelUserID("ann");
        player.Profile.SetTotalStars(7);
        player.Profile.SetMaximumUnlockedLevel(4);
        player.MetaGame.AddCrownForLevel(2);
        player.MetaGame.LivesServiceData.ActiveModifiers.Add(new InfiniteLivesModifier(60, default, CombineOperation.Add));

        var text = RecordText.Write(player.GenerateSummary());
        var read = new ProfileSummary();
        RecordText.Read(text, read);

        // The text names the element's class, which is how the reader can create an
        // InfiniteLivesModifier again.
        Assert.Contains($"\"$type\":\"{typeof(InfiniteLivesModifier).FullName}\"", text);
        // The last number counts crowns, so one crown for level 2 gives 1.
        Assert.Equal(("ann", 7, 4, 1), (read.VandrelUserID, read.TotalStars, read.MaximumUnlockedLevel, read.TotalEarnedCrows));
        Assert.IsType<InfiniteLivesModifier>(Assert.Single(read.ActiveModifiers));
        Assert.Equal(text, RecordText.Write(read));

        // The wallet is not filled by reading the text: coins stay 0 until SetWalletData hands the
        // amounts over.
        Assert.Equal(0, read.GetCoins());
        read.SetWalletData(new Dictionary<string, long> { ["coin"] = 250 });
        Assert.Equal((250, false), (read.GetCoins(), read.TryGetValueFromWallet("life", out _)));
    }

    [Fact]
    public void FriendsSeeWhatThePlayerHasReached()
    {
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        Assert.Equal(
            "{\"maximumUnlockedLevel\":0,\"totalAccuracy\":0,\"cushionShots\":0,\"comboShots\":0,\"multiShots\":0,\"highestPotStreak\":0,\"totalStars\":0,"
                + "\"totalCitiesCleared\":0,\"cueProductID\":\"cue:beginner\",\"ballsPotted\":0,\"totalCrowns\":0}",
            Write());

        profile.IncreaseTotalShots();
        profile.IncreaseTotalShots();
        profile.IncreaseTotalShots();
        profile.IncreaseTotalBallPottedForAccuracy();
        profile.IncreaseComboShots();
        // One ball potted in three shots is 33.33 percent, written with one decimal.
        Assert.Contains("\"totalAccuracy\":33.3,\"cushionShots\":0,\"comboShots\":1,", Write());

        static string Write() => RecordText.Write(PlayerDataService.Instance.PlayerData.GeneratePublicProgress());
    }
}
