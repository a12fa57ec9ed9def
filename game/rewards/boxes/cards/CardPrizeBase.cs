/*
 * Holds the name, the amount and the counter badge that the reward cards share. A derived class
 * lays out its own nodes and hands them to Compose, which builds the card's node around them.
 * Callers then fill the labels, and AnimateCard is called when OpenBoxAnimation raises
 * OnShowingPrizes.
 */
using System.Globalization;

namespace Rackmoor;

/// <summary>A card that shows what came out of a box.</summary>
public abstract class CardPrizeBase : SceneComponent
{
    protected readonly Label itemName = new() { Style = TextStyles.Amount with { Size = 29 }, MinSize = 16 };
    protected readonly Label itemAmount = new() { Style = TextStyles.Counter with { Size = 38 }, MinSize = 18 };
    private readonly SceneNode bulletIcon = Badge.Create("", Place.At(1, 1, 48, 48, 24, 26));

    public void SetTitle(string text) => Show(itemName, text);

    public void SetSubTitle(string text) => Show(itemAmount, text);

    public void HideSubTitle() => itemAmount.Enabled = false;

    /// <summary>The card stands for so many.</summary>
    public void SetCounter(int count)
    {
        bulletIcon.IsActive = true;
        bulletIcon.GetComponentInChildren<Label>()!.Text = count.ToString(CultureInfo.InvariantCulture);
    }

    public void HideCounter() => bulletIcon.IsActive = false;

    /// <summary>It lies before the player now.</summary>
    public abstract void AnimateCard();

    protected SceneNode Compose(RectTransform place, params ReadOnlySpan<SceneNode> content)
    {
        // The badge starts hidden, so a card has a counter only after SetCounter, which shows
        // whatever number it is given, even 0 or 1.
        HideCounter();
        var card = new SceneNode("Card", place) { this };
        foreach (var part in content)
        {
            card.Add(part);
        }

        card.Add(bulletIcon);
        return card;
    }

    private static void Show(Label label, string text) => (label.Enabled, label.Text) = (true, text);
}
