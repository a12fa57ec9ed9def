using Korvelin.Localization;
using Rackmoor;

namespace Korvelin.Rackmoor.Shop;

/// <summary>Shows that the game asks the store: a coin turns until it answers.</summary>
public sealed class ShopConnectionSign : SceneComponent
{
    public static SceneNode Compose() => new("Connection", Place.Fill())
    {
        new Canvas(),
        new KVCanvasScaler(),
        new CanvasOrderHandler(),
        new CanvasGroup { Alpha = 0 },
        new ShopConnectionSign(),
        Dimmer.Create(),
        new SceneNode("Coin", Place.Centre(130, 130, 0, 30)) { new Image { Picture = new Turnable(Icons.Coin), IsHitTarget = false }, new TurningCoin() },
        new SceneNode("Text", Place.Centre(600, 50, 0, -78)) { new Label { Text = LocalizationKeys.LOADING.Localize(), Style = TextStyles.Counter with { Size = 34 } } },
    };

    protected override void OnEnable()
    {
        // A store that answers at once needs no sign.
        GetComponent<CanvasGroup>()!.FadeTo(1, 0.2f).WithDelay(0.25f);
    }
}
