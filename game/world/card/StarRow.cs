using System.Numerics;

namespace Rackmoor;

/// <summary>The three stars of a level: those that are won pop into their forms, one after another.</summary>
public sealed class StarRow : SceneComponent
{
    private const float FirstDelay = 0.25f;
    private const float BetweenStars = 0.15f;
    private const float PopTime = 0.3f;

    private readonly SceneNode[] won = new SceneNode[3];

    public static SceneNode Create(RectTransform place)
    {
        var row = new StarRow();
        var node = new SceneNode("Stars", place) { row };
        ReadOnlySpan<(float X, float Y, float Size)> forms = [(-150, -14, 150), (0, 14, 200), (150, -14, 150)];
        for (var i = 0; i < forms.Length; i++)
        {
            var (x, y, size) = forms[i];
            row.won[i] = new("Star", Place.Fill()) { new Image { Picture = Icons.Star } };
            node.Add(new SceneNode("Form", Place.Centre(size, size, x, y)) { new Image { Picture = Icons.EmptyStar }, row.won[i] });
        }

        return node;
    }

    public void Show(int stars)
    {
        for (var i = 0; i < won.Length; i++)
        {
            won[i].IsActive = i < stars;
            won[i].Transform.KillTweens();
            won[i].Transform.LocalScale = Vector3.Zero;
            won[i].Transform.ScaleTo(1, PopTime).WithEase(Ease.OutBack).WithDelay(FirstDelay + i * BetweenStars);
        }
    }
}
