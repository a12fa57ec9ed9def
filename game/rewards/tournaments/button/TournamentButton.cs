using System.Globalization;

namespace Rackmoor;

/// <summary>Leads from the map to the leaderboard. It shows what counts today, the player's league and place, and the time left.</summary>
public sealed class TournamentButton : SceneComponent
{
    private const string UNLOCKED_HASH = "Unlocked";
    private const string LOCKED_HASH = "Locked";

    private static readonly KVGradientSlicedImageColors Grey = new(Color.Hex("#B8C4DC"), Color.Hex("#6F7FA6"));

    private readonly KVGradientSlicedImage tournamentBackground = new(new TileFace(), Grey);
    private readonly Image tournamentIcon = new() { IsHitTarget = false };
    private readonly Image positionBadgeImage = new() { IsHitTarget = false };
    private readonly Label positionText = new() { Style = TextStyles.Counter with { Size = 27 }, MinSize = 14 };
    private readonly Label remainingTimeText = new() { Style = TextStyles.Counter with { Size = 23, HasEvenDigits = true }, MinSize = 12 };
    private readonly Animator animator = new()
    {
        { LOCKED_HASH, new(LOCKED_HASH) { { "", Animated.Scale, AnimationCurve.Constant(1) } } },
        { UNLOCKED_HASH, new(UNLOCKED_HASH) { { "", Animated.Scale, AnimationCurve.Smooth((0, 0.6f), (0.16f, 1.16f), (0.3f, 0.96f), (0.42f, 1)) } } },
    };

    private static TournamentsService Service => TournamentsService.Instance;

    public static SceneNode Create(RectTransform place)
    {
        var button = new TournamentButton();
        var press = new KVTintTransitionButton { Graphics = [button.tournamentBackground] };
        press.Clicked += StateIdentifier.TournamentPopupState.Enter;
        return new("Tournament", place)
        {
            new UIMark(UITag.TournamentsEntryButton),
            press,
            new ButtonBase(),
            button,
            new SceneNode("Container", Place.Fill())
            {
                button.animator,
                new SceneNode("Frame", Place.Top(130)) { button.tournamentBackground },
                new SceneNode("Icon", Place.At(0.5f, 1, 88, 88, 0, -20)) { button.tournamentIcon },
                new SceneNode("Badge", Place.At(1, 1, 66, 66, 18, 14)) { button.positionBadgeImage, new SceneNode("Place", Place.Fill(4, 2, 4, 2)) { button.positionText } },
                new SceneNode("Time", Place.At(0.5f, 0, 126, 38)) { new Image { Picture = new CounterPill(), IsHitTarget = false }, new SceneNode("Text", Place.Fill(8, 0, 8)) { button.remainingTimeText } },
            },
        };
    }

    protected override void OnStart()
    {
        Service.OnLeaderboardUpdate += Refresh;
        Service.OnNewTournamentStarted += OnNewTournamentStarted;
        PlayerDataService.Instance.OnPlayerDataReplacedEvent += UpdateButtonData;
        AtEnd(() =>
        {
            Service.OnLeaderboardUpdate -= Refresh;
            Service.OnNewTournamentStarted -= OnNewTournamentStarted;
            PlayerDataService.Instance.OnPlayerDataReplacedEvent -= UpdateButtonData;
        });
        UpdateButtonData();
    }

    private void OnNewTournamentStarted(Tournament tournament)
    {
        animator.Play(UNLOCKED_HASH);
        UpdateButtonData();
    }

    private void UpdateButtonData()
    {
        var type = Service.CurrentTournament?.Data;
        tournamentBackground.Skin = type is null ? Grey : new(type.buttonColor.Shade(0, 1.2f, 1.3f), type.buttonColor.Shade(4, 1.2f, 0.84f));
        tournamentIcon.Picture = type?.icon ?? Icons.Padlock;
        positionBadgeImage.Node.IsActive = type is not null;
        Refresh();
    }

    private void Refresh()
    {
        remainingTimeText.Node.Parent!.IsActive = Service.CurrentTournament is { IsFinished: false };
        if (Service.CurrentTournament is { } tournament)
        {
            positionBadgeImage.Picture = LeaguesService.Instance.CurrentLeagueData.Icon;
            positionText.Text = tournament.LocalPlayer.Position.ToString(CultureInfo.InvariantCulture);
            remainingTimeText.Text = Service.GetCountDownText()!;
        }
    }
}
