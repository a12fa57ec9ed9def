/*
 * Builds the nodes of the power slider and wires them together. The holder with the cue and the
 * cross is made first, then the slider component that moves it, then the sign, arrows and glow
 * that read the slider. Holder and arrows lie in a masked window, while the glow lies outside it
 * and is not cut off.
 */
namespace Rackmoor;

/// <summary>How the power slider is composed: a cue that stands upright in its track.</summary>
public static class PowerSlider
{
    public const float Width = 72;
    public const float Length = 470;

    private const float Rim = 5;

    /// <summary>Where the player holds the cue, seen from the track's middle.</summary>
    private const float Rest = 160;
    /// <summary>
    /// Lower than the rest position, as a pull goes down. The way is 330 long, so the holder at -5
    /// means half force, and the slider's default minimum of 0.1 takes a pull of 33, down to 127.
    /// </summary>
    private const float Full = -170;

    /// <summary>From the player's hold to the tip.</summary>
    private const float HoldToTip = 48;

    public static SceneNode Create(Cue cue)
    {
        var group = new CanvasGroup();
        var picture = new Image { IsHitTarget = false };
        var holder = new SceneNode("Holder", Place.Centre(0, 0, 0, Rest)) { CreateCue(picture), CreateCross() };
        var window = new SceneNode("Window", Place.Fill(Rim, Rim, Rim, Rim)) { new RectMask() };
        var slider = new InGameCuePowerController
        {
            minPosition = Rest,
            maxPosition = Full,
            defaultCueHolderPosition = new(0, Rest, 0),
            canvasGroup = group,
            cueHolderRectTransform = holder.Rect,
            cueHolderParentRectTransform = window.Rect,
            cueImage = picture,
            inGameCue = cue,
        };
        // The cross must already be in the holder to be found here. The sign sits on the holder,
        // outside the node that it switches on and off.
        holder.Add(new CancelSign(slider, holder.FindChild("Cross")!));
        window.Add(CreateArrows(slider));
        window.Add(holder);
        return new("Power slider", Place.Centre(Width, Length))
        {
            slider,
            group,
            ControlReach.Create(),
            new UIMark(UITag.CuePowerController),
            CreateGlow(slider),
            new SceneNode("Track", Place.Fill()) { new Image { Picture = new ProgressTrack(Color.Hex("#9CC0FF").WithAlpha(0.6f)), IsHitTarget = false } },
            window,
        };
    }

    private static SceneNode CreateCue(Image picture)
    {
        // Its picture lies with the tip on the right.
        var place = Place.At(0.5f, 0.5f, 640, 30);
        // The pivot is the tip, so the quarter turn points it up and lets the cue hang down from
        // there. At rest the tip lies at 160 + 48 = 208, below the window's upper edge at 230.
        place.Pivot = new(1, 0.5f);
        place.AnchoredPosition = new(0, HoldToTip);
        place.LocalAngle = 90;
        return new("Cue", place) { picture };
    }

    private static SceneNode CreateCross() => new("Cross", Place.Centre(44, 44))
    {
        new Image { Picture = new BadgeDot(ButtonColor.Red), IsHitTarget = false },
        new SceneNode("Sign", Place.Centre(28, 28)) { new Image { Picture = Glyphs.Close, IsHitTarget = false } },
    };

    private static SceneNode CreateGlow(InGameCuePowerController slider)
    {
        var (group, glow) = (new CanvasGroup { Alpha = 0 }, new Image { Picture = new PowerGlow(), IsHitTarget = false });
        return new("Glow", Place.Fill()) { group, glow, new CuePowerGlowController { inGameCuePowerController = slider, canvasGroup = group, glowImage = glow } };
    }

    private static SceneNode CreateArrows(InGameCuePowerController slider)
    {
        var group = new CanvasGroup { Alpha = 0 };
        // One step taller than the window at the top, so that no gap opens there while the arrows
        // run down by up to 36. They then jump back by the same step, which looks the same.
        var arrows = new SceneNode("Run", Place.Fill(top: -PowerArrows.Step)) { new Image { Picture = new PowerArrows(), IsHitTarget = false } };
        return new("Arrows", Place.Fill())
        {
            group,
            arrows,
            new CuePowerArrowsController
            {
                inGameCuePowerController = slider,
                canvasGroup = group,
                arrowsParentRectTransform = arrows.Rect,
                initialPosition = arrows.Rect.AnchoredPosition.Y,
                loopPosition = arrows.Rect.AnchoredPosition.Y - PowerArrows.Step,
            },
        };
    }
}
