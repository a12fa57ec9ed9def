namespace Korvelin.PromoSystem;

/// <summary>Writes into the label beside it how long the offer lasts. The label is left alone until the text changes.</summary>
public sealed class PromoTimer : SceneComponent, IOfferDependent
{
    /// <summary>Stands around the time, in place of its {0}.</summary>
    public string originalString = "";

    /// <summary>On: <see cref="originalString"/> is the key of a text.</summary>
    public bool localizeString = true;

    /// <summary>So many units at most. With two of them no seconds run before the last hour.</summary>
    public int numberOfDateComponents = 2;

    /// <summary>Is there only for an offer that ends.</summary>
    public SceneNode? clock;

    private Offer? offer;
    private long? secondsShown;

    public bool SetOffer(Offer newOffer)
    {
        (offer, secondsShown) = (newOffer, null);
        clock?.IsActive = newOffer.HasEnd;
        Show();
        return true;
    }

    protected override void OnUpdate() => Show();

    private void Show()
    {
        if (offer?.GetRemainingActiveTime() is not { } left || (long)left.TotalSeconds == secondsShown || (secondsShown is not null && offer.GetEndTimestamp() < 0))
        {
            // Also when it is bought: then its card leaves with the time that it had.
            return;
        }

        secondsShown = (long)left.TotalSeconds;
        var (texts, label, time) = (PromoManager.LocalizationDelegate, GetComponent<Label>()!, PromoManager.TimerDelegate.GetTimeLeftString(left, numberOfDateComponents));
        var text = originalString.Length > 0 ? texts.ReplaceString(localizeString ? texts.GetLocalizedString(originalString) : originalString, time) : time;
        if (label.Text != text)
        {
            label.Text = text;
        }
    }
}
