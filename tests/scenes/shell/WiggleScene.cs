/*
 * Sets four booster buttons above a wide one and watches their animations by scale and by the
 * progress of the light. The first booster is started by a step, whereas the wide button's light
 * loops by itself.
 */
namespace Rackmoor.Scenes;

/// <summary>Buttons that draw the player's eye: one wiggles when it is told, and a light sweeps over others again and again.</summary>
public sealed class WiggleScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Navy } });
        Picture[] boosters = [Icons.Undo, Icons.MoveBall, Icons.AimBoost, Icons.ExtraShots];
        // ToArray runs the selection at once and a single time, so each button is added once.
        var wiggles = boosters.Select((icon, i) =>
        {
            // The four centres lie at -360, -120, 120 and 360, evenly about the middle.
            var button = IconButton.Create(icon, ButtonColor.Purple, place: Place.Centre(130, 130, -360 + i * 240, 100));
            button.Add(new ButtonWiggleAnimation());
            return Add(button).GetComponent<ButtonWiggleAnimation>()!;
        }).ToArray();
        var play = GameButton.Create("PLAY", ButtonColor.Green, place: Place.Centre(300, 110, 0, -190));
        play.Add(new KVShinyMaterialManipulator { animation = new() { ShouldLoop = true } });
        var light = Add(play).GetComponent<KVShinyMaterialManipulator>()!;

        Do("let the first booster wiggle", () => wiggles[0].Animate());
        Until("it has grown", () => wiggles[0].Transform.LocalScale.X > 1.49f);
        Until("a light sweeps over it", () => wiggles[0].shinyMaterialAnimator!.ShinyTime > 0.5f);
        Until("it has its own size again", () => wiggles[0].Transform.LocalScale.X == 1);
        // The loop brings this range round again, however long the steps before it took.
        Until("a light sweeps over the wide button", () => light.ShinyTime is > 0.5f and < 0.8f);
    }
}
