/*
 * Checks the questions that offers ask about the player and the decision trees built on them. The
 * constructor starts a game and gives the player fixed facts: levels, an ID, a cue and four text
 * properties. The tests then ask PromoManager.DataAccessDelegate by the Id of a TargetingKey, or
 * read a tree from JSON and run it with Process. One of them carries a kept answer through a
 * restart, and the last covers the text for the time left.
 */
using Korvelin.Analytics;
using Korvelin.PromoSystem;
using Korvelin.Rackmoor.Promos;
using Rackmoor.Scenes;

namespace Tests.Game.Promotions;

/// <summary>What offers can ask about the player, and what they make of the answers.</summary>
public sealed class TargetingTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public TargetingTests()
    {
        new StoreCustomer(game).Start(game.OpenWhole);
        // Position 0 of this ID answers 97, the code of 'a', and its last digit 50, the code of
        // '2'. Position 4 is past its end and gives -1, as a negative one does.
        PlayerDataService.Instance.PlayerData.SetVandrelUserID("abc2");
        // Answers are one higher than the profile's numbers: this 8 is answered as 9, the 4 below
        // as 5.
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(8);
        PlayerDataService.Instance.PlayerData.Profile.SetCurrentLevelNumber(4);
        TestWallet.Credit("cue:jade", 1);
        // The values go in as text and are converted when asked for: "word" gives 0 as an integer,
        // and "TRUE" counts as true.
        foreach (var (name, value) in new[] { ("whole", "12"), ("part", "2.5"), ("word", "blue"), ("flag", "TRUE") })
        {
            RuntimeProperties.Instance.SetStringUserProperty(name, value);
        }
    }

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("MaxUnlockedLevel", 9)]
    [InlineData("LastPlayedLevel", 5)]
    [InlineData("UserIdLastDigit", 50)]
    [InlineData("UserIdAtPosition", 97, 0)]
    [InlineData("UserIdAtPosition", -1, 4)]
    [InlineData("UserIdAtPosition", -1, -1)]
    [InlineData("CoinBalance", 1000)]
    [InlineData("ProductAmount", 1, "cue:jade")]
    [InlineData("OwnsCue", true, "cue:jade")]
    [InlineData("OwnsCue", false, "cue:flame")]
    [InlineData("OwnsCue", false, "no such cue")]
    [InlineData("Localization", "en")]
    [InlineData("LoginType", "guest")]
    [InlineData("FailsCounter", 0)]
    [InlineData("ABTest", "Control", "no such test")]
    [InlineData("IsInfiniteLivesActive", false)]
    [InlineData("RandomInteger", 3, 3, 3)]
    [InlineData("VandrelIntProperty", 12, "whole")]
    [InlineData("VandrelIntProperty", 0, "word")]
    [InlineData("VandrelFloatProperty", 2.5f, "part")]
    [InlineData("VandrelFloatProperty", 0f, "none")]
    [InlineData("VandrelStringProperty", "blue", "word")]
    [InlineData("VandrelStringProperty", "default", "none")]
    [InlineData("VandrelBoolProperty", true, "flag")]
    [InlineData("VandrelBoolProperty", false, "none")]
    public void EachQuestionHasAnAnswer(string name, object answer, params object[] parameters) =>
        Assert.Equal(answer, PromoManager.DataAccessDelegate.Execute(TargetingKey.Find(name)!.Id, parameters));

    /// <summary>What a tree compares is what its question gives.</summary>
    [Fact]
    public void EachAnswerIsOfItsType()
    {
        foreach (var key in TargetingKey.All)
        {
            var parameters = key.Parameters.Select(type => type == typeof(int) ? (object)0 : "coin").ToArray();
            Assert.IsType(key.Answer, PromoManager.DataAccessDelegate.Execute(key.Id, parameters));
        }
    }

    /// <summary>
    /// Level 9 misses the minimum of 10 but fits 9 to 9, so the first tree gives 2. In the second
    /// it is above 8, and "else" leads on to another question. 2.5 still passes a minimum of 2.504,
    /// whereas text must match in its case, too.
    /// </summary>
    [Theory]
    [InlineData("""{ "ask": "MaxUnlockedLevel", "when": [{ "min": 10, "then": 1 }, { "min": 9, "max": 9, "then": 2 }], "else": 3 }""", 2)]
    [InlineData("""{ "ask": "MaxUnlockedLevel", "when": [{ "max": 8, "then": 1 }], "else": { "ask": "OwnsCue", "of": "cue:jade", "when": [{ "is": true, "then": 4 }], "else": 5 } }""", 4)]
    [InlineData("""{ "ask": "VandrelFloatProperty", "of": "part", "when": [{ "min": 2.504, "then": 1 }], "else": 2 }""", 1)]
    [InlineData("""{ "ask": "VandrelStringProperty", "of": "word", "when": [{ "is": "Blue", "then": 1 }, { "is": "blue", "then": 2 }], "else": 3 }""", 2)]
    [InlineData("7", 7)]
    public void ATreeLeadsToOneValue(string tree, int value) => Assert.Equal(value, OfferStage.Read<DataAccess<int>>(tree).Process());

    /// <summary>Also after a restart, as long as an offer asks for it.</summary>
    [Fact]
    public void AKeptAnswerStaysUntilItsEventComes()
    {
        const string Tree = """{ "ask": "MaxUnlockedLevel", "keep": "level", "until": ["ON_LEVEL_LOST_EVENT"], "when": [{ "is": 9, "then": true }], "else": false }""";
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        // The offer has to name "level" among its persistence keys, the same key under which the
        // tree keeps its answer.
        var config = OfferStage.Read<OfferConfig>($$"""{ "persistenceKeyIds": ["level"], "isVisible": {{Tree}} }""");
        PromoManager.LoadCampaign([config]);
        Assert.True(config.IsVisible.Process());
        profile.SetMaximumUnlockedLevel(20);
        Assert.True(config.IsVisible.Process());

        new StoreCustomer(game).Start(game.RestartWhole);
        // Asked afresh, the level would be 21, so a true below can only come from the kept 9.
        PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(20);
        Assert.True(OfferStage.Read<DataAccess<bool>>(Tree).Process());
        PromoManager.Publish("ON_LEVEL_LOST_EVENT");
        Assert.False(OfferStage.Read<DataAccess<bool>>(Tree).Process());
    }

    /// <summary>
    /// The last number limits the units written, counted from the largest that isn't zero. What is
    /// left over is cut off, not rounded: 47 hours and 59 minutes in one unit are "47h". Under two
    /// days the hours take in the day, so 1 day and 5 hours begin with "29h".
    /// </summary>
    [Theory]
    [InlineData(9, 5, 3, 7, 2, "1w 2d")]
    [InlineData(9, 5, 3, 7, 3, "1w 2d 05h")]
    [InlineData(7, 0, 0, 0, 2, "1w 0d")]
    [InlineData(2, 5, 0, 0, 2, "2d 05h")]
    [InlineData(1, 5, 0, 0, 3, "29h 00m 00s")]
    [InlineData(1, 23, 59, 0, 1, "47h")]
    [InlineData(0, 0, 0, 45, 2, "45s")]
    public void TimeLeftIsWrittenShort(int days, int hours, int minutes, int seconds, int units, string text) =>
        Assert.Equal(text, PromoManager.TimerDelegate.GetTimeLeftString(new(days, hours, minutes, seconds), units));
}
