using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>
/// Every cloth with all balls on it, and the guide of a boosted aim at the ball whose colour is most like the cloth's: nothing
/// may be lost on it.
/// </summary>
public sealed class ClothsScene : TestScene
{
    private const float Spacing = 24;

    /// <summary>Here the cue ball has room on every table.</summary>
    private static readonly Vector2 Middle = new(-16, -16);

    private SceneNode? table;

    protected override void Build()
    {
        var tables = Application.Content.List("tables").Select(file => Path.GetFileNameWithoutExtension(file)).DistinctBy(name => TableTemplate.Get(name).Design.Cloth);
        foreach (var (i, name) in tables.Index())
        {
            var cloth = TableTemplate.Get(name).Design.Cloth.ToString();
            Add(GameButton.Create(cloth, ButtonColor.Blue, () => Open(name), Place.At(0, 1, 180, 60, 20 + i * 194, -12)));
            Do($"open {cloth}", () => Open(name));
            Until("the turn begins", () => table!.GetComponentInChildren<Match>()!.IsReadyToPlay);
            Do("aim with a boost", () =>
            {
                var target = TableVariables.Instance.currentBalls.Values.First(ball => ball.Number == FindAlike(name));
                AimedTable.Cue.LookAt(target.Position + new Vector2(0, -BallMotions.Radius));
                CueVariables.Instance.currentAimBoost.Value = 100;
            });
        }
    }

    private void Open(string name)
    {
        table?.DestroyNow();
        var places = FindPlaces(name);
        var numbers = Enumerable.Range(1, 15).OrderByDescending(number => number == FindAlike(name));
        table = PracticeTable.Compose(new()
        {
            Table = name,
            CueBall = Middle,
            Balls = [.. numbers.Zip(places, (number, place) => new LevelBall { Number = number, At = place })],
        }).Enter();
    }

    private static int FindAlike(string name) => TableTemplate.Get(name).Design.Cloth switch
    {
        TableCloth.Blue => 2,
        TableCloth.Red => 3,
        TableCloth.Violet => 4,
        TableCloth.Orange => 5,
        _ => 6,
    };

    /// <summary>Wherever a ball may lie, the nearest to the cue ball first.</summary>
    private static Vector2[] FindPlaces(string name)
    {
        var model = TableTemplate.Get(name).Model;
        var grid = Enumerable.Range(-5, 11).SelectMany(x => Enumerable.Range(-2, 5).Select(y => new Vector2(x, y + x % 2 * 0.5f) * Spacing));
        return [.. grid.Where(place => Vector2.Distance(place, Middle) > Spacing / 2 && new LevelLayout { Table = name, CueBall = place, Balls = [] }.FindFaults(model).Count == 0).OrderBy(place => Vector2.Distance(place, Middle))];
    }
}
