/*
 * Shows reward cards in each label position and then tests two flights towards the same coin
 * counter. The field counter holds that target's transform and is set before any flight starts,
 * since both the coin and the sparks read it. The coin is left to arrive by itself and adds its 50
 * on landing, while the sparks are cut short by a tap.
 */
using System.Numerics;
using Korvelin.Core;

namespace Rackmoor.Scenes;

/// <summary>What rewards are shown with: cards, a coin that flies to its counter, a bundle of sparks, and a tap that skips them.</summary>
public sealed class RewardsScene : TestScene
{
    private readonly TransformVariable counter = new();

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        var coins = Add(Counter.Create(Icons.Coin, "0", place: Place.Centre(170, 44, 500, 330))).GetComponent<Counter>()!;
        counter.Value = coins.Transform;
        var positions = Enum.GetValues<RewardIconLabelPosition>();
        for (var i = 0; i < positions.Length; i++)
        {
            var card = Add(RewardCard.Create(Place.Centre(220, 260, -560 + i * 280, 40))).GetComponent<RewardVisual>()!;
            card.SetupInformation(new("Coins", new(Icons.Coin, new(110)), 50, "x50", rewardIconLabelPosition: positions[i]));
            // Cards with an even index get particles, so both looks stand side by side.
            card.ToggleParticles(i % 2 == 0);
        }

        Do("a coin flies to its counter", () => FlyCoin(coins));
        Until("it is counted", () => coins.Amount == 50);

        var arrived = false;
        var sparks = AddSparks();
        Do("sparks set out on a long way", () =>
        {
            // Listening begins before the sparks set out, so that no tap during the flight is
            // missed.
            SkipInput.StartListening(tap: true);
            sparks.DOBezierPath(counter.Value!.Position, 60, () => arrived = true);
        });
        // Each try clicks once more and then reads the flag, which the end of the path sets
        // through its callback.
        Until("a tap takes them there at once", () =>
        {
            Player.Click(Vector2.One);
            return arrived;
        });
        Check("they are there", () => Vector3.Distance(sparks.Transform.Position, counter.Value!.Position) < 1);
    }

    private void FlyCoin(Counter coins)
    {
        var flight = new BezierToTargetAnimation { targetTransform = counter, maximumOffset = 150 };
        var coin = Add(new SceneNode("Coin", Place.Centre(80, 80, -560, -280)) { new Image { Picture = Icons.Coin }, flight });
        // Handlers run in the order they were added: the coin is counted first and then destroyed.
        flight.OnAnimationComplete += () => coins.Amount += 50;
        flight.OnAnimationComplete += coin.Destroy;
        flight.Animate();
    }

    private ParticleSystemManager AddSparks()
    {
        var sparks = new ParticleSystem { Effect = new() { Picture = Icons.Star, Rate = 40, Loops = true, Life = 0.6f, Speed = new(20, 90), Size = new(10, 24) } };
        var manager = new ParticleSystemManager { particleSystems = [sparks], maximumBezierOffset = 100 };
        // The manager, its particle system and the graphic share one node, so moving the manager's
        // transform moves the sparks.
        Add(new SceneNode("Sparks", Place.Centre(10, 10, -300, -280)) { manager, sparks, new ParticleGraphic() });
        return manager;
    }
}
