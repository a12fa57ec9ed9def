using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The padlock of a closed city. It springs open before the player's eyes, and falls off.</summary>
public sealed class CityLock : SceneComponent
{
    /// <summary>A lock this close to its map's start has the aeroplane back beside it.</summary>
    private const float FirstOfTour = 700;

    /// <summary>So much faster it opens for a player who doesn't want to wait.</summary>
    public float animationSkippingSpeed = 8;

    private readonly Label cityName = new() { Style = CityPlate.Lettering with { Size = 28 }, MinSize = 14 };
    private readonly ParticleSystem sparks = new() { Effect = FlyingRewards.Burst with { Burst = 16, Speed = new(140, 420), Size = new(20, 46) }, PlaysAtOnce = false };
    private readonly Animator animator = CityLockMoves.CreateAnimator();
    private LocalizedKey city;

    /// <summary>Its shackle has sprung open.</summary>
    public event Action? OnUnlock;

    public event Action? OnUnlockEnding;

    /// <param name="launcher">The first level of the city.</param>
    /// <param name="lift">So much higher the lock hangs.</param>
    public static CityLock Create(LevelLauncher launcher, float lift)
    {
        var (cityLock, tap) = (new CityLock(), new NonDrawingButton());
        // The level that it hides may be open already.
        tap.onClicked += _ => launcher.Click();
        new SceneNode("City lock", Place.Centre(0, 0, 0, lift))
        {
            // It hangs before the fog that covers the level itself.
            new Canvas { OverrideSorting = true, SortingOrder = 1 },
            new CanvasGroup(),
            cityLock,
            cityLock.animator,
            new SceneNode("Glow", Place.Centre(420, 420, 0, 10)) { new Image { Picture = Sunburst.Gold, Color = Color.White.WithAlpha(0), IsHitTarget = false } },
            new SceneNode("Plate", Place.Centre(350, 60, launcher.Node.Rect.AnchoredPosition.X < FirstOfTour ? 50 : -50, CityLockMoves.PlateHeight))
            {
                new Image { Picture = new CityPlate(), IsHitTarget = false },
                new SceneNode("Text", Place.Fill(16, 6, 16)) { cityLock.cityName },
            },
            new SceneNode("Padlock", Place.Centre(210, 210))
            {
                new NonDrawingGraphic(),
                tap,
                // It turns around its right leg.
                new SceneNode("Shackle", new RectTransform { SizeDelta = new(210), Pivot = new(0.71f, 0.5f), AnchoredPosition = new(0.21f * 210, 0) }) { new Image { Picture = Icons.PadlockShackle, IsHitTarget = false } },
                new SceneNode("Body", Place.Fill()) { new Image { Picture = Icons.PadlockBody, IsHitTarget = false } },
            },
            new SceneNode("Sparks", Place.Centre(10, 10, 0, 30)) { cityLock.sparks, new ParticleGraphic() },
        }.Enter(launcher.Node);
        return cityLock;
    }

    /// <param name="name">Its key.</param>
    public void SetCityName(string name)
    {
        city = new(name);
        ShowCityName();
    }

    public void PlayUnlock()
    {
        animator.SetTrigger(CityLockMoves.Unlock);
        SkipInput.OnTriggeredEvent += SkipUnlockAnimation;
    }

    public void SkipUnlockAnimation()
    {
        SkipInput.OnTriggeredEvent -= SkipUnlockAnimation;
        animator.Speed = animationSkippingSpeed;
    }

    protected override void OnWake()
    {
        LocalizationService.LanguageUpdated += ShowCityName;
        AtEnd(() => LocalizationService.LanguageUpdated -= ShowCityName);
        animator.On(CityLockMoves.Rattles, () => Sound(AudioEvents.CushionCollision, 0.4f));
        animator.On(CityLockMoves.SpringsOpen, SpringOpen);
        animator.On(CityLockMoves.IsGone, UnlockAnimationEnding);
    }

    protected override void OnDestroy() => SkipInput.OnTriggeredEvent -= SkipUnlockAnimation;

    private void ShowCityName(string language = "") => cityName.Text = LocalizationKeys.CITYUNLOCK_UNLOCK.FormatLocalized(city.Localize());

    private void SpringOpen()
    {
        Sound(AudioEvents.CityLockOpen, 1);
        sparks.Play();
        OnUnlock?.Invoke();
    }

    /// <summary>Who skips would hear all at once.</summary>
    private static void Sound(AudioEvent sound, float volume)
    {
        if (!SkipInput.IsTriggered)
        {
            sound.Trigger(volume);
        }
    }

    private void UnlockAnimationEnding()
    {
        animator.Speed = 1;
        OnUnlockEnding?.Invoke();
    }
}
