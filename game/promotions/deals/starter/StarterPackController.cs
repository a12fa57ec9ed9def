using System.Collections;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Lets a starter pack reveal itself, and lights run around its edge from then on.</summary>
internal abstract class StarterPackController : SceneComponent
{
    protected const float shinyTitleDuration = 1;

    public required KVShinyMaterialManipulator titleShinyMaterialManipulator;

    /// <summary>Off until the chest stands there.</summary>
    public SceneNode[] borderShines = [];

    /// <summary>It reveals itself as soon as it is there. A popup does that itself.</summary>
    public bool runAnimationOnStart;

    /// <summary>Everything is there at once.</summary>
    public bool completeAnimation;

    public abstract IEnumerator StartAnimations();

    protected override void OnStart()
    {
        if (runAnimationOnStart)
        {
            StartRoutine(StartAnimations());
        }
    }

    /// <summary>The chest springs open.</summary>
    protected void StartBorderShinySequence()
    {
        AudioEvents.DailyBonusExplosionAudioEvent.Trigger(1);
        Array.ForEach(borderShines, shine => shine.IsActive = true);
    }
}

/// <summary>Of one pack.</summary>
internal sealed class StarterPackDeal1Controller : StarterPackController
{
    public required StarterPackAnimation starterPackAnimation;

    public override IEnumerator StartAnimations()
    {
        starterPackAnimation.CreateAnimationSequence(shinyTitleDuration, titleShinyMaterialManipulator, StartBorderShinySequence, startAnimation: true, completeAnimation);
        yield break;
    }
}

/// <summary>Of two packs side by side. The dearer one comes first.</summary>
internal sealed class StarterPackDeal2Controller : StarterPackController
{
    public required StarterPackAnimation starterPackDeal1Animation;
    public required StarterPackAnimation starterPackDeal2Animation;

    public required Graphic uiSeparator;
    public float uiSeparatorFadeDuration = 0.5f;
    public float delayBetweenAnimations = 0.1f;

    public override IEnumerator StartAnimations()
    {
        starterPackDeal2Animation.CreateAnimationSequence(shinyTitleDuration, titleShinyMaterialManipulator, StartBorderShinySequence, startAnimation: true, completeAnimation);
        starterPackDeal1Animation.CreateAnimationSequence(shinyTitleDuration, null, null, startAnimation: false, completeAnimation);
        var alpha = uiSeparator.Color.A;
        uiSeparator.Color = uiSeparator.Color.WithAlpha(0);
        var fade = uiSeparator.FadeTo(alpha, uiSeparatorFadeDuration);
        if (completeAnimation)
        {
            fade.Complete();
            yield return null;
        }

        yield return new WaitForSeconds(delayBetweenAnimations);
        starterPackDeal1Animation.PlayAnimation();
    }
}
