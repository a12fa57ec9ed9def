namespace Rackmoor;

/// <summary>A ribbon with a title: it hangs over a panel's upper edge, or sweeps in by itself with a second line and leaves again.</summary>
public sealed class Ribbon : SceneComponent
{
    /// <summary>The trigger that lets it leave.</summary>
    public const string LeaveHash = "Leave";

    public required Label title;
    public Label? subTitle;

    private Animator? animator;
    private Action? onEnterAnimationEndCallback;

    /// <param name="title">The ribbon grows with it.</param>
    /// <param name="place">Where it hangs; its width is the least that it has.</param>
    public static SceneNode Create(string title, RectTransform place)
    {
        var size = MathF.Round(place.SizeDelta.Y * 0.59f);
        var label = new Label { Text = title, Style = TextStyles.OnRibbon(RibbonBand.Red.Color, size), MinSize = size / 2 };
        return new SceneNode("Ribbon", place)
        {
            new Ribbon { title = label },
            new KVShinyImage { Picture = RibbonBand.Red, IsHitTarget = false },
            new RibbonWidth(label, place.SizeDelta.X),
            new SceneNode("Title", Place.Fill(30, 0, 30, 0)) { label },
        };
    }

    /// <summary>One that sweeps in, with a smaller ribbon below it.</summary>
    public static SceneNode CreateMoving(string titleText, string subTitleText, RectTransform place)
    {
        var (width, height) = (place.SizeDelta.X, place.SizeDelta.Y);
        var upper = Create(titleText, Place.Centre(width, height));
        var size = MathF.Round(height * 0.4f);
        var label = new Label { Text = subTitleText, Style = TextStyles.OnRibbon(ButtonColor.Purple, size), MinSize = size / 2 };
        var ribbon = new Ribbon { title = upper.GetComponent<Ribbon>()!.title, subTitle = label };
        var animator = RibbonMoves.CreateAnimator(-height * 0.86f);
        animator.On(RibbonMoves.Entered, ribbon.OnEnterAnimationEnd);
        var node = new SceneNode("Moving ribbon", place)
        {
            new CanvasGroup { BlocksInput = false },
            animator,
            ribbon,
            new SceneNode("Subtitle", Place.Centre(width * 0.6f, height * 0.66f))
            {
                new Image { Picture = new RibbonBand(ButtonColor.Purple), IsHitTarget = false },
                new RibbonWidth(label, width * 0.6f, width),
                new SceneNode("Text", Place.Fill(20, 0, 20, 0)) { label },
            },
            upper,
        };
        ribbon.SetTitleAndSubtitle(titleText, subTitleText);
        return node;
    }

    /// <summary>Without a second line there is no smaller ribbon.</summary>
    public void SetTitleAndSubtitle(string titleText, string subTitleText)
    {
        title.Text = titleText;
        subTitle?.Text = subTitleText;
        subTitle?.Node.Parent!.IsActive = subTitleText.Length > 0;
    }

    public void PlayLeaveAnimation() => animator?.SetTrigger(LeaveHash);

    /// <summary>Runs it each time the ribbon has come in.</summary>
    public void SetOnCompleteCallback(Action? callback) => onEnterAnimationEndCallback = callback;

    public void OnEnterAnimationEnd() => onEnterAnimationEndCallback?.Invoke();

    protected override void OnWake() => animator = GetComponent<Animator>();
}
