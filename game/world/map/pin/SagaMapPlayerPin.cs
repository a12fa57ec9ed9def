/*
 * Stands on a level's button and keeps that button informed of its arrival and departure. A direct
 * move goes through PositionAt, which changes the launcher, the place and the animation together;
 * Leave and Land can also be called separately. The animator has two layers: the first floats or
 * hides the pin, and "Body" only scales it, so a landing can play over the floating.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>Stands on the level at which the player is.</summary>
public sealed class SagaMapPlayerPin : SceneComponent
{
    public enum RelativePosition
    {
        Current = 0,
        Previous = 1,
        Next = 2,
    }

    private const string Floating = "PlayerSagaMapPinFloating";
    private const string Hidden = "PlayerSagaMapPinHidden";
    private const string Still = "Still";
    private const string Landing = "Landing";

    /// <summary>
    /// Null while the pin stands on no launcher. Land and Leave are the only writers, so that the
    /// launcher's own state changes along with it.
    /// </summary>
    private LevelLauncher? currentLevelLauncher;

    /// <summary>It waits over the aeroplane at the tour's end.</summary>
    public bool IsHoveringNextTourLauncher { get; set; }

    public Animator Animator => GetComponent<Animator>()!;

    /// <summary>Where its picture is while an animation moves it.</summary>
    public Vector2 OffsetPinImagePosition => Node.Rect.AnchoredPosition + Picture.AnchoredPosition - new Vector2(0, PinClips.Tip);

    /// <summary>
    /// Its pivot is at the bottom middle, so scaling keeps the tip in place, and its resting Y is
    /// PinClips.Tip. Subtracting that in OffsetPinImagePosition leaves just what the animation
    /// adds, such as 9 at the top of the float.
    /// </summary>
    private RectTransform Picture => Node.FindChild(PinClips.Pin)!.Rect;

    public static SceneNode Create() => new("Player pin", Place.Centre(0, 0))
    {
        new SagaMapPlayerPin(),
        new SceneNode(PinClips.Pin, new RectTransform { SizeDelta = new(96, PinClips.Height), Pivot = new(0.5f, 0), AnchoredPosition = new(0, PinClips.Tip) })
        {
            new Image { Picture = new PinPicture(), IsHitTarget = false },
            new SceneNode("Face", Place.Centre(54, 54, 0, 15)) { new Image { IsHitTarget = false }, new AvatarImageUpdater() },
        },
        new Animator
        {
            { Hidden, new(Hidden) { { PinClips.Pin, Animated.Active, AnimationCurve.Constant(0) } } },
            {
                Floating, new(Floating, 1.8f, loops: true)
                {
                    { PinClips.Pin, Animated.Active, AnimationCurve.Constant(1) },
                    { PinClips.Pin, Animated.Y, AnimationCurve.Smooth((0, PinClips.Tip), (0.9f, PinClips.Tip + 9), (1.8f, PinClips.Tip)) },
                }
            },
            new AnimationLayer("Body")
            {
                { Still, new(Still) { { PinClips.Pin, Animated.ScaleX, AnimationCurve.Constant(1) }, { PinClips.Pin, Animated.ScaleY, AnimationCurve.Constant(1) } } },
                { Landing, PinClips.CreateLanding() },
                new Transition(Landing, Still),
            },
        },
    };

    /// <summary>Whether the player's tour comes before or after the one that the map shows.</summary>
    public static RelativePosition GetPositionRelativeToVisibleTour()
    {
        var (service, world) = (WorldLayoutService.Instance, WorldLayoutService.Instance.WorldLayoutData!);
        // A tour that isn't in the list gets index -1 and so counts as coming before those that
        // are. With the player at index 1 and tour 3 on view, 1 < 3 gives Previous.
        var (current, visible) = (Array.IndexOf(world.Tours, service.currentTourLayout.Value), Array.IndexOf(world.Tours, service.visibleTourLayout.Value));
        return current == visible ? RelativePosition.Current : current < visible ? RelativePosition.Previous : RelativePosition.Next;
    }

    public void PositionAt(Vector2 place) => Node.Rect.AnchoredPosition = place;

    public void PositionAt(LevelLauncher launcher)
    {
        // Does nothing for the launcher it already stands on, but the two steps below still run,
        // so a repeated call moves the pin to the placeholder's present position.
        SetCurrentLevelLauncher(launcher);
        PositionAt(launcher.PlayerPinPlaceholder);
        PlayFloatingLoopAnimation();
    }

    /// <summary>Lets it begin a jump at the edge of the view when it stands beyond it, or in another tour.</summary>
    public void PrepareForJumpSequence(float minVisibleX, float maxVisibleX)
    {
        var (x, width) = (Node.Rect.AnchoredPosition.X, Picture.SizeDelta.X);
        // With a view from 0 to 800 and a pin 96 wide, a pin at 900 is past 896 and moves to (896,
        // 0), while one at 850 stays. A pin from a later tour enters from the right and one from
        // an earlier tour from the left, wherever it stood.
        switch (GetPositionRelativeToVisibleTour())
        {
            case RelativePosition.Next:
            case RelativePosition.Current when x > maxVisibleX + width:
                PositionAt(new Vector2(maxVisibleX + width, 0));
                break;
            case RelativePosition.Previous:
            case RelativePosition.Current when x < minVisibleX - width:
                PositionAt(new Vector2(minVisibleX - width, 0));
                break;
        }

        PlayFloatingLoopAnimation();
    }

    public void SetCurrentLevelLauncher(LevelLauncher? target)
    {
        // The same test in LandTargetLevelLauncher isn't enough: without this one, the pin would
        // leave its own launcher and land on it again.
        if (target is not null && target != currentLevelLauncher)
        {
            // Must come before landing, which overwrites the field; the old launcher would
            // otherwise not hear that the pin has left.
            LeaveCurrentLevelLauncher();
            LandTargetLevelLauncher(target);
        }
    }

    public void LandTargetLevelLauncher(LevelLauncher? target)
    {
        if (target is not null && target != currentLevelLauncher)
        {
            // Set before the call, so a nested call with the same launcher returns at once.
            currentLevelLauncher = target;
            target.OnPlayerPinLanded();
        }
    }

    public void LeaveCurrentLevelLauncher()
    {
        // Its button may stand for another level by now.
        if (currentLevelLauncher is { PlayerOnLauncher: true } left)
        {
            left.OnPlayerPinLeft();
        }

        // Cleared even when the launcher wasn't told, so that the pin can land on the same one
        // again.
        currentLevelLauncher = null;
    }

    public void PlayFloatingLoopAnimation()
    {
        // Leaves a running loop alone, so repeated calls don't make the float start over.
        if (!Animator.IsInState(Floating))
        {
            Animator.Play(Floating);
        }
    }

    /// <summary>
    /// Belongs to the "Body" layer and passes on to "Still", which holds the scale at 1.
    /// </summary>
    public void PlayLandingAnimation() => Animator.Play(Landing);

    /// <summary>
    /// The pin stays hidden until the floating clip sets Active back to 1.
    /// </summary>
    public void PlayHideAnimation() => Animator.Play(Hidden);
}
