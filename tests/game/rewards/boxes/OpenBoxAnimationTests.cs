using Rackmoor;
using Rackmoor.Scenes;
using static Rackmoor.OpenBoxAnimation;

namespace Tests.Game.Rewards;

/// <summary>How the player gets through a box.</summary>
public sealed class OpenBoxAnimationTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> told = [];

    public OpenBoxAnimationTests()
    {
        game.OpenWhole();
        TestWallet.Fill();
        var loading = StartUp.Instance.Load();
        game.StepUntil(() => loading.IsCompleted);
        StateIdentifier.SagaMapState.Enter();
        StateIdentifier.BoxRewardFadeOverlay.Enter();
    }

    private static OpenBoxAnimation? Opening => Popup.GetInstance<OpenBoxAnimation>(StateIdentifier.OpenBoxState);

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhoeverClicksOnIsThroughInTwoSeconds()
    {
        Open(3);
        var start = Application.Time.Now;
        double? cards = null;
        for (var frame = 0; Opening is not null; frame++)
        {
            if (frame % 15 == 0)
            {
                Player.Click(Application.Screen.Size * 0.3f);
            }

            game.Step();
            cards ??= Opening?.State == States.ShowingPrizes ? Application.Time.Now : null;
        }

        Assert.InRange(Application.Time.Now - start, 1, 2);
        Assert.InRange(cards!.Value - start, 0.9, 0.5 + 0.95 + 0.3);
        Assert.Equal(["opened", "taken"], told);
    }

    [Theory]
    [InlineData(KeyCode.Escape)]
    [InlineData(KeyCode.Return)]
    [InlineData(KeyCode.Space)]
    public void TheKeysDoWhatAClickDoes(KeyCode key)
    {
        Open(1);
        game.StepUntil(() => Opening!.State == States.WaitingOnIdle);
        Player.Tap(key);
        game.StepUntil(() => Opening!.State == States.ShowingPrizes);
        Player.Tap(key);
        game.StepUntil(() => Opening is null);
        Assert.Equal(["opened", "taken"], told);
    }

    /// <summary>A double click must not skip the opening, nor take away the cards before they were seen.</summary>
    [Fact]
    public void ADoubleClickOnlyOpens()
    {
        Open(2);
        game.StepUntil(() => Opening!.State == States.WaitingOnIdle);
        Opening!.Tap();
        game.Pass(0.1);
        Opening!.Tap();
        Assert.Equal(States.OpeningBox, Opening!.State);
        game.StepUntil(() => Opening!.State == States.ShowingPrizes);
        Assert.Equal(["opened"], told);
    }

    /// <summary>The sound has the chest's fall and both its hops in it.</summary>
    [Fact]
    public void TheChestIsHeardFromItsFallOn()
    {
        Open(1);
        game.StepUntil(() => Application.Scenes.FindAll<AudioSource>().Any(source => source is { IsPlaying: true, Clip.name: "chest_drop" }), timeout: 0.1);
    }

    [Fact]
    public void EachCardSaysWhatItStandsFor()
    {
        Open(
            new(new("Coins", null, 125, subTitle: "125")),
            new(new("Undo", null, 1), count: 3),
            new(new("Endless lives", null, 1, "15m")));
        var cards = Opening!.Node.GetComponentsInChildren<CardPrizeBase>(includeInactive: true);
        Assert.Equal(["Coins 125", "Undo +1 3", "Endless lives 15m"], cards.Select(Read));
        Assert.Contains("Your prize", Read(Opening));

        static string Read(SceneComponent part) => string.Join(' ', part.Node.GetComponentsInChildren<Label>().Where(label => label is { Enabled: true, Text.Length: > 0 }).Select(label => label.Text));
    }

    [Fact]
    public void OneMoreCardIsOfferedForAMinuteFromTheOpeningOn()
    {
        AdsService.Instance.BypassAdRequirements = true;
        Open(1);
        game.Pass(90);
        Opening!.Tap();
        game.StepUntil(() => Opening!.State == States.ShowingPrizes);
        Assert.True(IsOffered());
        game.Pass(61);
        Assert.False(IsOffered());

        static bool IsOffered() => Opening!.Node.GetComponentInChildren<CardPrizeAdsExtraCard>()!.Node.GetComponentInChildren<Button>()!.Interactable;
    }

    private void Open(int cards) => Open([.. Enumerable.Range(0, cards).Select(_ => new OpenBoxAnimationSettings.Card(new("Undo", null, 1)))]);

    private void Open(params OpenBoxAnimationSettings.Card[] cards)
    {
        SetSettings(new()
        {
            cards = cards,
            fadeoutOnComplete = true,
            callbackOnUserStartCollect = () => told.Add("opened"),
            callbackOnUserFinishCollect = () => told.Add("taken"),
        });
        StateIdentifier.OpenBoxState.Enter();
        game.Step();
    }
}
