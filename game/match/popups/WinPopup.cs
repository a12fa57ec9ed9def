using Korvelin.Localization;
using Rackmoor.Highscores;

namespace Rackmoor;

/// <summary>Closes a won match: the stars arrive, the score is counted, and the way leads on. A tap brings it all at once.</summary>
public sealed class WinPopup : MatchResultPopup, IPointerClick
{
    public required Label scoreLabel;
    public required Label subtitleLabel;
    public required Label outerMessageText;

    /// <summary>Shows with a hard level.</summary>
    public required Image difficultyBackground;
    public required TrackPlayer director;
    public required WinPopupTimelineData popupTimelineData;

    private bool hasSkippedAnimation;
    private bool hasStartedUpdateLabels;

    /// <summary>The score is the best one of this level.</summary>
    public bool IsHighscore { get; private set; }

    private static int Score => ScoreVariables.Instance.currentScore.Value;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    public override void ShowPopup()
    {
        PlayerDataService.Instance.SaveTogether(() =>
        {
            if (GameplayService.Instance.CurrentMatch is { PlayedFirstShot: true, StartedGameWithInfiniteLivesModifier: false })
            {
                // A won attempt costs nothing.
                LivesService.Instance.AddLife(new("win_refund"));
            }

            HighscoreService.Instance.ReportScoreForLevel(Profile.CurrentLevelNumberIndex, Score, out var isHighscore);
            IsHighscore = isHighscore;
        });
        Play(skip: false);
        outerMessageText.Text = LocalizationService.GetLocalizedText(popupTimelineData.LocalizationKey);
        SetSubtitleAndBackground();
        base.ShowPopup();
    }

    public void SkipAnimation()
    {
        if (!hasSkippedAnimation && !hasStartedUpdateLabels)
        {
            hasSkippedAnimation = true;
            Play(skip: true);
        }
    }

    public void OnPointerClick(PointerEvent pointer) => SkipAnimation();

    public void OnFrameEntered()
    {
        hasStartedUpdateLabels = true;
        StartLabelAnimation(0, Score, scoreLabel, shouldFadeIn: true, delay: 0, endAction: null, amountLabelSpeedIncrement);
    }

    protected override void OnStart() => scoreLabel.Node.Parent!.IsActive = hasStartedUpdateLabels;

    private void Play(bool skip)
    {
        popupTimelineData.Cache(skip);
        director.SetTimeline(popupTimelineData.Timeline, popupTimelineData);
        director.PlayFromBeginning();
    }

    private void SetSubtitleAndBackground()
    {
        var difficulty = LevelService.Instance.GetLevelDifficulty(Profile.CurrentLevelNumberIndex);
        difficultyBackground.Enabled = difficulty != LevelDifficulty.Normal;
        subtitleLabel.Style = TextStyles.OnRibbon(difficulty == LevelDifficulty.Normal ? RibbonBand.Red.Color : ButtonColor.Purple, subtitleLabel.Style.Size);
        subtitleLabel.Text = difficulty switch
        {
            LevelDifficulty.Normal => LocalizationKeys.WIN_POPUP_SUBTITLE.FormatLocalized(Profile.DisplayCurrentLevelNumber),
            LevelDifficulty.Hard => Difficult(LocalizationKeys.LEVEL_DIFFICULTY_HARD),
            _ => Difficult(LocalizationKeys.LEVEL_DIFFICULTY_VERY_HARD),
        };

        static string Difficult(LocalizedKey word) => LocalizationKeys.WIN_POPUP_DIFFICULT_LEVEL.FormatLocalized(word.Localize());
    }
}
