/*
 * Plays scripted steps against offers on an OfferStage and compares the states they reach, one
 * letter per step, with an expected string. Play moves the clock, publishes events or ends the
 * game, and Describe turns the state found afterwards into its letter. Besides the life of a
 * single offer, the tests cover a clock set back, the time that remains, damaged saves and
 * triggers that call each other.
 */
using System.Text;
using Korvelin.Persistence;
using Korvelin.PromoSystem;

namespace Tests.Game.Promotions;

/// <summary>How offers come and go, whatever happens to the game meanwhile.</summary>
public sealed class OfferLifeTests : IDisposable
{
    /// <summary>
    /// The sleep counts from the end of the hour, not from when that end is noticed: started at
    /// minute 0, the offer is found asleep at minute 61, and 119 minutes later, at minute 180, it
    /// waits for A again.
    /// </summary>
    private const string Rests = """{ "start": { "events": ["A"] }, "badgeEnd": { "after": "1h" }, "wakeUp": { "after": "2h" } }""";

    private OfferStage stage = new();

    public void Dispose() => stage.Dispose();

    /// <summary>
    /// Each step is played without a restart, with one after each step, and with the game killed after each. Letters stand for the
    /// states: Not yet, waits to Begin, Runs, is Hidden, Sleeps, or is Gone. A trigger that has seen only some of its events is saved when the game ends well.
    /// </summary>
    [Theory]
    [InlineData("{}", "+1 +9000", "RR")]
    [InlineData(Rests, "+1 A +59 +2 A +119 A +2000", "BRRSSBRB")]
    [InlineData("""{ "badgeEnd": { "after": "1h" }, "wakeUp": { "after": "1h" } }""", "+1 +60 +60 +60 +6000", "RSRSS")]
    [InlineData("""{ "badgeEnd": { "after": "1h" } }""", "+1 +61", "RR")]
    [InlineData("""{ "start": { "events": ["A"] }, "kill": { "events": ["K"] }, "reset": { "events": ["Z"] } }""", "K A Z A K Z A +9", "GGGGGGGG")]
    [InlineData("""{ "start": { "events": ["A"] }, "reset": { "events": ["Z"] } }""", "A Z_+1 A", "RBR")]
    [InlineData("""{ "start": { "events": ["A"], "maxActivations": 1 }, "badgeEnd": { "after": "1h" } }""", "A +61 A", "RBB")]
    [InlineData("""{ "interrupt": { "events": ["I"] }, "resume": { "events": ["O"] } }""", "+1 I +1 O I", "RHHRH")]
    [InlineData("""{ "start": { "events": ["A"] }, "interrupt": { "events": ["I"] }, "resume": { "events": ["O"] } }""", "I A +1 O", "BHHR")]
    [InlineData("""{ "start": { "events": ["A"] }, "badgeEnd": { "any": [{ "events": ["B"] }, { "sequence": [{ "events": ["C"] }, { "after": "1h" }] }] } }""", "A C_restart +59 C_restart +3 A B", "RRRRBRB")]
    [InlineData("""{ "start": { "events": ["A"] }, "badgeEnd": { "any": [{ "events": ["B"] }, { "after": "1h" }] } }""", "A +61 +90 A +10 +51", "RBBRRB")]
    [InlineData("""{ "startDate": "2026-01-02 00:00", "endDate": "2026-01-03 00:00" }""", "+719 +2 +1437 +2 -9999", "NRRGG")]
    [InlineData("""{ "startDate": "2026-01-02 00:00", "endDate": "2026-01-03 00:00" }""", "+99999", "G")]
    [InlineData("""{ "start": { "events": ["A"] }, "badgeEnd": { "after": "2h" }, "endOfActivationDate": "2026-01-01 13:00" }""", "A +90 +40", "RRG")]
    [InlineData(Rests, "A -600 +590 +80", "RRRS")]
    public void ItGoesOnAsIfTheGameHadNeverEnded(string file, string steps, string states)
    {
        // The end is tacked onto the step, so "A" is played as "A", "A restart" and "A kill", and
        // the letters must not differ. One step may span many changes: with an hour awake and an
        // hour asleep, +6000 leads to minute 6181, after 103 whole hours, and an odd count means
        // asleep. Dated cases start at noon, so +719 is a minute before midnight.
        foreach (var end in new[] { "", " restart", " kill" })
        {
            stage.Dispose();
            stage = new();
            stage.Add("offer", file);
            var seen = new StringBuilder();
            foreach (var step in steps.Split(' '))
            {
                stage.Play(step + end);
                // Looked up anew after the step, because a restart loads the offers again and an
                // older instance would not follow.
                seen.Append(Describe(OfferStage.Find("offer")));
            }

            // The end is compared along with the states so that a failure names the round it came
            // from.
            Assert.Equal((end, states), (end, seen.ToString()));
        }
    }

    [Fact]
    public void WhoseClockIsSetBackStillGetsNewOffers()
    {
        stage.Add("old", "{}");
        // Leaves the clock 8999 minutes before the moment at which "old" was added; "new" must run
        // at once all the same.
        stage.Play("+1 -9000");
        Assert.Equal('R', Describe(stage.Add("new", "{}")));
    }

    [Theory]
    [InlineData("""{ "badgeEnd": { "after": "2h" } }""", 90, true)]
    [InlineData("""{ "badgeEnd": { "after": "2h" }, "endDate": "2026-01-01 13:00" }""", 30, true)]
    [InlineData("""{ "badgeEnd": { "any": [{ "events": ["A"] }, { "after": "3h" }, { "after": "2h" }] } }""", 90, true)]
    [InlineData("""{ "badgeEnd": { "sequence": [{ "events": ["A"] }, { "after": "2h" }] } }""", 0, false)]
    [InlineData("""{ "badgeEnd": { "events": ["A"] } }""", 0, false)]
    [InlineData("{}", 0, false)]
    public void TheNearestEndCounts(string file, int minutes, bool hasEnd)
    {
        var offer = stage.Add("offer", file);
        stage.Play("+30");
        // Rounded up, as moments may pass beyond the 30 minutes: a little under 90 still counts as
        // 90. A span that waits behind an event in a sequence is not running yet, so it gives no
        // end.
        Assert.Equal((minutes, hasEnd), ((int)Math.Ceiling(offer.GetRemainingActiveTime().TotalMinutes), offer.HasEnd));
    }

    /// <summary>The last one has another trigger in its file than in the save.</summary>
    [Theory]
    [InlineData("test", "one", "<Offer><OfferState>Active")]
    [InlineData("test", "one", "<Offer><OfferState>Sold</OfferState></Offer>")]
    [InlineData("test", "one", "<Offer><CurrentTimestamp>99999999999999999999</CurrentTimestamp></Offer>")]
    [InlineData("test", "one", "<Offer><StartTrigger type=\"Process\"/></Offer>")]
    [InlineData("test", "one", "<Offer><StartTrigger type=\"TriggerOnDate\"/></Offer>")]
    [InlineData("test", "one", "no XML")]
    [InlineData("PromoSystem", "Timestamp", "<Int64>soon</Int64>")]
    [InlineData("PromoSystem", "Korvelin.PromoSystem.WaitingActions", "<WaitingActions><values><WaitingAction><ActionConfig/></WaitingAction></values></WaitingActions>")]
    [InlineData("PromoSystem", "PersistenceInfo", "<PersistenceInfos><PersistenceInfo><PersistenceInfo><value type=\"Process\"/></PersistenceInfo></PersistenceInfo></PersistenceInfos>")]
    public void WhatIsDamagedInTheSaveBeginsAnewAndTheRestGoesOn(string domain, string key, string damage)
    {
        stage.Add("one", """{ "start": { "events": ["A"] } }""");
        stage.Add("two", """{ "start": { "events": ["A"] } }""");
        stage.Play("A");
        PromoManager.SaveAllDataAndCleanup();
        // Written after the save, which would otherwise replace it, and followed by "kill" because
        // "restart" would save once more.
        PersistenceService.Set(key, Encoding.UTF8.GetBytes(damage), domain);
        stage.Play("kill");
        // "test" is the campaign that OfferStage gives its offers, and the key there is the
        // offer's name, so only "one" falls back to waiting. Damage to the system's own records
        // leaves both running.
        Assert.Equal((domain == "test" ? 'B' : 'R', 'R'), (Describe(OfferStage.Find("one")), Describe(OfferStage.Find("two"))));
        stage.Play("A");
        Assert.Equal('R', Describe(OfferStage.Find("one")));
    }

    [Fact]
    public void EventsThatCallEachOtherEndSomeTime()
    {
        stage.Add("one", """{ "start": { "events": ["A"], "publishes": ["B"] }, "badgeEnd": { "events": ["B"], "publishes": ["A"] } }""");
        // Starting publishes B, which ends the offer and publishes A, which starts it again. That
        // Play returns at all is half of the test.
        stage.Play("A");
        Assert.Contains(stage.Log, line => line.Contains("call each other", StringComparison.Ordinal));
    }

    /// <summary>
    /// Active gives two letters: an offer that is interrupted keeps that state but is missing from
    /// ActiveOffers.
    /// </summary>
    private static char Describe(Offer offer) => offer.OfferState switch
    {
        OfferState.NotStarted => 'N',
        OfferState.WaitStartTrigger => 'B',
        OfferState.Active => PromoSystem.Instance.ActiveOffers.Contains(offer) ? 'R' : 'H',
        OfferState.WaitWakeUpTrigger => 'S',
        _ => 'G',
    };
}
