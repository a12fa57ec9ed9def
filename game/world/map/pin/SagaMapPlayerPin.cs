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
    private const string Pin = "Pin";

    private LevelLauncher? currentLevelLauncher;

    /// <summary>It waits over the aeroplane at the tour's end.</summary>
    public bool IsHoveringNextTourLauncher { get; set; }

    public static SceneNode Create() => new("Player pin", Place.Centre(0, 0))
    {
        new SagaMapPlayerPin(),
        new SceneNode(Pin, Place.Centre(96, 124))
        {
            new Image { Picture = new PinPicture(), IsHitTarget = false },
            new SceneNode("Face", Place.Centre(54, 54, 0, 15)) { new Image { Picture = Icons.Fox, IsHitTarget = false } },
        },
        new Animator
        {
            { Hidden, new(Hidden) { { Pin, Animated.Active, AnimationCurve.Constant(0) } } },
            { Floating, new(Floating, 1.8f, loops: true) { { Pin, Animated.Active, AnimationCurve.Constant(1) }, { Pin, Animated.Y, AnimationCurve.Smooth((0, 0), (0.9f, 9), (1.8f, 0)) } } },
        },
    };

    /// <summary>Whether the player's tour comes before or after the one that the map shows.</summary>
    public static RelativePosition GetPositionRelativeToVisibleTour()
    {
        var (service, world) = (WorldLayoutService.Instance, WorldLayoutService.Instance.WorldLayoutData!);
        var (current, visible) = (Array.IndexOf(world.Tours, service.currentTourLayout.Value), Array.IndexOf(world.Tours, service.visibleTourLayout.Value));
        return current == visible ? RelativePosition.Current : current < visible ? RelativePosition.Previous : RelativePosition.Next;
    }

    public void PositionAt(Vector2 place) => Node.Rect.AnchoredPosition = place;

    public void PositionAt(LevelLauncher launcher)
    {
        if (currentLevelLauncher != launcher || !launcher.PlayerOnLauncher)
        {
            LeaveCurrentLevelLauncher();
            currentLevelLauncher = launcher;
            launcher.OnPlayerPinLanded();
        }

        PositionAt(launcher.PlayerPinPlaceholder);
        PlayFloatingLoopAnimation();
    }

    public void LeaveCurrentLevelLauncher()
    {
        // Its button may stand for another level by now.
        if (currentLevelLauncher is { PlayerOnLauncher: true } left)
        {
            left.OnPlayerPinLeft();
        }

        currentLevelLauncher = null;
    }

    public void PlayFloatingLoopAnimation()
    {
        if (!GetComponent<Animator>()!.IsInState(Floating))
        {
            GetComponent<Animator>()!.Play(Floating);
        }
    }

    public void PlayHideAnimation() => GetComponent<Animator>()!.Play(Hidden);
}
