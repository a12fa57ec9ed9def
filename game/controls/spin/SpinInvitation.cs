using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Tells what the small white ball is for, at the start of each match until the player has opened it once, or has seen this often enough.</summary>
public sealed class SpinInvitation : SceneComponent
{
    private const string Known = "knows_spin";
    private const string Shown = "spin_invitations";
    private const int MostTimes = 5;

    /// <summary>Counts from 0. Before it the player has enough to learn.</summary>
    private const int FirstLevel = 2;
    private const float Delay = 0.8f;
    private const float Duration = 8;
    private const float FadeTime = 0.2f;

    private readonly CanvasGroup group = new() { Alpha = 0, BlocksInput = false };
    private float waited;
    private bool isShown;
    private bool isOver;

    private static TurnVariables Turns => TurnVariables.Instance;

    private static bool IsNeeded => !Application.Preferences.Has(Known) && Application.Preferences.GetInt(Shown) < MostTimes && Match.CurrentLevel.LevelNumber >= FirstLevel;

    /// <param name="ball">The point right over it.</param>
    public static SceneNode Create(RectTransform ball)
    {
        var invitation = new SpinInvitation();
        var tip = Tooltip.Create("", ball);
        tip.FindChild("Text")!.Add(new GTX_LocalizedKey(LocalizationKeys.ADJUST_SPIN_TIP));
        tip.Add(invitation.group);
        tip.Add(invitation);
        return tip;
    }

    protected override void OnWake() => this.FollowChanges(ControlVariables.Instance.isChoosingSpin, isOpen =>
    {
        if (isOpen)
        {
            Application.Preferences.Set(Known, 1);
            End();
        }
    });

    /// <summary>It waits for lessons to end, and goes as soon as the player does anything.</summary>
    protected override void OnUpdate()
    {
        if (isOver || !Turns.turnPrepared.Value || !StateIdentifier.GameplayState.IsFocused() || !(isShown || IsNeeded))
        {
            return;
        }

        waited += Application.Time.DeltaTime;
        if (!isShown && waited > Delay)
        {
            isShown = true;
            Application.Preferences.Set(Shown, Application.Preferences.GetInt(Shown) + 1);
            group.FadeTo(1, FadeTime);
        }
        else if (waited > Delay + Duration || (isShown && SkipInput.AnyInputDown))
        {
            End();
        }
    }

    private void End()
    {
        isOver = true;
        group.KillTweens();
        group.FadeTo(0, FadeTime);
    }
}
