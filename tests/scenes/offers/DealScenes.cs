using System.Globalization;
using Korvelin.PromoSystem;
using Korvelin.Rackmoor;
using Korvelin.Rackmoor.Promos;

namespace Rackmoor.Scenes;

/// <summary>A deal opens by itself, as after a win.</summary>
public abstract class DealScene : TestScene
{
    /// <summary>The name of its file.</summary>
    protected abstract string Deal { get; }

    /// <summary>That the player has reached.</summary>
    protected virtual int Level => 9;

    /// <summary>When it is on.</summary>
    protected virtual string Date => "2026-06-01 12:00";

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("win a level", () =>
        {
            StateIdentifier.SagaMapState.Enter();
            PlayerDataService.Instance.PlayerData.Profile.SetMaximumUnlockedLevel(Level - 1);
            Application.Clock.Shift += DateTime.Parse(Date, CultureInfo.InvariantCulture) - Application.Clock.GetLocalNow().DateTime;
            PromoManager.UpdateCurrentTimestamp();
            PromoManager.Publish("ON_LEVEL_WON_EVENT");
            Add(PromoPlaces.ComposeForMap());
            PromoManager.ShowOfferForDisplayType("StartPagePopup", PromoSystem.Instance.GetOffer(Deal)!);
        });
        Until("the deal is there", () => Popup.IsOpen(StateIdentifier.MainMenuPromoPopupState));
    }
}

public sealed class StarterPackScene : DealScene
{
    protected override string Deal => "starter_1";
}

public sealed class TwoStarterPacksScene : DealScene
{
    protected override string Deal => "starter_2";

    protected override int Level => 16;
}

public sealed class ParisDealScene : DealScene
{
    protected override string Deal => "city_paris";

    protected override int Level => 16;
}

public sealed class WinterDealScene : DealScene
{
    protected override string Deal => "winter_2026";

    protected override string Date => "2026-12-24 18:00";
}

/// <summary>Who can't pay for more shots is offered some.</summary>
public sealed class ShotsDealScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("lack coins", () =>
        {
            Add(PromoPlaces.ComposeForMatch());
            PromoManager.Publish("ON_NOT_ENOUGH_COINS_BUY_SHOTS_EVENT");
        });
        Until("shots are offered", () => Popup.IsOpen(StateIdentifier.GameplayPromoPopupState));
    }
}
