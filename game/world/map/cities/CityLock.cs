using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The padlock of a closed city. It springs open before the player's eyes.</summary>
public sealed class CityLock : SceneComponent
{
    private const string Unlock = "Unlock";

    /// <summary>So much faster it opens for a player who doesn't want to wait.</summary>
    public float animationSkippingSpeed = 8;

    private readonly Label cityName = new() { Style = CityPlate.Lettering with { Size = 26 }, MinSize = 14 };
    private readonly Animator animator = CreateAnimator();

    public event Action? OnUnlocked;

    public event Action? OnUnlockEnding;

    public static CityLock Create(LevelLauncher launcher)
    {
        var cityLock = new CityLock();
        new SceneNode("City lock", Place.Centre(0, 0, 0, 40))
        {
            new Canvas { OverrideSorting = true, SortingOrder = 1 },
            cityLock,
            new CanvasGroup { BlocksInput = false },
            cityLock.animator,
            new SceneNode("Padlock", Place.Centre(170, 170, 0, 40)) { new Image { Picture = Icons.Padlock, IsHitTarget = false } },
            new SceneNode("Plate", Place.Centre(270, 56, 0, -70))
            {
                new Image { Picture = new CityPlate(), IsHitTarget = false },
                new SceneNode("Text", Place.Fill(16, 6, 16)) { cityLock.cityName },
            },
        }.Enter(launcher.Node);
        return cityLock;
    }

    /// <param name="name">Its key.</param>
    public void SetCityName(string name) => cityName.Text = LocalizationKeys.CITYUNLOCK_UNLOCK.FormatLocalized(new LocalizedKey(name).Localize());

    public void PlayUnlock()
    {
        animator.SetTrigger(Unlock);
        AudioEvents.UnlockNewLevel.Trigger(1);
        SkipInput.OnTriggeredEvent += SkipUnlockAnimation;
    }

    public void SkipUnlockAnimation()
    {
        SkipInput.OnTriggeredEvent -= SkipUnlockAnimation;
        animator.Speed = animationSkippingSpeed;
    }

    protected override void OnWake()
    {
        animator.On(nameof(OnUnlocked), () => OnUnlocked?.Invoke());
        animator.On(nameof(UnlockAnimationEnding), UnlockAnimationEnding);
    }

    protected override void OnDestroy() => SkipInput.OnTriggeredEvent -= SkipUnlockAnimation;

    private void UnlockAnimationEnding()
    {
        animator.Speed = 1;
        OnUnlockEnding?.Invoke();
    }

    private static Animator CreateAnimator() => new()
    {
        { "Locked", new("Locked", 2.4f, loops: true) { { "Padlock", Animated.Angle, AnimationCurve.Smooth((0, -3), (1.2f, 3), (2.4f, -3)) } } },
        {
            Unlock, new(Unlock, 1)
            {
                { "Padlock", Animated.Angle, AnimationCurve.Smooth((0, 0), (0.08f, 9), (0.16f, -9), (0.24f, 7), (0.32f, 0)) },
                { "Padlock", Animated.Scale, AnimationCurve.Smooth((0, 1), (0.4f, 1.2f), (1, 0)) },
                { "", Animated.GroupAlpha, AnimationCurve.Lines((0, 1), (0.6f, 1), (1, 0)) },
                { 0.4f, nameof(OnUnlocked) },
                { 1, nameof(UnlockAnimationEnding) },
            }
        },
        new Transition("Locked", Unlock) { When = Unlock },
    };
}
