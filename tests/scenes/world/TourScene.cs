namespace Rackmoor.Scenes;

/// <summary>The map of a tour: looks at both ends and the middle of each city, then travels over all of it and back. "Tour:3" is the third.</summary>
public sealed class TourScene(int number = 1) : TestScene
{
    private const float ViewWidth = 1600;

    protected override void Build()
    {
        var plan = new TourPlan(Application.Content.ReadJson<TourDesign>($"map/Tour{number}_Info.json"));
        var map = Add(new SceneNode("Map", Place.At(0, 0.5f, plan.Width, TourPlan.Height)));
        var travel = new Travel(plan) { Enabled = false };
        map.Add(travel);
        for (var i = 0; i < plan.SliceCount; i++)
        {
            var slice = TourScenery.CreateSlice(plan, i);
            slice.Rect.AnchoredPosition = new(i * TourPlan.SliceWidth, 0);
            map.Add(slice);
        }

        foreach (var city in plan.Cities)
        {
            Do($"{city.Name}, left end", () => travel.LookAt(city.From + ViewWidth / 2 - 60));
            Do($"{city.Name}, middle", () => travel.LookAt((city.From + city.To) / 2));
            Do($"{city.Name}, right end", () => travel.LookAt(city.To - ViewWidth / 2 + 60));
        }

        Do("travel", () => travel.Enabled = true);
    }

    private sealed class Travel(TourPlan plan) : SceneComponent
    {
        private const float Speed = 1200;

        private float place = ViewWidth / 2;
        private float direction = 1;

        public void LookAt(float x)
        {
            place = x;
            Node.Rect.AnchoredPosition = new(ViewWidth / 2 - x, -Math.Clamp(TourPlan.GetHeight(plan.CameraPath, x), -150, 150));
        }

        protected override void OnUpdate()
        {
            direction = place < ViewWidth / 2 ? 1 : place > plan.Width - ViewWidth / 2 ? -1 : direction;
            LookAt(place + direction * Speed * Application.Time.DeltaTime);
        }
    }
}
