using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>
/// Reveals a pack: its goods jump in one after the other, the chest springs open, the sum follows, and last of all what it
/// costs. Then light sweeps over everything.
/// </summary>
internal sealed class StarterPackAnimation : SceneComponent
{
    private const float shinyProductSpriteDuration = 0.25f;
    private const float shinyStartMargin = 0.15f;

    /// <summary>The share of the main duration after which the next thing starts.</summary>
    private const float StartTimePercentage = 0.25f;

    public required DealGoods products;
    public required PackChest centerImage;

    /// <summary>Those that lie around the chest.</summary>
    public SceneNode[] coins = [];

    public SceneNode[] amountLabels = [];

    /// <summary>What fades in last.</summary>
    public CanvasGroup[] finalCanvasGroups = [];

    /// <summary>Begin when the chest has opened.</summary>
    public ParticleSystem[] particleSystems = [];

    /// <summary>Sweeps over the chest, as the light reaches the last but one of the goods.</summary>
    public required KVShinyMaterialManipulator safeShinyMaterialManipulator;

    /// <summary>The same over the coins around it, in the second round.</summary>
    public required KVShinyMaterialManipulator coinsAmountShinyMaterialManipulator;

    public required Image backgroundLightImage;
    public required TurningRays backgroundRays;

    public Vector3 productsInitialScale = new(0.8f, 0.8f, 1);
    public float mainDuration = 0.4f;
    public float productsJumpPower = 30;
    public float amountLabelsDuration = 0.25f;

    private Sequence? mainSequence;
    private Sequence? shinySequence;

    /// <param name="shinyTitleDuration">Of the sweep over the title.</param>
    /// <param name="titleShinyManipulator">Null: another pack has the title.</param>
    /// <param name="onCenterImageScaleComplete">The chest stands there.</param>
    /// <param name="startAnimation">Off: it waits for <see cref="PlayAnimation"/>.</param>
    /// <param name="completeAnimation">Everything is there at once.</param>
    public void CreateAnimationSequence(float shinyTitleDuration, KVShinyMaterialManipulator? titleShinyManipulator, Action? onCenterImageScaleComplete, bool startAnimation, bool completeAnimation)
    {
        var (step, second) = (mainDuration * StartTimePercentage, mainDuration * (1 + StartTimePercentage));
        mainSequence = new Sequence().LinkedTo(this);
        for (var i = 0; i < products.Cards.Count; i++)
        {
            Reveal(products.Cards[i], i * step, jumps: !completeAnimation);
        }

        Grow(centerImage.Node, second, mainDuration).Then(() => OnCenterImageScaled(onCenterImageScaleComplete));
        centerImage.Open(mainSequence, second + mainDuration * 0.5f);
        mainSequence.Insert(second, FadeIn(backgroundLightImage, mainDuration));
        mainSequence.Insert(second, FadeIn(backgroundRays, mainDuration));
        foreach (var coin in coins)
        {
            Grow(coin, second, mainDuration);
        }

        var last = second + mainDuration;
        for (var i = 0; i < amountLabels.Length; i++)
        {
            Grow(amountLabels[i], last + i * amountLabelsDuration * StartTimePercentage, amountLabelsDuration);
        }

        last += amountLabelsDuration * (1 + Math.Max(0, amountLabels.Length - 1) * StartTimePercentage);
        foreach (var group in finalCanvasGroups)
        {
            group.Alpha = 0;
            mainSequence.Insert(last, group.FadeTo(1, amountLabelsDuration));
        }

        CreateShinySequence(shinyTitleDuration, titleShinyManipulator);
        if (completeAnimation)
        {
            CompleteAnimation();
        }
        else if (!startAnimation)
        {
            mainSequence.Pause();
        }
    }

    public void PlayAnimation() => mainSequence?.Play();

    public void CompleteAnimation()
    {
        shinySequence?.Complete();
        mainSequence?.Complete();
    }

    private void Reveal(GoodsCard card, float start, bool jumps)
    {
        var place = card.Transform;
        (card.group.Alpha, place.LocalScale) = (0, productsInitialScale);
        mainSequence!.Insert(start, card.group.FadeTo(1, mainDuration / 2));
        mainSequence.Insert(start, place.ScaleTo(1, mainDuration));
        if (jumps)
        {
            mainSequence.Insert(start, place.JumpTo(place.LocalPosition, productsJumpPower, 1, mainDuration).WithEase(Ease.InOutSine));
        }
    }

    private Tween Grow(SceneNode node, float start, float duration)
    {
        node.Transform.LocalScale = default;
        var growth = node.Transform.ScaleTo(1, duration).WithEase(Ease.OutBack);
        mainSequence!.Insert(start, growth);
        return growth;
    }

    private static Tween FadeIn(Graphic graphic, float duration)
    {
        var alpha = graphic.Color.A;
        graphic.Color = graphic.Color.WithAlpha(0);
        return graphic.FadeTo(alpha, duration);
    }

    private void OnCenterImageScaled(Action? onCenterImageScaleComplete)
    {
        Array.ForEach(particleSystems, particles => particles.Play());
        shinySequence?.Play();
        onCenterImageScaleComplete?.Invoke();
    }

    private void CreateShinySequence(float titleDuration, KVShinyMaterialManipulator? title)
    {
        shinySequence = new Sequence().LinkedTo(this);
        shinySequence.Pause();
        if (title is not null)
        {
            shinySequence.Append(() => title.Enabled = true);
        }

        shinySequence.Wait(titleDuration - shinyStartMargin);
        SetShinySequence([.. products.Cards.Select(card => card.pictureShine)], safeShinyMaterialManipulator);
        SetShinySequence([.. products.Cards.Select(card => card.cardShine)], coinsAmountShinyMaterialManipulator);
    }

    private void SetShinySequence(KVShinyMaterialManipulator[] manipulators, KVShinyMaterialManipulator intermediate)
    {
        for (var i = 0; i < manipulators.Length; i++)
        {
            var shine = manipulators[i];
            shinySequence!.Append(() => shine.Enabled = true);
            if (i == manipulators.Length - 2)
            {
                shinySequence.Append(() => intermediate.Enabled = true);
            }

            shinySequence.Wait(shinyProductSpriteDuration - shinyStartMargin);
        }
    }
}
