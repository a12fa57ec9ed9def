/*
 * Opens a small panel beside a row's prize box and fills it with what that place wins. Toggle asks
 * TournamentsService for the reward of the place in the current league, rebuilds the items, moves
 * the panel and scales it up. The field shown holds the row it is open for; Hide clears it and
 * scales the panel back to nothing.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Tells what is in the box of a row, and points at it.</summary>
public sealed class TournamentParticipantRewardTooltipUI : SceneComponent
{
    public const float TOOLTIP_ANIMATION_DURATION = 0.3f;

    private const float Height = 88;

    private readonly HorizontalLayout rewardItemsContainer = new() { Padding = new(12, 15), Spacing = 12, FillHeight = true };

    private TournamentParticipantUI? shown;

    public static SceneNode Create()
    {
        var tooltip = new TournamentParticipantRewardTooltipUI();
        // Scale zero keeps it invisible until the first Toggle, and the pivot at the left middle
        // lets it grow out of the side where its tip is.
        return new("Tooltip", new RectTransform { Pivot = new(0, 0.5f), SizeDelta = new(0, Height), LocalScale = default })
        {
            tooltip,
            new Image { Picture = new PrizeTip(), IsHitTarget = false },
            new SceneNode("Prizes", Place.Fill()) { tooltip.rewardItemsContainer },
        };
    }

    /// <summary>A second click closes it.</summary>
    public void Toggle(TournamentParticipantUI row)
    {
        // Must be compared before Hide, which sets shown to null; otherwise a second click would
        // open the panel again.
        var isOpen = shown == row;
        Hide();
        // A place without a reward opens nothing, though a panel open for another row has been
        // closed by then.
        if (!isOpen && TournamentsService.Instance.FindReward(row.Standing.Position, LeaguesService.Instance.CurrentLeagueData) is { } reward)
        {
            shown = row;
            UpdateRewardsPreview(reward);
            var box = row.Box.Rect;
            // The tip reaches 22 to the left of the panel, so this offset brings its point to the
            // right edge of the box.
            Transform.Position = box.ToWorld(new(box.Rect.Right + 22, box.Rect.Centre.Y, 0));
            // Hide may just have begun to shrink the panel for another row, and that tween would
            // work against the growing one.
            Transform.KillTweens();
            Transform.ScaleTo(1, TOOLTIP_ANIMATION_DURATION).WithEase(Ease.OutBack);
        }
    }

    /// <summary>The row has moved away, say.</summary>
    public void Hide()
    {
        if (shown is not null)
        {
            shown = null;
            Transform.KillTweens();
            Transform.ScaleTo(0, TOOLTIP_ANIMATION_DURATION).WithEase(Ease.InBack);
        }
    }

    private void UpdateRewardsPreview(RewardData reward)
    {
        // The loop ends when no child is left, so it relies on DestroyNow taking the child out at
        // once.
        while (rewardItemsContainer.Node.Children is [.., var last])
        {
            last.DestroyNow();
        }

        foreach (var card in reward.GenerateCards(false, true))
        {
            var prize = card.RewardVisualData;
            // Without an icon text the subtitle serves, and a "+5" in it becomes "x5".
            TournamentRewardPreviewItemUI.Create(prize.sprite, prize.iconText.Length > 0 ? prize.iconText : prize.subTitle.Replace('+', 'x')).Enter(rewardItemsContainer.Node);
        }

        // Measured after the new items have entered, since the panel's width follows theirs.
        Node.Rect.SizeDelta = new(rewardItemsContainer.PreferredWidth, Height);
    }

    /// <summary>Dark glass that points at something on its left.</summary>
    private sealed record PrizeTip : Picture
    {
        public override float Bleed => 36;

        public override void Paint(SKCanvas canvas, Vector2 size)
        {
            var middle = size.Y / 2;
            using var body = Shapes.Build(path => path.AddRoundRect(new(0, 0, size.X, size.Y), 24, 24));
            // The base lies 4 inside the body, so the union leaves no gap and the edge runs round
            // both as one outline.
            using var tip = Shapes.Rounded(4, new(4, middle - 18), new(4, middle + 18), new(-22, middle));
            using var whole = body.Op(tip, SKPathOp.Union);
            using (var shadow = Brush.Soft(Color.Hex("#140A3A").WithAlpha(0.6f), 9))
            {
                canvas.DrawPath(whole, shadow, 5, 9);
            }

            using (var glass = Brush.Fill(Brush.Down(0, size.Y, (0, Color.Hex("#3A52B8")), (1, Color.Hex("#16246A")))))
            {
                canvas.DrawPath(whole, glass);
            }

            using var edge = Brush.Line(Color.Hex("#9CC0FF"), 3);
            canvas.DrawPath(whole, edge);
        }
    }
}
