using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Teaches the first shot with the controls that the player has. If he takes the other ones, it goes on with those.</summary>
public sealed class FTUETutorialPopup : FTUEPopup
{
    public const int TurnStep = 1;
    public const int AimStep = 2;
    public const int PullStep = 3;
    public const int ReleaseStep = 4;
    public const int WaitStep = 5;

    /// <summary>The greeting says enough.</summary>
    private SceneNode? goal;

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    private static bool HasNewControls => GameplayService.Instance.GameplayControls.NewControlsEnabled;

    public static SceneNode Compose()
    {
        var tracker = FTUETracker.FtueTutorialTracker;
        var coach = Coach.Create(LocalizationKeys.FTUE_LEARN_TO_PLAY, CoachPose.Hello);
        coach.GetComponent<Coach>()!.standsBeside = true;
        var screen = LessonLook.Compose(new FTUETutorialPopup { tracker = tracker }, tracker.popupState, CreateSteps());
        screen.Add(new TaughtControls());
        screen.Add(new LiftedWheel());
        screen.Add(LessonSheet.Create());
        screen.Add(coach);
        return screen;
    }

    /// <summary>Without it he couldn't play. Esc opens the menu of the match, as its button does.</summary>
    public override void Skip() => StateIdentifier.InGameMenuState.Enter();

    /// <summary>The screen is still black: nothing has to leave it before the player's eyes.</summary>
    public override void ShowPopup()
    {
        TaughtControls.Allow(ControlKinds.None, instant: true);
        goal = UIMark.Find(UITag.GameStats)?.Node;
        goal?.IsActive = false;
        Node.GetComponentInChildren<LessonSheet>()!.Show(LessonSheet.Night, instant: true);
        base.ShowPopup();
    }

    public override void ShowStep(int index)
    {
        if (index >= TurnStep)
        {
            ShowGoal();
        }

        base.ShowStep(index);
    }

    protected override void OnDisable() => ShowGoal();

    protected override void OnEnable()
    {
        base.OnEnable();
        Options.OnNewControlSetByUserEvent += ChangeControls;
        AtEnd(() => Options.OnNewControlSetByUserEvent -= ChangeControls);
    }

    private static SceneNode[] CreateSteps() =>
    [
        FTUEWelcomePopup.Create(),
        CreateGuidedStep(hand => HasNewControls ? new FTUETutorialAimWheelStep1 { hand = hand } : new FTUETutorialStep1 { hand = hand }),
        new("Step", Place.Fill()) { new FTUETutorialStep2() },
        CreateGuidedStep(hand => HasNewControls ? new FTUETutorialPowerBarStep3 { hand = hand } : new FTUETutorialStep3 { hand = hand }),
        new("Step", Place.Fill()) { new FTUETutorialStep4() },
        new("Step", Place.Fill()) { new FTUETutorialStep5() },
    ];

    private static SceneNode CreateGuidedStep(Func<GuidingHand, FTUEPopupStep> create)
    {
        var hand = new GuidingHand();
        return new("Step", Place.Fill()) { create(hand), UIPointer.CreateHand(hand) };
    }

    private void ChangeControls()
    {
        ShowGoal();
        Replace(CreateSteps(), TurnStep);
    }

    private void ShowGoal()
    {
        if (goal.Exists())
        {
            goal.IsActive = true;
        }
    }
}
