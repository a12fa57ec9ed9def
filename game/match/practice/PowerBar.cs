namespace Rackmoor;

/// <summary>A standing bar: drag its knob up for power, let go to shoot.</summary>
public sealed class PowerBar(PracticeShot shot, Slider slider) : SceneComponent, IPointerUp
{
    private const float Length = 330;

    public static SceneNode Create(PracticeShot shot)
    {
        var knob = new SceneNode("Knob", Place.Centre(62, 62))
        {
            new Image { Picture = new ButtonFace(ButtonColor.Orange, IsRound: true) },
            new SceneNode("Grip", Place.Centre(40, 40, 0, 3)) { new Image { Picture = Glyphs.Menu } },
        };
        var bar = Slider.Create(0, power => shot.Power = power, Place.At(1, 0.5f, 46, Length, -62, -15), new PowerFill(Length - 10), knob, isStanding: true);
        bar.Add(new PowerBar(shot, bar.GetComponent<Slider>()!));
        return bar;
    }

    public void OnPointerUp(PointerEvent pointer) => shot.Shoot();

    protected override void OnLateUpdate() => slider.Value = shot.Pull;
}
