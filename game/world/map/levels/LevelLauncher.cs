using System.Numerics;
using Korvelin.Framework.Pooling;

namespace Rackmoor;

/// <summary>A level's button on the map. It shows the stars that the player has won there, or that the level is locked.</summary>
public sealed class LevelLauncher : SceneComponent, IOnDespawn
{
    public enum States
    {
        /// <summary>It waits in its pool.</summary>
        None = 0,
        Locked = 1,

        /// <summary>The player may play it next.</summary>
        Star0Pulsing = 2,
        Star0 = 3,
        Star1 = 4,
        Star2 = 5,
        Star3 = 6,
    }

    /// <summary>How high the pin stands over the level, and how much higher when there are stars.</summary>
    public float playerPinPositionYOffset = 116;
    public float playerPinPlaceholderStarsYDelta = 30;

    private States state;

    public event Action? OnPlayerPinLandEvent;

    public event Action? OnPlayerPinLeftEvent;

    /// <summary>The pin is on its way here.</summary>
    public event Action? OnPlayerPinWillLandEvent;

    public event Action<int>? OnLevelClickEvent;

    /// <summary>It came out of its pool for a level.</summary>
    public event Action? OnInitializedEvent;

    public CityPrizeController CityPrizeController => GetComponent<CityPrizeController>()!;

    /// <summary>What the player reads.</summary>
    public string LevelName => $"{LevelNumber + 1}";

    /// <summary>Counts from 0.</summary>
    public int LevelNumber { get; private set; }

    public bool PlayerOnLauncher { get; private set; }

    public Animator Animator => GetComponent<Animator>()!;

    /// <summary>From left to right.</summary>
    public IEnumerable<SceneNode> StarImages => Enumerable.Range(0, 3).Select(star => Node.FindChild(LevelLauncherLook.Stars)!.FindChild(LevelLauncherLook.NameOf(star))!);

    public States State
    {
        get => state;
        set
        {
            if (state != value)
            {
                state = value;
                Animator.Play(LevelLauncherLook.NameOf(value));
            }
        }
    }

    /// <summary>From 0 to 3.</summary>
    public int Stars
    {
        set => State = States.Star0 + Math.Clamp(value, 0, 3);
    }

    /// <summary>Where the pin stands on the map when it stands on this level.</summary>
    public Vector2 PlayerPinPlaceholder => GetPinPlace(hasStars: State >= States.Star1);

    /// <param name="hasStars">They stand out above the level: the pin stands higher.</param>
    public Vector2 GetPinPlace(bool hasStars) => Node.Rect.AnchoredPosition + new Vector2(0, playerPinPositionYOffset + (hasStars ? playerPinPlaceholderStarsYDelta : 0));

    public void Initialize(int levelNumber, Action<int> onLevelClick)
    {
        LevelNumber = levelNumber;
        Node.name = $"Level Launcher: {levelNumber}";
        Node.GetComponentsInChildren<LevelTextFiller>(includeInactive: true).ForEach(filler => filler.UpdateText(this));
        GetComponent<LevelDifficultyGUI>()!.Show(levelNumber);
        OnLevelClickEvent = onLevelClick;
        OnInitializedEvent?.Invoke();
    }

    public void InitializeCityPrize(LevelSettings levelSettings) => CityPrizeController.Initialize(levelSettings);

    public void OnPlayerPinLanded()
    {
        PlayerOnLauncher = true;
        OnPlayerPinLandEvent?.Invoke();
    }

    public void OnPlayerPinLeft()
    {
        PlayerOnLauncher = false;
        OnPlayerPinLeftEvent?.Invoke();
    }

    public void DispatchOnPlayerPinWillLand() => OnPlayerPinWillLandEvent?.Invoke();

    public void OnLevelUnlock() => AudioEvents.UnlockNewLevel.Trigger(1);

    public void OnDespawn()
    {
        (PlayerOnLauncher, state) = (false, States.None);
        CityPrizeController.Clear();
    }

    protected override void OnWake()
    {
        Animator.On(nameof(OnLevelUnlock), OnLevelUnlock);
        for (var i = 0; i < 3; i++)
        {
            var star = i;
            Animator.On(LevelLauncherClips.NameOfEvent(star), () => UnlockStar(star));
        }
    }

    internal void Click()
    {
        if (State != States.Locked)
        {
            OnLevelClickEvent?.Invoke(LevelNumber);
        }
    }

    /// <summary>A star is stamped in.</summary>
    private void UnlockStar(int star)
    {
        // Who skips would hear them all at once.
        if (!SkipInput.IsTriggered)
        {
            (star switch { 0 => AudioEvents.CityStar1, 1 => AudioEvents.CityStar2, _ => AudioEvents.CityStar3 }).Trigger();
        }

        var sparks = StarSparks.Create(40).Enter(StarImages.ElementAt(star));
        sparks.GetComponent<ParticleSystem>()!.Play();
        Tween.After(1, sparks.Destroy).LinkedTo(sparks);
    }
}
