using System.Collections;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The chest that comes next, at the map's edge: it says how long the player has to wait, or lets him collect it.</summary>
public sealed class DailyBonusEntryButton : SceneComponent
{
    private const string CollectNow = "Collect Now";
    private const string Online = "Online";
    private const float ChestSize = 118;

    private readonly Label mainText = new() { Style = TextStyles.Counter with { Size = 24 }, MinSize = 12 };
    private readonly Label timerText = new() { Style = TextStyles.Counter with { Size = 24, HasEvenDigits = true }, MinSize = 12 };
    private readonly Image chest = new() { IsHitTarget = false };
    private readonly SceneNode glow = new("Glow", Place.Centre(190, 170)) { new Image { Picture = new SoftGlow(Color.Hex("#FFE27A").WithAlpha(0.9f)), IsHitTarget = false } };
    private readonly SceneNode plate = new("Plate", Place.At(0.5f, 0, 142, 70, 0, -9)) { new Image { Picture = new GlassPlate(), IsHitTarget = false } };
    private readonly SceneNode sign = new("Sign", Place.Fill()) { new Image { Picture = new ButtonFace(ButtonColor.Green, ControlState.Normal, false), IsHitTarget = false } };
    private readonly Animator animator = new()
    {
        { Online, new(Online) { { "", Animated.Y, AnimationCurve.Constant(0) } } },
        {
            CollectNow, new(CollectNow)
            {
                { "", Animated.Y, new(new(0, 0, 0, 420), new(0.17f, 36), new(0.34f, 0, -420, 300), new(0.46f, 18), new(0.58f, 0, -300)) },
                { "Chest", Animated.ScaleY, AnimationCurve.Smooth((0, 0.9f), (0.12f, 1.06f), (0.3f, 1), (0.36f, 0.88f), (0.46f, 1.04f), (0.6f, 0.94f), (0.68f, 1)) },
            }
        },
    };

    private LocalizedKey currentLocalizedKey;

    public enum State
    {
        None = 0,
        Offline = 1,
        Countdown = 2,
        Collect = 3,
    }

    public State Shown { get; private set; }

    private static DailyBonusOperation Bonus => StartUp.Instance.dailyBonus;

    /// <summary>A new player learns of it when the first one comes.</summary>
    private static bool IsWanted => Bonus.IsEnabled && !SessionVariables.Instance.isTrial.Value
        && (PlayerDataService.Instance.PlayerData.Profile.SessionCount > DailyBonusOperation.MinimumSessionForFreeDailyBonus || Bonus.IsDailyBonusAvailable());

    public static SceneNode Create(RectTransform place)
    {
        var button = new DailyBonusEntryButton();
        var press = new KVTintTransitionButton { Graphics = [button.chest] };
        press.Clicked += button.OnClickToCollect;
        return new("Daily gift", place)
        {
            press,
            new ButtonBase(),
            new NonDrawingGraphic(),
            button,

            // Stars and houses may lie just behind the words.
            button.plate,
            new SceneNode("Hopping", Place.At(0.5f, 1, ChestSize, ChestSize))
            {
                button.animator,
                button.glow,
                new SceneNode("Chest", Place.Fill()) { button.chest },
            },
            new SceneNode("Text", Place.At(0.5f, 0, 128, 42, 0, 17)) { button.sign, new SceneNode("Label", Place.Fill(6, 3, 6)) { button.mainText } },
            new SceneNode("Time", Place.At(0.5f, 0, 128, 28)) { button.timerText },
        };
    }

    public void OnClickToCollect()
    {
        if (StateIdentifier.BoxRewardFadeOverlay is var boxes && (boxes.IsOpen() || boxes.IsQueued()))
        {
            // A second click while the chest is on its way.
            return;
        }

        if (Shown == State.Offline)
        {
            StateIdentifier.DailyBonusReminderPopupState.Enter();
        }
        else if (Shown == State.Collect && Bonus.IsConsecutive)
        {
            Bonus.CalculateDailyBonus();
            Show(GetState());
        }
        else
        {
            Bonus.ShowConsecutiveRewards(skipIntro: true);
        }
    }

    public static string GetTimeLeftToCollectText(TimeSpan left) => $"{left.Hours:D2}:{left.Minutes:D2}:{left.Seconds:D2}";

    protected override void OnStart()
    {
        Node.IsActive = false;
        ResumableSurrogate.StartResumable(Appear());
        var options = PlayerDataService.Instance.PlayerData.Options;
        options.OnLanguageChangedEvent += Write;
        AtEnd(() => options.OnLanguageChangedEvent -= Write);
    }

    protected override void OnUpdate()
    {
        if (Shown == State.Countdown)
        {
            timerText.Text = GetTimeLeftToCollectText(-Bonus.SimulatedTimeToNextReward);
        }
    }

    private static State GetState() => Bonus.IsDailyBonusAvailable() ? State.Collect : Bonus.HasTime ? State.Countdown : State.Offline;

    /// <summary>Not before it is known whether a chest comes by itself.</summary>
    private IEnumerator Appear()
    {
        while (Bonus.IsUnderWay && this.Exists())
        {
            yield return null;
        }

        if (this.Exists() && IsWanted)
        {
            Node.IsActive = true;
            StartRoutine(UpdateAvailability());
        }
    }

    private IEnumerator UpdateAvailability()
    {
        while (true)
        {
            Show(GetState());
            yield return new WaitForSeconds(1);
        }
    }

    private void Show(State state)
    {
        if (state == Shown)
        {
            return;
        }

        Shown = state;
        (currentLocalizedKey, var move) = state switch
        {
            State.Collect => (LocalizationKeys.DAILY_BONUS_COLLECT_NOW, CollectNow),
            State.Countdown => (LocalizationKeys.DAILY_BONUS_COLLECT_IN, Online),
            _ => (LocalizationKeys.DAILY_BONUS_ENTRY_BUTTON_LABEL, Online),
        };
        Write();
        animator.Play(move);
        chest.Picture = Bonus.GetNextBox()?.Picture;
        chest.Color = state == State.Offline ? Color.Hex("#7E869C") : Color.White;
        glow.IsActive = sign.IsActive = state == State.Collect;
        plate.IsActive = timerText.Node.IsActive = state == State.Countdown;
        mainText.Node.Parent!.Rect.AnchoredPosition = new(0, state == State.Countdown ? 18 : 10);
    }

    private void Write() => mainText.Text = currentLocalizedKey.Key is null ? "" : currentLocalizedKey.Localize();
}
