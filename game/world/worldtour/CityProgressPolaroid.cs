using System.Collections;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The card of a city: its picture, how far the player has come there, and its reward.</summary>
public sealed class CityProgressPolaroid : SceneComponent
{
    public const string LOCKED_ANIMATION_STATE = "Locked";
    public const string PROGRESSING_ANIMATION_STATE = "Progressing";
    public const string COLLECTING_ANIMATION_STATE = "Collecting";
    public const string CONQUERED_ANIMATION_STATE = "Conquered";
    public const string ALL_STARS_ANIMATION_STATE = "AllCityStarsConquered";

    /// <summary>While a reward is fetched, the card starts from this size.</summary>
    public float polaroidScale = 1.2f;
    public float polaroidScaleDuration = 0.4f;

    /// <summary>In seconds, from the card's own jump to that of its check mark.</summary>
    public float interval = 1.5f;
    public float checkmarkScale = 1.5f;
    public float checkmarkScaleDuration = 0.4f;
    public float iconDisplacement = 10;
    public float iconDisplacementDuration = 0.3f;

    /// <summary>So many coins fly.</summary>
    public int coinsAmount = 8;

    private readonly CityPolaroidLook look;
    private CityPolaroidData cityData = null!;
    private WorldTourFlight flight = null!;
    private PolaroidSwing swing = null!;
    private Sequence? collectSequence;

    public CityProgressPolaroid() => look = new(Collect);

    /// <summary>A reward was paid.</summary>
    public event Action? OnCollect;

    public string State { get; private set; } = "";

    public bool IsAnimating => collectSequence is not null;

    public Button CollectButton => look.CollectButton.GetComponent<Button>()!;

    /// <summary>The card hangs on its upper edge.</summary>
    public static SceneNode Create(float top)
    {
        var card = new CityProgressPolaroid();
        // More, and two neighbours could touch.
        card.swing = new() { maxPendulumEndAngleJitter = 1.5f };
        return new("Card", new RectTransform { Pivot = new(0.5f, 1), SizeDelta = new(CityPolaroidLook.Width, CityPolaroidLook.Height), AnchoredPosition = new(0, top) })
        {
            card,
            card.swing,
            card.look.Compose(),
        };
    }

    /// <param name="data">The city.</param>
    /// <param name="coins">Takes the coins to their counter, and the player's clicks meanwhile.</param>
    public void Setup(CityPolaroidData data, WorldTourFlight coins)
    {
        StopAnimations();
        OnCollect = null;
        (cityData, flight) = (data, coins);
        look.cityLabel.Text = new LocalizedKey(data.Layout.NameToLocalize).Localize();
        look.progressText.Text = look.barText.Text = data.Progress;
        look.picture.Picture = data.Layout.PolaroidPicture is { } postcard ? new Turnable(postcard.Picture) : null;
        EvaluateState();
    }

    protected override void OnDestroy() => StopAnimations();

    private void EvaluateState()
    {
        look.coinText.Text = Counter.Write(CityReward.GetCoins(cityData));
        Play(cityData switch
        {
            { Conquered: false, Progress: "" } => LOCKED_ANIMATION_STATE,
            { Conquered: false } => PROGRESSING_ANIMATION_STATE,
            { HasReward: true } => COLLECTING_ANIMATION_STATE,
            { HasAllStars: true } => ALL_STARS_ANIMATION_STATE,
            _ => CONQUERED_ANIMATION_STATE,
        });
    }

    private void Play(string state)
    {
        State = state;
        look.Show(state, cityData);
    }

    /// <summary>The player has his coins at once; what flies only shows them.</summary>
    private void Collect()
    {
        if (IsAnimating || !CityReward.Collect(cityData))
        {
            return;
        }

        Node.Parent!.SiblingIndex = Node.Parent.Parent!.Children.Count - 1;
        Play(cityData.AreStarsCollected ? ALL_STARS_ANIMATION_STATE : CONQUERED_ANIMATION_STATE);
        look.fullGlow.IsActive = true;
        AudioEvents.StarRoadCollect.Trigger(1);
        flight.Fly(coinsAmount, look.picture.Node.Rect, Skip);
        collectSequence = CreateCollectSequence().LinkedTo(this).Then(() => StartRoutine(Finish()));
        OnCollect?.Invoke();
    }

    private Sequence CreateCollectSequence()
    {
        var (mark, glow) = (look.checkmarkIcon, look.fullGlow.GetComponent<Image>()!);
        var details = new[] { look.TextGroup, look.IconGroup };
        Transform.LocalScale = new(polaroidScale);
        mark.Transform.LocalScale = new(checkmarkScale);
        mark.GetComponent<Image>()!.SetAlpha(0);
        glow.SetAlpha(1);
        var sequence = new Sequence()
            .Append(Transform.ScaleTo(1, polaroidScaleDuration).WithEase(Ease.InQuad))
            .Join(glow.FadeTo(0, polaroidScaleDuration * 1.1f))
            .Wait(interval)
            .Append(mark.Transform.ScaleTo(1, checkmarkScaleDuration).WithEase(Ease.InQuint))
            .Join(mark.GetComponent<Image>()!.FadeTo(1, checkmarkScaleDuration / 2))
            .Append(swing.Begin);
        foreach (var detail in details)
        {
            var place = detail.Rect.AnchoredPosition;
            detail.Rect.AnchoredPosition = place with { Y = place.Y - iconDisplacement };
            detail.GetComponent<CanvasGroup>()!.Alpha = 0;
            sequence
                .Insert(polaroidScaleDuration + interval + checkmarkScaleDuration, detail.Rect.AnchoredMoveToY(place.Y, iconDisplacementDuration))
                .Join(detail.GetComponent<CanvasGroup>()!.FadeTo(1, iconDisplacementDuration));
        }

        return sequence;
    }

    private IEnumerator Finish()
    {
        yield return new WaitForSeconds(0.5f);
        End();
        EvaluateState();
    }

    private void End()
    {
        collectSequence = null;
        flight.End();
        look.fullGlow.GetComponent<Image>()!.SetAlpha(1);
    }

    private void Skip()
    {
        if (IsAnimating)
        {
            StopAnimations();
            EvaluateState();
        }
    }

    /// <summary>The card shows another city next, or goes.</summary>
    private void StopAnimations()
    {
        if (collectSequence is { } running)
        {
            running.Complete();
            StopAllRoutines();
            End();
        }
    }
}
