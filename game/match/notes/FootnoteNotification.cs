namespace Rackmoor;

/// <summary>A note that slides in at the lower edge during a match, stays for a while and is gone. Each one shows one message.</summary>
public sealed class FootnoteNotification : SceneComponent
{
    /// <summary>No more than there is free below the table: its pockets stay in sight.</summary>
    private const float Height = 60;
    private const float Gap = 4;
    private const float Margin = 40;

    public float notificationDuration = 4;
    public float motionDuration = 0.2f;
    public float initialDelay = 0.5f;

    private static readonly PerGame<FootnoteNotification?> Shown = new(static () => null);

    private readonly Label label = new() { Style = TextStyles.Counter with { Size = 28 }, MinSize = 20 };
    private readonly RectTransform footnoteRectTransform = Place.At(0.5f, 0, 0, Height, y: -2 * Height);
    private Action? onCompleteCallBack;

    /// <summary>Tells something in a match. A note that still shows takes the new message.</summary>
    /// <param name="sortingOrder">It lies above all canvases of a lower order.</param>
    public static void Show(string message, int sortingOrder = 0)
    {
        if (!Shown.Value.Exists())
        {
            Shown.Value = Create();
        }

        Shown.Value.GetComponent<Canvas>()!.SortingOrder = sortingOrder;
        Shown.Value.TriggerNotification(message);
    }

    /// <summary>Makes one that waits below the edge.</summary>
    public static FootnoteNotification Create()
    {
        var note = new FootnoteNotification();
        new SceneNode("Footnote", Place.Fill())
        {
            new Canvas(),
            new KVCanvasScaler(),
            note,
            new SceneNode("Note", note.footnoteRectTransform)
            {
                new SceneNode("Plate", Place.Fill(bottom: Gap)) { new Image { Picture = new GlassPlate(), IsHitTarget = false } },
                new SceneNode("Text", Place.Fill(Margin, Gap, Margin)) { note.label },
            },
        }.Enter();
        return note;
    }

    /// <summary>Once the player is out of turns, notes only disturb: then none comes.</summary>
    public void TriggerNotification(string message, Action? onNotificationComplete = null)
    {
        if (StateIdentifier.OutOfTurnsState.IsOpen())
        {
            Node.Destroy();
            return;
        }

        onCompleteCallBack = onNotificationComplete;
        label.Text = message;
        FitBesidePowerBar();
        Application.Tweens.Kill(this);
        new Sequence()
            .Wait(initialDelay)
            .Append(footnoteRectTransform.AnchoredMoveToY(0, motionDuration).WithEase(Ease.OutQuad))
            .Wait(notificationDuration)
            .Append(SlideDown())
            .WithId(this).LinkedTo(this).Then(OnComplete);
    }

    protected override void OnWake()
    {
        StateMachine.SubscribeToStateEntered(StateIdentifier.OutOfTurnsState, Dismiss);
        AtEnd(() => StateMachine.UnsubscribeToStateEnter(StateIdentifier.OutOfTurnsState, Dismiss));
    }

    /// <summary>In the middle, unless the power bar or slider lies below the table too.</summary>
    private void FitBesidePowerBar()
    {
        var (bar, width) = (PowerBarFrame.Get(PlayerDataService.Instance.PlayerData.Options).FrameAnchor, Node.Rect.Rect.Width);
        var free = bar.Y == 0 ? Math.Max(bar.X, 1 - bar.X) * width - PowerBar.Length / 2 : width;
        var x = (width - free) / 2 * (bar.X > 0.5f ? -1 : 1);
        footnoteRectTransform.AnchoredPosition = footnoteRectTransform.AnchoredPosition with { X = x };
        footnoteRectTransform.SizeDelta = new(Math.Min(label.PreferredWidth + 2 * Margin, free - Margin), Height);
    }

    private Tween SlideDown() => footnoteRectTransform.AnchoredMoveToY(-2 * Height, motionDuration).WithEase(Ease.InQuad);

    private void Dismiss(StateIdentifier state)
    {
        Application.Tweens.Kill(this);
        SlideDown().WithId(this).Then(OnComplete);
    }

    private void OnComplete()
    {
        onCompleteCallBack?.Invoke();
        Node.Destroy();
    }
}
