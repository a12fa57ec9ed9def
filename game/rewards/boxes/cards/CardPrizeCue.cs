/*
 * Builds a cue's card with a back, a front and a padlock, and drives its turn through the animator
 * from CueCardMoves. After Create, SetCue looks up the cue and fills the front. It either shows
 * that front at once or leaves the card locked until AnimateCard sets the Unlock trigger. The
 * handlers added in OnWake then start sounds, particles and ratings at the moments the animation
 * reports.
 */
using System.Numerics;

namespace Rackmoor;

/// <summary>The card of a new cue. It comes locked, and turns over to show the cue and its ratings.</summary>
public sealed class CardPrizeCue : CardPrizeBase
{
    public static readonly Vector2 Size = new(300, 410);

    /// <summary>
    /// The shackle's offset follows from this: its pivot lies 0.71 - 0.5 = 0.21 of the width right
    /// of the middle, so it is moved by 0.21 * 170 = 35.7. Change one without the other and the
    /// shackle no longer sits on the body.
    /// </summary>
    private const float LockSize = 170;

    private static readonly ParticleEffect Burst = FlyingRewards.Burst with { Burst = 26, Speed = new(200, 700), Size = new(20, 54) };

    private readonly SceneNode back = DynamicCueCard.Create(Place.Centre(Size.X - 2 * CueCardFrame.Border, Size.Y - 2 * CueCardFrame.Border));
    private readonly SceneNode cueFrame = BaseCueUIFrame.Create(Place.Centre(Size.X, Size.Y));
    private readonly SceneNode shine = new BorderShine(Size).Compose();
    private readonly Animator cardAnimator = CueCardMoves.CreateAnimator();
    private readonly ParticleSystem cueSparkles = new() { Effect = Spark.Twinkle(Size * 0.56f, 9), PlaysAtOnce = false };
    private readonly ParticleSystem flashAnimation = new() { Effect = Burst, PlaysAtOnce = false };

    private CueData? cue;

    public static SceneNode Create(RectTransform place)
    {
        var card = new CardPrizeCue();
        // The shine stays off until the front shows; a card that skips the unlocking never gets it
        // from this class.
        card.shine.IsActive = false;
        var node = card.Compose(
            place,
            new SceneNode(CueCardMoves.Back, Place.Fill()) { new Image { Picture = CueCardFrame.Gold }, card.back },
            new SceneNode(CueCardMoves.Front, Place.Fill()) { card.cueFrame },
            card.shine,
            new SceneNode("Sparkles", Place.Centre(0, 0)) { card.cueSparkles, new ParticleGraphic() },
            new SceneNode(CueCardMoves.Lock, Place.Centre(LockSize, LockSize))
            {
                new CanvasGroup { BlocksInput = false },

                // It turns around its right leg.
                new SceneNode("Shackle", new RectTransform { SizeDelta = new(LockSize), Pivot = new(0.71f, 0.5f), AnchoredPosition = new(0.21f * LockSize, 0) }) { new Image { Picture = Icons.PadlockShackle, IsHitTarget = false } },
                new SceneNode("Body", Place.Fill()) { new Image { Picture = Icons.PadlockBody, IsHitTarget = false } },
            },
            new SceneNode("Flash", Place.Centre(0, 0)) { card.flashAnimation, new ParticleGraphic() });
        // The animator sits on the card's own node, because its paths, such as Lock/Shackle, start
        // there. Renaming or nesting those nodes would cut them off from their curves.
        node.Add(card.cardAnimator);
        return node;
    }

    /// <param name="cueIdentifier">Its product id.</param>
    /// <param name="willAnimateCardEffects">The card stays locked until <see cref="AnimateCard"/>.</param>
    public void SetCue(string cueIdentifier, bool willAnimateCardEffects)
    {
        // The lookup writes straight into the field that AnimateCard checks later. For an unknown
        // id the error is logged and the front is left unfilled.
        if (!CuesService.TryGetCueDataByProductId(cueIdentifier, out cue))
        {
            Application.Log.Error($"Could not find CueData for identifier: {cueIdentifier}", this);
            return;
        }

        var frame = cueFrame.GetComponent<BaseCueUIFrame>()!;
        frame.SetData(cue);
        // The ratings learn here whether they will be animated; AnimateStatistics follows only on
        // the unlocking path.
        frame.cueVisualStatistics!.SetData(cue, willAnimateCardEffects);
        if (!willAnimateCardEffects)
        {
            cardAnimator.SetTrigger(CueCardMoves.Show);
        }
    }

    /// <summary>The lock springs open, and the cue is the player's.</summary>
    public override void AnimateCard()
    {
        // Without a cue the card stays locked. Otherwise the back gets its cue before the trigger,
        // since it is seen until the card has turned.
        if (cue is not null)
        {
            back.GetComponentInChildren<DynamicCueCard>()!.SetCue(cue);
            cardAnimator.SetTrigger(CueCardMoves.Unlock);
        }
    }

    protected override void OnWake()
    {
        // Both moments belong to the Unlock clip alone, at 0.14 and 0.4, so a card shown at once
        // makes no sound or flash.
        cardAnimator.On(CueCardMoves.SpringsOpen, () =>
        {
            AudioEvents.UnlockNewLevel.Trigger(1);
            flashAnimation.Play();
        });
        cardAnimator.On(CueCardMoves.ShowsFront, () =>
        {
            cueFrame.GetComponent<BaseCueUIFrame>()!.cueVisualStatistics!.AnimateStatistics();
            cueSparkles.Play();
            shine.IsActive = true;
        });
    }
}
