using System.Numerics;
using Korvelin.Framework.Pooling;

namespace Rackmoor.Scenes;

/// <summary>Coins that fly up and go back to their pool, again and again the same ones.</summary>
public sealed class PoolScene : TestScene
{
    private const int PoolSize = 8;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        var coin = new Blueprint("Coin", () => new("", Place.Centre(90, 90)) { new Image { Picture = Icons.Coin }, new Flight() })
        {
            Settings = [new PoolSettings { poolSize = PoolSize, maxPoolSize = PoolSize }],
        };
        var sky = Add(new SceneNode("Sky", Place.Fill()) { new Fountain { Coin = coin } });

        Until("all coins are out", () => sky.Children.Count == PoolSize);
        Until("a coin is used again", () => sky.Children.Any(node => !node.GetComponent<PoolMember>()!.IsFirstSpawn));
        Check("there are no more coins than the pool may have", () => SimplePool.GetOrCreatePool(coin).TotalObjectCount == PoolSize);
    }

    private sealed class Fountain : SceneComponent
    {
        private double next;

        public required Blueprint Coin { get; init; }

        protected override void OnUpdate()
        {
            if (Application.Time.Now >= next)
            {
                next = Application.Time.Now + 0.15;
                SimplePool.Spawn(Coin, Node).DespawnAfterSeconds(1.5f);
            }
        }

        protected override void OnDestroy() => SimplePool.DestroyPool(Coin);
    }

    private sealed class Flight : SceneComponent, IOnSpawn
    {
        private Vector2 speed;

        public void OnSpawn()
        {
            speed = new(Application.Random.Range(-300f, 300f), 900);
            Node.Rect.AnchoredPosition = new(0, -250);
            Transform.LocalScale = Vector3.One;
        }

        protected override void OnUpdate()
        {
            var time = Application.Time.DeltaTime;
            speed.Y -= 1200 * time;
            Node.Rect.AnchoredPosition += speed * time;
        }
    }
}
