using System.Numerics;
using Korvelin.Localization;
using Rackmoor.Highscores;

namespace Rackmoor;

/// <summary>Closes a won match: the stars arrive, the score is counted, and the way leads on. A tap brings it all at once.</summary>
public sealed class WinPopup : MatchResultPopup, IPointerClick
{
    public required Label scoreLabel;
    public required Label subtitleLabel;
    public required Label outerMessageText;

    /// <summary>Tells which level it was, where the heading doesn't.</summary>
    public required Label numberLabel;

    /// <summary>With fewer than three stars: the score that the next one takes.</summary>
    public required Label nextStarLabel;

    /// <summary>Shows with a hard level.</summary>
    public required Image difficultyBackground;
    public required WinLight light;
    public required TrackPlayer director;
    public required WinPopupTimelineData popupTimelineData;

    private static readonly TextStyle Perfect = TextStyles.Heading(76, Color.Hex("#FFE65C"), Color.Hex("#8A3E06")) with { LowerColor = Color.Hex("#FF9F12"), OutlineWidth = 0.13f, Thickness = 0.08f };

    private bool hasSkippedAnimation;
    private bool hasStartedUpdateLabels;

    /// <summary>The score is the best one of this level.</summary>
    public bool IsHighscore { get; private set; }

    private static int Score => ScoreVariables.Instance.currentScore.Value;

    public override void ShowPopup()
    {
        PlayerDataService.Instance.SaveTogether(() =>
        {
            if (GameplayService.Instance.CurrentMatch is { PlayedFirstShot: true, StartedGameWithInfiniteLivesModifier: false })
            {
                // A won attempt costs nothing.
                LivesService.Instance.AddLife(new("win_refund"));
            }

            HighscoreService.Instance.ReportScoreForLevel(Match.CurrentLevel.LevelNumber, Score, out var isHighscore);
            IsHighscore = isHighscore;
        });
        Play(skip: false);
        outerMessageText.Text = LocalizationService.GetLocalizedText(popupTimelineData.LocalizationKey);
        ShowStars(popupTimelineData.lastLevelPlayedResult.Stars);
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

    /// <summary>A full win is golden; others say what is still missing.</summary>
    private void ShowStars(int stars)
    {
        light.Show(stars);
        var isFull = stars == WinLight.AllStars;
        if (isFull)
        {
            outerMessageText.Style = Perfect;
            Node.FindChild("Dimmer")!.GetComponent<Image>()!.Picture = Dimmer.Golden;
        }

        // The card around the score is as high as what it says.
        var card = scoreLabel.Node.Parent!.Rect;
        if (isFull || LevelVariables.Instance.currentLevel.Value is not { } level)
        {
            nextStarLabel.Node.IsActive = false;
            return;
        }

        nextStarLabel.Text = LocalizationKeys.WIN_POPUP_NEXT_STAR.FormatLocalized(level.ScoreProgression[stars]);
        card.SizeDelta += new Vector2(0, 30);
        card.AnchoredPosition -= new Vector2(0, 4);
    }

    private void SetSubtitleAndBackground()
    {
        var difficulty = LevelService.Instance.GetLevelDifficulty(Match.CurrentLevel.LevelNumber);
        difficultyBackground.Enabled = difficulty != LevelDifficulty.Normal;
        subtitleLabel.Style = TextStyles.OnRibbon(difficulty == LevelDifficulty.Normal ? RibbonBand.Red.Color : ButtonColor.Purple, subtitleLabel.Style.Size);
        numberLabel.Text = LocalizationKeys.WIN_POPUP_SUBTITLE.FormatLocalized(Match.CurrentLevel.Name);
        numberLabel.Node.IsActive = difficulty != LevelDifficulty.Normal;
        if (numberLabel.Node.IsActive)
        {
            MakeRoomForNumber();
        }

        subtitleLabel.Text = difficulty switch
        {
            LevelDifficulty.Normal => numberLabel.Text,
            LevelDifficulty.Hard => Difficult(LocalizationKeys.LEVEL_DIFFICULTY_HARD),
            _ => Difficult(LocalizationKeys.LEVEL_DIFFICULTY_VERY_HARD),
        };

        static string Difficult(LocalizedKey word) => LocalizationKeys.WIN_POPUP_DIFFICULT_LEVEL.FormatLocalized(word.Localize());
    }

    /// <summary>The stars' tips would touch it.</summary>
    private void MakeRoomForNumber()
    {
        foreach (var star in numberLabel.Node.Parent!.Children.Where(child => child.name == WinPanel.EmptyStar || child.name.StartsWith("Star", StringComparison.Ordinal)))
        {
            star.Rect.AnchoredPosition -= new Vector2(0, 9);
        }
    }
}
