using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Shows the player's lives, and how long he waits for the next one or may play on without losing any.</summary>
[DebuggableClass("LivesGUI", isUIDebuggable: true)]
public sealed partial class LivesGUI : SceneComponent
{
    public Label? livesAmountText;
    public Label? refillTimerText;

    /// <summary>Says what the timer counts.</summary>
    public Label? refillTimerLabel;
    public RectTransform? heartIcon;

    /// <summary>Takes the place of the number while lives can't run out.</summary>
    public SceneNode? infiniteIcon;

    /// <summary>Plays "Start" when the player has no life left, and "End" when he has one again.</summary>
    public Animator? noLivesAnimator;

    private int displayingValue;
    private double nextUpdate;

    private static LivesService Service => LivesService.Instance;

    /// <summary>Not before the player has seen them: they may come out of a box.</summary>
    private static bool IsEndless => Service.HasInfiniteLivesModifier && !LivesVariables.Instance.areEndlessLivesInBox.Value;

    public static TextStyle OnHeart(float size) => TextStyles.Heading(size, Color.White, Color.Hex("#8E0C30"));

    /// <summary>The heart in the bar of the menus: it leads to more.</summary>
    public static SceneNode Create(RectTransform place)
    {
        var count = new Label { Style = OnHeart(29), MinSize = 16 };
        var openShop = StateIdentifier.LivesWalletPopupState.Enter;
        var node = Counter.Create(Icons.Heart, "", openShop, place);
        var icon = node.FindChild("Icon")!;
        var infinite = new SceneNode("Infinite", Place.Centre(38, 38, 0, 4)) { new Image { Picture = Glyphs.Infinity, IsHitTarget = false } };
        icon.Add(new UIMark(UITag.WalletHeartIcon));
        icon.Add([new SceneNode("Count", Place.Fill(6, 5, 6)) { count }, infinite]);
        var light = NoLivesLight.Create();
        node.Add(light);
        light.SiblingIndex = 0;

        var (button, animator) = (new Button(), NoLivesLight.CreateAnimator());
        button.Clicked += openShop;
        node.Add(button);
        node.Add(new ButtonBase());
        node.Add(new UIMark(UITag.LivesGui));
        node.Add(animator);
        node.Add(new LivesGUI
        {
            livesAmountText = count,
            refillTimerText = node.FindChild("Text")!.GetComponent<Label>()!,
            heartIcon = icon.Rect,
            infiniteIcon = infinite,
            noLivesAnimator = animator,
        });
        return node;
    }

    /// <summary>A card that only tells how long to wait.</summary>
    /// <param name="place">Where it lies.</param>
    /// <param name="shortcut">For who doesn't want to. While it is there, the time makes room for it.</param>
    public static SceneNode CreateTimer(RectTransform place, SceneNode? shortcut = null)
    {
        var caption = new Label { Style = TextStyles.Body with { Size = 30 }, MinSize = 20 };
        var time = new Label { Style = TextStyles.Headline with { Size = 60, HasEvenDigits = true } };
        var texts = new SceneNode("Wait", Place.Fill())
        {
            new LayoutElement { FlexibleWidth = 1, FlexibleHeight = 1 },
            new VerticalLayout { FillWidth = true, Alignment = new(0.5f, 0.5f) },
            new SceneNode("Caption", Place.Top(40)) { caption },
            new SceneNode("Time", Place.Top(66)) { time },
        };
        var card = Card.Create(place, texts);
        card.Add(new HorizontalLayout { Padding = new(24, 24), Alignment = new(0.5f, 0.5f) });
        if (shortcut is not null)
        {
            card.Add(shortcut);
        }

        card.Add(new LivesGUI { refillTimerText = time, refillTimerLabel = caption });
        return card;
    }

    public void UpdateTimer()
    {
        refillTimerText?.Text = IsEndless ? Service.DisplayInfiniteLivesRemainingTime() : Service.DisplayTimeToNextLife;

        refillTimerLabel?.Text = (IsEndless ? LocalizationKeys.LIVES_WALLET_POPUP_INFINITE_LABEL : LocalizationKeys.LIVES_WALLET_POPUP_NEXT_LIFE_LABEL).Localize();

        // Nobody waits for a life when he has them all.
        refillTimerLabel?.Node.IsActive = IsEndless || !Service.IsFull;
    }

    public void SetLivesAmountText(string text) => livesAmountText?.Text = IsEndless ? "" : text;

    public void HideText()
    {
        livesAmountText?.Text = "";
        refillTimerText?.SetAlpha(0);
    }

    /// <summary>The lives that the player really has.</summary>
    public void ShowText()
    {
        refillTimerText?.SetAlpha(1);
        UpdateAmount(isAnimated: false);
    }

    protected override void OnEnable()
    {
        Service.OnAmountOfLivesChangedEvent += OnLivesChanged;
        AtEnd(() => Service.OnAmountOfLivesChangedEvent -= OnLivesChanged);
        Service.OnModifierAddedEvent += OnModifierChanged;
        AtEnd(() => Service.OnModifierAddedEvent -= OnModifierChanged);
        Service.OnModifierDeletedEvent += OnModifierChanged;
        AtEnd(() => Service.OnModifierDeletedEvent -= OnModifierChanged);
        this.FollowChanges(LivesVariables.Instance.areEndlessLivesInBox, _ => ShowHeart());
        ShowHeart();
    }

    protected override void OnDisable() => StopAnimation();

    /// <summary>A few times a second suffice for the eye.</summary>
    protected override void OnUpdate()
    {
        if (Application.Time.RealNow >= nextUpdate)
        {
            nextUpdate = Application.Time.RealNow + 0.2;
            UpdateTimer();
        }
    }

    private void OnLivesChanged(int old, int now, int change) => UpdateAmount(isAnimated: true);

    private void OnModifierChanged(LivesSystemTimeBasedModifier modifier) => ShowHeart();

    /// <summary>The infinite one or the one with a number.</summary>
    private void ShowHeart()
    {
        var isInfinite = IsEndless;
        livesAmountText?.Node.IsActive = !isInfinite;
        infiniteIcon?.IsActive = isInfinite;
        UpdateAmount(isAnimated: false);
        UpdateTimer();
    }

    private void UpdateAmount(bool isAnimated)
    {
        if (livesAmountText is null || IsEndless)
        {
            noLivesAnimator?.Play(NoLivesLight.End);
            return;
        }

        var lives = (int)Service.UsableLives;
        StopAnimation();
        if (!isAnimated || lives == displayingValue)
        {
            livesAmountText.Text = $"{lives}";
        }
        else if (lives > displayingValue)
        {
            AnimateIncrease(livesAmountText, lives);
        }
        else
        {
            AnimateDecrease(livesAmountText, lives);
        }

        displayingValue = lives;
        noLivesAnimator?.Play(lives > 0 ? NoLivesLight.End : NoLivesLight.Start);
    }
}
