using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>All sixteen balls, rolling on the spot.</summary>
public sealed class RollingBallsScene : WorldScene
{
    private const float Radius = 8;

    protected override void BuildWorld()
    {
        for (var number = 0; number < 16; number++)
        {
            var place = new Vector3((number % 8 - 3.5f) * 31, number < 8 ? 32 : -32, 0);
            var node = new SceneNode($"Ball {number}", new() { LocalPosition = place })
            {
                new SceneNode("Shadow") { new SpriteRenderer { Picture = new BallShadow(2 * Radius), Size = new(2 * Radius), SortingOrder = -1 } },
                new SceneNode("Body", new() { LocalRotation = Turned(number) })
                {
                    new SphereRenderer { Radius = Radius, Skin = BallSkins.Of(number), GroundColor = Camera.Background!.Value },
                    new Rolling { Speed = new Vector3(MathF.Cos(number), MathF.Sin(number), 0.3f) },
                },
            };
            node.Enter(World);
        }

        var first = World.FindChild("Ball 1")!.FindChild("Body")!;
        var before = first.Transform.Rotation;
        Until("the balls turn", () => MathF.Abs(Quaternion.Dot(first.Transform.Rotation, before)) < 0.99f);
    }

    private static Quaternion Turned(int number) =>
        Quaternion.CreateFromYawPitchRoll(0.35f * MathF.Sin(number * 2.1f), 0.4f * MathF.Cos(number * 1.7f), 0.25f * MathF.Sin(number));

    private sealed class Rolling : SceneComponent
    {
        /// <summary>The axis, as long as the radians that it turns in a second.</summary>
        public required Vector3 Speed { get; init; }

        protected override void OnUpdate()
        {
            var turn = Speed * Application.Time.DeltaTime;
            Transform.LocalRotation = Quaternion.Normalize(Quaternion.CreateFromAxisAngle(Vector3.Normalize(turn), turn.Length()) * Transform.LocalRotation);
        }
    }
}
