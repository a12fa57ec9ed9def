using System.Collections;
using System.Numerics;

namespace Rackmoor;

/// <summary>Everybody who takes part, one below the other, and the lines across which a league is left.</summary>
public sealed class LeaderboardList : RecyclingList
{
    /// <summary>So far the list reaches below what can be seen of it: while the player climbs, another row comes into sight there.</summary>
    public const float Overhang = Step;

    private const float Gap = 10;
    private const float Step = TournamentParticipantUI.Height + Gap;

    // How the player climbs, once the popup stands.
    private const float OpeningTime = 2 * Popup.FadeDuration;
    private const float FadeTime = 0.2f;
    private const float ClimbTime = 0.35f;
    private const float Beyond = 12;
    private const float BackTime = 0.15f;
    private const float MakeRoomTime = 0.3f;

    private readonly List<object> items = [];

    private int ownIndex = -1;
    private Tween? climb;

    public LeaderboardList()
    {
        DefaultItemSize = TournamentParticipantUI.Height;
        Spacing = Gap;
        Padding = new(15, 15, 10, 16 + Overhang);
    }

    /// <summary>The player wants to know what is in the box of this row.</summary>
    public event Action<TournamentParticipantUI>? OnBoxClicked;

    /// <summary>-1: the player's own row lies above what is in sight, 1: below it, also if only by a part.</summary>
    public int OwnSide
    {
        get
        {
            if (ownIndex < 0 || ItemsCount == 0)
            {
                return 0;
            }

            if (FindVisible(ownIndex) is not { } own)
            {
                return FirstVisibleItem > ownIndex ? -1 : 1;
            }

            var top = InsetFromStart - own.Root.Rect.AnchoredPosition.Y - TournamentParticipantUI.Height / 2;
            return top < 0 ? -1 : top + TournamentParticipantUI.Height > SeenHeight ? 1 : 0;
        }
    }

    private float SeenHeight => Viewport.Rect.Height - Overhang;

    public void Show(IReadOnlyList<Standing> standings)
    {
        climb?.Complete();
        items.Clear();
        for (var i = 0; i < standings.Count; i++)
        {
            var (before, now) = (i > 0 ? standings[i - 1] : null, standings[i]);
            if (before is { IsOnPromotion: true } && !now.IsOnPromotion)
            {
                items.Add(true);
            }

            if (before is { IsOnDemotion: false } && now.IsOnDemotion)
            {
                items.Add(false);
            }

            items.Add(now);
        }

        ownIndex = items.FindIndex(item => item is Standing { IsOwn: true });
        ResetItems(items.Count);
    }

    /// <summary>Brings the player's own row to the middle.</summary>
    public void JumpToOwn() => JumpToItem(Math.Max(0, ownIndex), SeenHeight / 2 / Viewport.Rect.Height, 0.5f);

    /// <summary>He comes from below, and the others make room for him.</summary>
    public IEnumerator Climb()
    {
        var group = GetComponent<CanvasGroup>()!;
        group.Alpha = 0;
        for (var begun = Application.Time.Now; ItemsCount == 0 || Application.Time.Now - begun < OpeningTime;)
        {
            yield return null;
        }

        JumpToOwn();
        var rows = VisibleItems.Where(holder => holder.ItemIndex >= ownIndex).Select(holder => holder.Root.Rect).ToArray();
        var (own, below) = (rows[0], rows[1..]);
        var end = own.AnchoredPosition.Y;
        own.AnchoredPosition -= new Vector2(0, Step);
        own.Node.SiblingIndex = int.MaxValue;
        foreach (var row in below)
        {
            row.AnchoredPosition += new Vector2(0, Step);
        }

        var rise = new Sequence()
            .Append(group.FadeTo(1, FadeTime).From(0))
            .Append(own.AnchoredMoveToY(end + Beyond, ClimbTime).WithEase(Ease.OutQuad))
            .Append(own.AnchoredMoveToY(end, BackTime).WithEase(Ease.InQuad))
            .Append(() => own.Node.GetComponent<TournamentParticipantUI>()?.Glow())
            .LinkedTo(this);
        foreach (var row in below)
        {
            rise.Insert(FadeTime + ClimbTime, row.AnchoredMoveToY(row.AnchoredPosition.Y - Step, MakeRoomTime).WithEase(Ease.OutCubic));
        }

        climb = rise;
        while (climb.IsActive)
        {
            yield return null;
            if (SkipInput.AnyInputDown)
            {
                climb.Complete();
            }
        }
    }

    protected override void OnScrollPositionChanged()
    {
        // Its rows are about to show others.
        climb?.Complete();
        base.OnScrollPositionChanged();
    }

    protected override void CollectItemsSizes(int firstIndex, Span<float> sizes)
    {
        for (var i = 0; i < sizes.Length; i++)
        {
            sizes[i] = items[firstIndex + i] is Standing ? TournamentParticipantUI.Height : TournamentPromotionDivider.Height;
        }
    }

    protected override ViewsHolder CreateViewsHolder(int itemIndex)
    {
        if (items[itemIndex] is not Standing)
        {
            return new(TournamentPromotionDivider.Create().Enter(Content!.Node));
        }

        var row = TournamentParticipantUI.Create(Place.Centre(0, TournamentParticipantUI.Height)).Enter(Content!.Node);
        row.GetComponent<TournamentParticipantUI>()!.OnBoxClicked += clicked => OnBoxClicked?.Invoke(clicked);
        return new(row);
    }

    protected override void UpdateViewsHolder(ViewsHolder holder)
    {
        if (items[holder.ItemIndex] is Standing standing)
        {
            holder.Root.GetComponent<TournamentParticipantUI>()!.SetData(standing);
        }
        else
        {
            holder.Root.GetComponent<TournamentPromotionDivider>()!.Initialize((bool)items[holder.ItemIndex]);
        }
    }

    protected override bool IsRecyclable(ViewsHolder holder, int itemIndex) => holder.Root.GetComponent<TournamentParticipantUI>() is not null == items[itemIndex] is Standing;
}
