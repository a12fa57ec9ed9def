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

    public event Action<int>? OnLevelClickEvent;

    public CityPrizeController CityPrizeController => GetComponent<CityPrizeController>()!;

    /// <summary>What the player reads.</summary>
    public string LevelName => $"{LevelNumber + 1}";

    /// <summary>Counts from 0.</summary>
    public int LevelNumber { get; private set; }

    public bool PlayerOnLauncher { get; private set; }

    public States State
    {
        get => state;
        set
        {
            if (state != value)
            {
                state = value;
                GetComponent<Animator>()!.Play(LevelLauncherLook.NameOf(value));
            }
        }
    }

    /// <summary>From 0 to 3.</summary>
    public int Stars
    {
        set => State = States.Star0 + Math.Clamp(value, 0, 3);
    }

    /// <summary>Where the pin stands on the map when it stands on this level.</summary>
    public Vector2 PlayerPinPlaceholder =>
        Node.Rect.AnchoredPosition + new Vector2(0, playerPinPositionYOffset + (State >= States.Star1 ? playerPinPlaceholderStarsYDelta : 0));

    public void Initialize(int levelNumber, Action<int> onLevelClick)
    {
        LevelNumber = levelNumber;
        Node.name = $"Level Launcher: {levelNumber}";
        Node.GetComponentsInChildren<LevelTextFiller>(includeInactive: true).ForEach(filler => filler.UpdateText(this));
        GetComponent<LevelDifficultyGUI>()!.Show(levelNumber);
        OnLevelClickEvent = onLevelClick;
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

    public void OnDespawn()
    {
        (PlayerOnLauncher, state) = (false, States.None);
        CityPrizeController.Clear();
    }

    internal void Click()
    {
        if (State != States.Locked)
        {
            OnLevelClickEvent?.Invoke(LevelNumber);
        }
    }
}
