using Korvelin.Localization;

namespace Rackmoor;

/// <summary>A bubble at the button: a robot has passed the player. It comes at most once an hour.</summary>
[DebuggableClass("Tournaments Service")]
public sealed class TournamentSurpassMessage : SceneComponent
{
    /// <summary>Farther down nobody minds.</summary>
    private const int TOP_POSITIONS = 20;
    private const float GrowTime = 0.3f;
    private const float ShowTime = 5;

    private TournamentParticipantLocalPlayer? player;

    private static TournamentsService Service => TournamentsService.Instance;

    public static SceneNode Create(RectTransform place)
    {
        // It grows out of its tail.
        place.Pivot = new(0, 0.5f);
        place.AnchoredPosition += new System.Numerics.Vector2(0, place.SizeDelta.Y / 2);
        place.LocalScale = default;
        var bubble = SpeechBubble.Create("", place);
        bubble.FindChild("Text")!.Add(new GTX_LocalizedKey(LocalizationKeys.TOURNAMENTS_BUTTON_SURPASS));
        bubble.Add(new TournamentSurpassMessage());
        return bubble;
    }

    protected override void OnEnable()
    {
        Transform.KillTweens();
        Transform.LocalScale = default;
        Service.OnNewTournamentStarted += Follow;
        AtEnd(() =>
        {
            Service.OnNewTournamentStarted -= Follow;
            Follow(null);
        });
        Follow(Service.CurrentTournament);
        Show();
    }

    private void Follow(Tournament? tournament)
    {
        player?.OnSurpassed -= PlayerSurpassed;
        player = tournament?.LocalPlayer;
        player?.OnSurpassed += PlayerSurpassed;
    }

    private void PlayerSurpassed(int oldPosition, int newPosition)
    {
        if (oldPosition <= TOP_POSITIONS)
        {
            Show();
        }
    }

    private bool ShouldShow() =>
        player is { Score: not 0, WasSurpassedInTheLastHour: true }
        && Service.CurrentTournament is { IsFinished: false }
        && Service.IsUnlocked
        && (TimeSpanHelper.UTC_NOW - Service.PersistentData.LastSurpassMessageTime).Duration() >= TimeSpanHelper.ONE_HOUR;

    private void Show()
    {
        if (ShouldShow())
        {
            Service.PersistentData.SetLastSurpassMessageTime(TimeSpanHelper.UTC_NOW);
            new Sequence()
                .Append(Transform.ScaleTo(1, GrowTime).WithEase(Ease.OutBack))
                .Wait(ShowTime)
                .Append(Transform.ScaleTo(0, GrowTime).WithEase(Ease.InBack))
                .WithTarget(Transform)
                .LinkedTo(Node);
        }
    }

    [DebuggableAction("Reset SpeechBubble cooldown")]
    private void ResetSpeechBubbleCooldown() => Service.PersistentData.SetLastSurpassMessageTime(default);
}
