/*
 * Builds the whole screen for opening a box from its settings. Compose makes the cards first,
 * since the animator needs their resting places, then the popup that takes the taps, and puts the
 * stage, the ribbon and the hint on the screen. ComposeStage ties the moments reported by the
 * animator to sounds and particles. OpenBoxMoves finds the stage's nodes by name, so names and
 * nesting must match its paths.
 */
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How the opening of a box is composed.</summary>
internal static class OpenBoxLook
{
    private const float ChestSize = 340;

    /// <summary>Where the open chest stands.</summary>
    private const float Floor = -412;

    /// <summary>
    /// The height from which sparks and cards come: -412 + 340 * 0.41 = -272.6. It follows the
    /// chest when Floor or ChestSize changes.
    /// </summary>
    private const float Mouth = Floor + ChestSize * 0.41f;

    private static readonly TextStyle Title = TextStyles.Heading(68, Color.Hex("#FFE65C"), Color.Hex("#8A3E06")) with { LowerColor = Color.Hex("#FF9F12") };

    /// <summary>
    /// Thrown up on landing. Each puff grows from 0.5 to 1.5 times its size while it fades to
    /// nothing.
    /// </summary>
    private static readonly ParticleEffect Dust = new()
    {
        Picture = new SoftGlow(Color.Hex("#DCE4FF")),
        Burst = 14,
        Area = new(120, 6),
        Life = new(0.25f, 0.6f),
        Direction = new(-10, 190),
        Speed = new(160, 520),
        Size = new(30, 80),
        Drag = 4,
        SizeOverLife = age => 0.5f + age,
        Colors = Gradient.Between(Color.White.WithAlpha(0.35f), Color.White.WithAlpha(0)),
    };

    /// <summary>
    /// The square keeps the sparks large for long and shrinks them late: halfway through life they
    /// still have 0.75 of their size.
    /// </summary>
    private static readonly ParticleEffect Sparks = new()
    {
        Picture = new Spark(),
        Burst = 34,
        Area = new(90, 10),
        Life = new(0.4f, 1),
        Direction = new(25, 155),
        Speed = new(300, 1150),
        Size = new(18, 54),
        Spin = new(-200, 200),
        Gravity = new(0, -900),
        Drag = 1.2f,
        SizeOverLife = age => 1 - age * age,
    };

    /// <summary>Gold that goes on rising from the open chest.</summary>
    private static readonly ParticleEffect Motes = new()
    {
        Picture = new Spark(),
        Rate = 14,
        Loops = true,
        Area = new(100, 12),
        Life = new(0.8f, 1.8f),
        Direction = new(70, 110),
        Speed = new(60, 190),
        Size = new(10, 26),
        SizeOverLife = age => MathF.Sin(age * MathF.PI),
    };

    /// <summary>
    /// The settings' texts, box and cards are read once, here; changing them afterwards does not
    /// alter a screen already composed. The popup reads its callbacks only when tapped.
    /// </summary>
    public static SceneNode Compose(OpenBoxAnimationSettings settings)
    {
        var cards = PrizeCards.Compose(settings);
        // The cards' positions are taken while they still lie at rest; the animator makes them
        // start at the mouth and end there.
        var animator = OpenBoxMoves.CreateAnimator([.. cards.Select(card => card.Rect.AnchoredPosition)], new(0, Mouth));
        var (tap, sounds) = (new NonDrawingButton(), new OpenBoxAnimationAudio());
        var popup = new OpenBoxAnimation { animator = animator, fullscreenButton = tap };
        var screen = new SceneNode("OpenBoxAnimation", Place.Fill())
        {
            new Canvas(),
            new KVCanvasScaler(),
            new CanvasGroup(),
            popup,
            sounds,
            new EscapeAction(StateIdentifier.OpenBoxState, popup.Tap),
            new NonDrawingGraphic(),
            tap,
            ComposeStage(settings, cards, animator, sounds),
        };
        // Without a ribbon the popup's field stays null, which Tap allows for. The ribbon and the
        // hint lie outside the stage, so the stage's fading does not reach them.
        if (settings.showRibbon)
        {
            var ribbon = Ribbon.CreateMoving(settings.ribbonTitle, settings.ribbonSubTitle, Place.Centre(560, 96, 0, 290));
            popup.ribbon = ribbon.GetComponent<Ribbon>();
            screen.Add(ribbon);
        }

        // The popup's own CanvasGroup goes on this node, so that the popup can fade the hint in
        // and out. It starts at alpha 0.
        screen.Add(new SceneNode("Hint", Place.At(0.5f, 0, 290, 46, 366, 34))
        {
            popup.hint,
            new Image { Picture = new CounterPill(), IsHitTarget = false },
            new SceneNode("Text", Place.Fill(18, 0, 18)) { new Label { Style = TextStyles.Counter with { Size = 24 }, MinSize = 13 }, new GTX_LocalizedKey(LocalizationKeys.FTUE_WELCOME_TAP_CONTINUE) },
        });
        foreach (var card in cards)
        {
            // The prize card is expected as the first child of its holder; any other order would
            // make this fail while composing.
            popup.OnShowingPrizes += card.Children[0].GetComponent<CardPrizeBase>()!.AnimateCard;
        }

        return screen;
    }

    /// <summary>All that moves, and what is seen and heard as it does.</summary>
    private static SceneNode ComposeStage(OpenBoxAnimationSettings settings, List<SceneNode> cards, Animator animator, OpenBoxAnimationAudio sounds)
    {
        // None of these plays by itself; the dust waits for the landing and the sparks for the
        // lid.
        var (dust, sparks, motes) = (Burst(Dust), Burst(Sparks), Burst(Motes));
        animator.On(OpenBoxMoves.Falls, sounds.PlayAppear);
        animator.On(OpenBoxMoves.Lands, () => dust.Play());
        // The idle clip loops, so this sound comes again in each round until the box is opened.
        animator.On(OpenBoxMoves.Rattles, sounds.PlayIdle);
        animator.On(OpenBoxMoves.SpringsOpen, () =>
        {
            sounds.PlayExplosion();
            sparks.Play();
        });
        animator.On(OpenBoxMoves.DealsCard, sounds.PlayReveal);
        // The CanvasGroup beside the animator is what the empty path in OpenBoxMoves fades. A box
        // sprite that is missing or no Chest gives the white chest, and a single cue among the
        // cards is enough for the cue title.
        return new("Stage", Place.Fill())
        {
            new CanvasGroup(),
            animator,
            new SceneNode("Base", Place.Centre(0, 0))
            {
                new SceneNode("Rays", Place.Centre(1900, 1900, 0, Mouth)) { new TurningRays { Color = Color.Hex("#FFC23A"), Cover = 0.4f } },
                new SceneNode("Halo", Place.Centre(1100, 800, 0, Floor + 130)) { new Image { Picture = new SoftGlow(Color.Hex("#7C6BFF").WithAlpha(0.3f)), IsHitTarget = false } },
                new SceneNode("Dust", Place.Centre(0, 0, 0, Floor)) { dust, new ParticleGraphic() },
                OpeningChest.Create(settings.boxSprite?.Picture as Chest ?? Chest.White, ChestSize, new(0, Floor)),
                new SceneNode("Sparks", Place.Centre(0, 0, 0, Mouth)) { sparks, new ParticleGraphic(), new SceneNode("Motes", Place.Centre(0, 0)) { motes, new ParticleGraphic() } },
            },
            new SceneNode("Title", Place.Centre(1200, 90, 0, PrizeCards.TopOf(cards) + 62))
            {
                new Label { Style = Title, MinSize = 30 },
                new GTX_LocalizedKey(settings.IsCueBox ? LocalizationKeys.CUE_UNLOCKED_TITLE : LocalizationKeys.STAR_ROAD_REWARD_TITLE),
            },
            cards,
        };
    }

    private static ParticleSystem Burst(ParticleEffect effect) => new() { Effect = effect, PlaysAtOnce = false };
}
