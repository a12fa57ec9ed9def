/*
 * Checks the reward animations by playing them in a HeadlessGame and reading the scene between
 * frames. Each test opens or shows a scene, starts an animation, moves game time on with Step,
 * Jump, Pass or StepUntil, and then looks at texts, positions, completion counts or whether the
 * object still exists. Nothing moves until a test advances the game, so asserts on both sides of a
 * Pass bracket the moment at which something must happen.
 */
using System.Numerics;
using Korvelin.Framework.Pooling;
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class RewardAnimationTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(0, 1000, 60)]
    [InlineData(12, 9, 3)]
    public void ANumberScrollsToItsGoalAndNoFurther(int from, int to, int frames)
    {
        var label = new Label();
        var number = new ScrollingNumberAnimation { textComponent = label };
        game.Show(new SceneNode("Number", Place.Centre(100, 40)) { label, number });
        number.Initialize(from);
        number.TriggerScrollNumberAnimation(to);
        var shown = new List<string> { label.Text };
        for (var i = 0; i < frames + 5; i++)
        {
            game.Step();
            shown.Add(label.Text);
        }

        Assert.Equal(Counter.Write(to), shown[^1]);
        // Counts the different texts, the one before the first step included: 54 to 60 for the
        // long way, and 2.7 to 3, so exactly three, for 12 to 9.
        Assert.InRange(shown.Distinct().Count(), frames * 0.9, frames);
    }

    [Theory]
    [InlineData(20)]
    [InlineData(144)]
    public void ANumberTakesASecondAtAnyFrameRate(int framesPerSecond)
    {
        var label = new Label();
        var number = new ScrollingNumberAnimation { textComponent = label };
        game.Show(new SceneNode("Number", Place.Centre(100, 40)) { label, number });
        number.Initialize(0);
        number.TriggerScrollNumberAnimation(6000);
        var frames = 0;
        // The cap ends the loop if the goal never shows; 1000 frames are 50 seconds at 20 a second
        // and 6.9 at 144, both outside the range below.
        for (; label.Text != Counter.Write(6000) && frames < 1000; frames++)
        {
            game.Jump(TimeSpan.FromSeconds(1.0 / framesPerSecond));
        }

        // One frame at 20 a second is 0.05 seconds, so 19 to 21 frames pass there; at 144 a second
        // it is 134 to 151.
        Assert.InRange((double)frames / framesPerSecond, 0.93, 1.05);
    }

    [Fact]
    public void AFlightThatIsCutShortStillArrives()
    {
        var arrivals = 0;
        var flight = new BezierToTargetAnimation();
        flight.OnAnimationComplete += () => arrivals++;
        var node = game.Show(new SceneNode("Coin") { flight });
        flight.Animate(new Vector3(100, 50, 7));
        game.Pass(0.5);
        // A second Animate in mid-flight has to complete the first flight at once, so its arrival
        // is counted before more time passes.
        flight.Animate(new Vector3(0, 80, 0));
        Assert.Equal(1, arrivals);

        game.Pass(0.5);
        // Switching the node off ends the second flight too: it counts as arrived and leaves the
        // node on the goal itself.
        node.IsActive = false;
        Assert.Equal(2, arrivals);
        Assert.Equal(new(0, 80, 0), node.Transform.Position);
    }

    /// <summary>Seen from the straight way, a curve bends by three quarters of what pulls at it.</summary>
    [Theory]
    [InlineData(150, 15)]
    [InlineData(30, 6)]
    [InlineData(0, 0)]
    public void ARewardFliesFromItsPocketInACurveAndTheNextTurnWaitsForIt(float length, float bend)
    {
        game.OpenWhole();
        var isRunning = HudVariables.Instance.pocketRewardVisualAnimationRunning;
        var reward = PocketRewardVisual.CreateBlueprint("Help", Icons.AimBoost, () => new BezierPocketRewardsAnimationHandler()).Create();
        reward.GetComponent<PocketRewardsAnimationHandler>()!.PlayRewardAnimation(new(length, 0, 0));
        var (widest, arrival) = (0f, 0d);
        // PlayRewardAnimation must have raised the flag by the time it returns, or this loop would
        // not run once and the widest bend would stay 0.
        for (var began = Application.Time.Now; isRunning.Value; game.Step())
        {
            widest = MathF.Max(widest, MathF.Abs(reward.Transform.Position.Y));
            // Keeps the time of the last frame that was still short of the goal. With a length of
            // 0 the reward starts on its goal, so arrival stays 0.
            arrival = reward.Transform.Position.X < length ? Application.Time.Now - began : arrival;
        }

        // By the three-quarter rule, 15 comes from a pull of 20 and 6 from one of 8.
        Assert.Equal(bend, widest, 0.1);
        Assert.Equal(length > 0 ? 1 : 0, arrival, 0.1);
        Assert.False(reward.Exists());
    }

    [Fact]
    public void CoinsFromAPocketSayHowManyTheyAre()
    {
        game.OpenWhole();
        PocketRewardVariables.Instance.coinsAwardAmount.Value = 125;
        var coins = PocketRewardVisual.CreateBlueprint("Coins", Icons.Coin, () => new CoinsPocketRewardsAnimationHandler()).Create();
        coins.GetComponent<PocketRewardsAnimationHandler>()!.PlayRewardAnimation(new(50, 0, 0));
        game.StepUntil(() => Application.Scenes.FindAll<PottedCoinIncrement>().Any());
        Assert.Equal(new PopText("+125"), Application.Scenes.FindAll<PottedCoinIncrement>().Single().label!.Picture);
        game.Pass(2);
        Assert.Empty(Application.Scenes.FindAll<PottedCoinIncrement>());
    }

    [Fact]
    public void TheLightOfAPotLeavesNothingBehind()
    {
        game.Open();
        var light = PottedBallVisual.CreateBlueprint().Create();
        light.Animate();
        game.Pass(0.5);
        Assert.True(light.Exists());
        game.Pass(0.6);
        Assert.False(light.Exists());
    }

    [Fact]
    public void SparksThatHaveArrivedFadeAndGoBackToTheirPool()
    {
        game.Open();
        var arrivals = 0;
        var blueprint = new Blueprint("Sparks", () => new("Sparks") { new ParticleSystemManager() });
        SimplePool.Preload(blueprint, 1);
        var sparks = SimplePool.Spawn(blueprint);
        sparks.GetComponent<ParticleSystemManager>()!.DOBezierPath(new(100, 0, 0), 0.5f, () => arrivals++);
        game.Pass(0.6);
        Assert.Equal((1, true), (arrivals, sparks.IsActive));
        game.Pass(2);
        Assert.False(sparks.IsActive);

        // Getting the same object back shows that it was returned to the pool and not destroyed.
        // Its second flight has no callback, and the count staying at 1 shows that the old one was
        // not kept.
        Assert.Same(sparks, SimplePool.Spawn(blueprint));
        sparks.GetComponent<ParticleSystemManager>()!.DOBezierPath(default, 0.5f, null);
        game.Pass(0.6);
        Assert.Equal(1, arrivals);
    }

    [Fact]
    public void AnObjectThatHasPlayedItsClipIsGone()
    {
        var played = 0;
        var player = new ClipPlayer { Clip = new("Pop", 0.4f) { { Animated.Scale, AnimationCurve.Linear(0, 0, 0.4f, 2) } } };
        var animation = new SimpleAnimation { animationClip = player };
        animation.OnAnimationComplete += () => played++;
        var node = game.Show(new SceneNode("Plus one") { player, animation });
        animation.Animate();
        game.Pass(0.3);
        // The curve rises by 5 a second, so 0.3 seconds give 1.5; the range allows for times from
        // 0.24 to 0.32.
        Assert.InRange(node.Transform.LocalScale.X, 1.2f, 1.6f);
        Assert.Equal(0, played);
        game.Pass(0.2);
        Assert.Equal(1, played);
        Assert.False(node.Exists());
    }

    [Fact]
    public void AClipDrivesAnObjectFromOnePlaceToAnother()
    {
        var (from, to) = (new SceneNode("From", Place.Centre(10, 10, -100)), new SceneNode("To", Place.Centre(10, 10, 100, 50)));
        var player = new ClipPlayer { Clip = new("Way") { { AnimationInterpolator.TranslationDelta, AnimationCurve.Linear(0, 0, 1, 1) } }, PlaysWhenEnabled = true };
        var way = new SceneNode("Way", Place.Centre(10, 10)) { new AnimationInterpolator { origin = from.Rect, destination = to.Rect }, player };
        game.Show(new SceneNode("Screen", Place.Fill()) { from, to, way });
        game.Pass(0.5);
        // Halfway from -100 to 100 is 0; five units either way are 0.025 seconds.
        Assert.InRange(way.Rect.AnchoredPosition.X, -5, 5);
        game.Pass(0.6);
        Assert.Equal(new(100, 50), way.Rect.AnchoredPosition);
    }
}
