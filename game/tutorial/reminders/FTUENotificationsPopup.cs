using System.Collections.Immutable;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Asks once whether the game may remind the player, and says when it would.</summary>
public sealed class FTUENotificationsPopup : FTUEPopup
{
    private const float LineHeight = 76;

    /// <summary>Of what it reminds him.</summary>
    private static readonly ImmutableArray<(Picture Icon, LocalizedKey Text)> Lines =
    [
        (Icons.Heart, LocalizationKeys.FTUE_NOTIFICATIONS_LABEL),
        (Icons.Gift, LocalizationKeys.FTUE_NOTIFICATIONS_LABEL2),
        (Icons.Trophy, LocalizationKeys.FTUE_NOTIFICATIONS_LABEL3),
    ];

    /// <summary>It rings once.</summary>
    private readonly SceneNode clock = new("Clock", Place.At(0.5f, 1, 150, 150, 0, -52)) { new KVShinyImage { Picture = Icons.AlarmClock }, new ButtonWiggleAnimation { scaleValue = 1.08f, rotationDuration = 0.08f } };

    private SceneNode panel = null!;

    public static SceneNode Compose()
    {
        var popup = new FTUENotificationsPopup { tracker = FTUETracker.FtueNotificationsTracker };
        popup.panel = popup.ComposePanel();
        return LessonLook.Compose(popup, StateIdentifier.FtueNotificationsState,
            new SceneNode("Step", Place.Fill()) { new FTUEPopupStep(), new CanvasGroup(), new Image { Picture = new DarkSheet() }, popup.panel });
    }

    public override void ShowStep(int index)
    {
        base.ShowStep(index);
        panel.Transform.LocalScale = new(0.9f);
        panel.Transform.ScaleTo(1, 2 * FadeDuration).WithEase(Ease.OutBack);
        clock.GetComponent<ButtonWiggleAnimation>()!.Animate(2 * FadeDuration);
        NotificationsEnabledImplementation.QueueWithParameters("question");
    }

    /// <summary>Also Esc is a no.</summary>
    public override void Skip() => Answer(wantsReminders: false);

    private void Answer(bool wantsReminders)
    {
        if (!IsShown)
        {
            return;
        }

        PoolLocalNotifications.SetRequestedNotificationPermissions(wantsReminders);
        NotificationsEnabledImplementation.QueueWithParameters("answer", wantsReminders ? "yes" : "no");
        CloseAndComplete();
    }

    private SceneNode ComposePanel()
    {
        var lines = new SceneNode("Lines", Place.Fill(24, 10, 24, 10));
        for (var i = 0; i < Lines.Length; i++)
        {
            lines.Add(ComposeLine(Lines[i].Icon, Lines[i].Text, -i * LineHeight));
        }

        var (no, yes) = (CreateButton(LocalizationKeys.GDPR_PRIVACY_POPUP_BUTTON_NO_THANKS, ButtonColor.Blue, -166, Skip), CreateButton(LocalizationKeys.FTUE_NOTIFICATIONS_BUTTON, ButtonColor.Green, 166, () => Answer(wantsReminders: true)));
        var height = Lines.Length * LineHeight;
        var when = NotificationVariables.Instance.comeWhenClosed.Value ? LocalizationKeys.FTUE_NOTIFICATIONS_WHEN_CLOSED : LocalizationKeys.FTUE_NOTIFICATIONS_WHEN;
        return Panel.Create(LocalizationKeys.FTUE_NOTIFICATIONS_TITLE, null, Place.Centre(720, 444 + height, 0, -14),
            clock,
            Card.Create(Place.At(0.5f, 1, 600, height + 20, 0, -212), lines),
            new SceneNode("When", Place.At(0.5f, 0, 600, 34, 0, 128)) { new Label { Style = TextStyles.Body with { Size = 24 }, MinSize = 16 }, new GTX_LocalizedKey(when) },
            no,
            yes,
            new SceneNode("Words", Place.Fill()) { GameButton.EqualizeWords(no, yes) });
    }

    private static SceneNode ComposeLine(Picture icon, LocalizedKey text, float y) => new(text.Key, Place.Top(LineHeight, y))
    {
        new SceneNode("Icon", Place.At(0, 0.5f, 58, 58, 4)) { new Image { Picture = icon } },
        new SceneNode("Text", Place.Fill(80)) { new Label { Style = TextStyles.Body with { Size = 32 }, Align = TextAlign.Left, MinSize = 20 }, new GTX_LocalizedKey(text) },
    };

    private static SceneNode CreateButton(LocalizedKey text, Color color, float x, Action clicked) => GameButton.Create(text, color, clicked, Place.At(0.5f, 0, 318, 92, x, 24));
}
