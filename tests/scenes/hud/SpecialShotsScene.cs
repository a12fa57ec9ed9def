/*
 * Drives one banner through all kinds of special shots by writing to the variables the game itself
 * uses. For each kind Build adds a button to try it by hand and three steps: pot, wait until the
 * banner is fully there, wait until it has gone. A last pot earns four special shots at once.
 */
namespace Rackmoor.Scenes;

/// <summary>Banners over the table: one for each kind of special shot, and what is left of a shot that earns many.</summary>
public sealed class SpecialShotsScene : TestScene
{
    private static readonly SpecialShotType[] Types = Enum.GetValues<SpecialShotType>();

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Navy } });
        var banner = Add(SpecialShotBanner.Create(Place.At(0.5f, 1, 700, 130, 0, -190)));
        var ribbon = banner.FindChild("Ribbon")!;
        for (var i = 0; i < Types.Length; i++)
        {
            // The lambdas below run later and need their own copy. They would share the loop's i,
            // which has moved past the end of Types by then.
            var type = Types[i];
            Add(GameButton.Create($"{type}", ButtonColor.Blue, () => Pot(type), Place.At(0, 0, 240, 60, 20 + i * 254, 20)));
            Do($"show {type}", () => Pot(type));
            // Being active isn't enough: the ribbon must have grown to full width and the banner
            // must be opaque.
            Until("its banner is there", () => banner.IsActiveInScene && ribbon.Transform.LocalScale.X == 1 && banner.GetComponent<CanvasGroup>()!.Alpha == 1);
            Until("it has gone", () => !banner.IsActiveInScene);
        }

        Do("pot three balls at once", () => Pot(SpecialShotType.Multi, SpecialShotType.Consecutive, SpecialShotType.Multi, SpecialShotType.Consecutive));
        Until("all is shown", () => !banner.IsActiveInScene);
    }

    private static void Pot(params SpecialShotType[] types)
    {
        for (var i = 0; i < types.Length; i++)
        {
            var hasNumber = types[i] is SpecialShotType.Consecutive or SpecialShotType.Multi;
            // The number grows with the place in the list, so the four shots of the last pot get
            // 2, 3, 4 and 5, shown as "x2" to "x5".
            ScoreVariables.Instance.specialShots.AddValue(new(types[i], TextOf(types[i]), 2 + i, hasNumber ? $"x{2 + i}" : "", (float)Application.Time.Now, 1));
        }

        // Written after the loop, so whoever listens to this variable finds the complete list of
        // shots.
        TableVariables.Instance.lastPocketedBall.Value = null;
    }

    private static string TextOf(SpecialShotType type) => type switch
    {
        SpecialShotType.Combo => "Combination",
        SpecialShotType.Consecutive => "In a row",
        SpecialShotType.Cushion => "Off the cushion",
        _ => "Multi shot",
    };
}
