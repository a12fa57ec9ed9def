using Rackmoor;

namespace Korvelin.Rackmoor.Shop;

/// <summary>Buys what the card shows. It bears the price, or a turning coin while the purchase waits for its answer.</summary>
internal static class PriceButton
{
    /// <param name="price">Writes the price on it.</param>
    /// <param name="action">Buys.</param>
    /// <param name="isInCoins">Blue: it costs coins. Green: it is paid in the store.</param>
    /// <param name="place">Where it lies.</param>
    public static SceneNode Create(ProductGlyphTextComponent price, ActionComponent action, bool isInCoins, RectTransform place)
    {
        var color = isInCoins ? ButtonColor.Blue : ButtonColor.Green;
        var height = place.SizeDelta.Y;
        var size = MathF.Round(height * 0.47f);
        var coin = new SceneNode("Waiting", Place.Centre(size * 1.4f, size * 1.4f)) { new Image { Picture = new Turnable(Icons.Coin), IsHitTarget = false }, new TurningCoin() };
        var text = new SceneNode("Price", Place.Fill()) { new Label { Style = TextStyles.OnButton(color, size), MinSize = size / 2 }, price };
        coin.IsActive = false;
        (action.readySign, action.waitingSign) = (text, coin);
        var button = GameButton.Create("Buy", new SceneNode("Top", Place.Fill(height * 0.2f, 0, height * 0.2f)) { text, coin }, color, isRound: false, action.ExecuteAction, place);
        button.Add(action);
        if (isInCoins)
        {
            button.Add(new LockWhileBuying());
        }

        return button;
    }
}

/// <summary>Turns like a coin on a table for as long as it is seen.</summary>
internal sealed class TurningCoin : SceneComponent
{
    private const float SecondsPerSide = 0.5f;

    protected override void OnEnable()
    {
        Transform.LocalScale = new(1);
        Transform.ScaleTo(new System.Numerics.Vector3(-1, 1, 1), SecondsPerSide).WithEase(Ease.InOutSine).BackAndForth();
    }

    protected override void OnDisable() => Transform.KillTweens();
}
