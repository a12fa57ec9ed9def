using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>Where casts from the white ball end, drawn as lines. Every ball can be dragged.</summary>
public sealed class CastsScene : WorldScene
{
    private const float Radius = 4;
    private const int CushionLayer = 9;

    private static readonly Vector2[] Cushions = [new(-115, -60), new(-90, -66), new(115, -60), new(105, 0), new(115, 60), new(0, 50), new(-115, 60), new(-115, -60)];

    protected override void BuildWorld()
    {
        Camera.Node.Add(new ColliderCaster());
        var cushion = new LineRenderer { StartWidth = 2, EndWidth = 2, IsClosed = true, Colors = Color.Hex("#0B5D52") };
        cushion.SetPoints([.. Cushions.Select(point => new Vector3(point, 0))]);
        new SceneNode("Cushions") { new EdgeCollider { Points = Cushions }, cushion }.Enter(World);
        World.FindChild("Cushions")!.Layer = CushionLayer;

        for (var number = 0; number < 16; number++)
        {
            var place = number == 0 ? default : new Vector2(MathF.Sin(number * 2.4f) * 85, MathF.Cos(number * 1.7f) * 45);
            new SceneNode($"Ball {number}", new() { LocalPosition = new(place, 0) })
            {
                new CircleCollider { Radius = Radius },
                new SphereRenderer { Radius = Radius, Skin = BallSkins.Of(number), SortingOrder = 2 },
                new Draggable(),
            }.Enter(World);
        }

        var white = World.FindChild("Ball 0")!;
        white.Layer = 1;
        white.Add(new Fan());

        var five = World.FindChild("Ball 5")!;
        var target = new Vector3(-60, -20, 0);
        Do("ball 5 is dragged", () =>
        {
            Player.Press(Camera.WorldToScreen(five.Transform.Position).AsVector2());
            Player.Move(Camera.WorldToScreen((five.Transform.Position + target) / 2).AsVector2());
        });
        Do("to another place", () => Player.Move(Camera.WorldToScreen(target).AsVector2()));
        Do("and let go", () => Player.Release(Camera.WorldToScreen(target).AsVector2()));
        Check("it lies there", () => Vector3.Distance(five.Transform.Position, target) < 0.01f);
        Check("and casts find it there", () => Application.Casts.OverlapCircle(target.AsVector2(), 1)?.Node == five);
    }

    private sealed class Draggable : SceneComponent, IDrag
    {
        public void OnDrag(PointerEvent pointer) =>
            Transform.Position = pointer.PressCamera!.ScreenToWorld(pointer.Position) with { Z = 0 };
    }

    /// <summary>Sweeps the ball's own circle in all directions, and lets a ray go on from each hit.</summary>
    private sealed class Fan : SceneComponent
    {
        private const int Rays = 24;

        private readonly List<(LineRenderer Way, LineRenderer Bounce)> lines = [];

        protected override void OnStart()
        {
            for (var i = 0; i < Rays; i++)
            {
                var way = new LineRenderer { StartWidth = 0.5f, EndWidth = 0.5f, Cap = LineCap.Round };
                var bounce = new LineRenderer { StartWidth = 0.4f, EndWidth = 0.4f, DashLength = 1.5f, GapLength = 1.5f, Colors = Color.Hex("#FFC21A") };
                new SceneNode($"Ray {i}") { way, bounce }.Enter(Node.Parent);
                lines.Add((way, bounce));
            }
        }

        protected override void OnLateUpdate()
        {
            var origin = Transform.Position.AsVector2();
            for (var i = 0; i < lines.Count; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / lines.Count);
                if (Application.Casts.Circle(origin, Radius, new(cos, sin), layerMask: ~(1u << 1)) is not { } hit)
                {
                    continue;
                }

                var centre = hit.Point + hit.Normal * Radius;
                lines[i].Way.SetPoints(new(origin, 0), new(centre, 0));
                var away = Vector2.Reflect(new(cos, sin), hit.Normal);
                var end = Application.Casts.Ray(centre, away, 25)?.Point ?? centre + away * 25;
                lines[i].Bounce.SetPoints(new(centre, 0), new(end, 0));
            }
        }
    }
}
