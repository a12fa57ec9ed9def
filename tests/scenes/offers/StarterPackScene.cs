using Korvelin.FetchableAssets;
using Korvelin.PromoSystem;
using Korvelin.Rackmoor.Promos;

namespace Rackmoor.Scenes;

/// <summary>A starter pack reveals itself.</summary>
public class StarterPackScene : TestScene
{
    protected virtual string Layout => "StarterPack1";

    protected virtual Dictionary<string, object?> Sets => new() { ["transaction"] = "deal_starter_1", ["title"] = "promo_starter_pack_name", ["label"] = "promo_starter_pack_label" };

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("open it", () =>
        {
            StateIdentifier.MainMenuPromoPopupState.requirements = null;
            StateIdentifier.MainMenuPromoPopupState.Enter();
            var popup = FetchableBlueprints.Instance.Find(Layout)!.Create();
            popup.GetComponent<PromoSetComponent>()!.ProcessPromoSet(Sets).ReportErrors(popup);
            popup.GetComponent<PromoPopup>()!.ShowAs(StateIdentifier.MainMenuPromoPopupState);
        });
        Until("it is there", () => StateIdentifier.MainMenuPromoPopupState.IsOpen());
    }
}

public sealed class TwoStarterPacksScene : StarterPackScene
{
    protected override string Layout => "StarterPack2";

    protected override Dictionary<string, object?> Sets => new() { ["transaction"] = "deal_starter_2", ["transaction_2"] = "deal_starter_1", ["title"] = "promo_big_pack_name", ["title_2"] = "promo_starter_pack_name" };
}

public sealed class CityDealScene : StarterPackScene
{
    protected override string Layout => "DealPopup";

    protected override Dictionary<string, object?> Sets => new() { ["transaction"] = "deal_city", ["title"] = "promo_city_deal_paris_name", ["greeting"] = "promo_city_deal_paris_label", ["stage"] = "city", ["postcard"] = "13" };
}

public sealed class WinterDealScene : StarterPackScene
{
    protected override string Layout => "DealPopup";

    protected override Dictionary<string, object?> Sets => new() { ["transaction"] = "deal_holiday", ["title"] = "promo_holiday_deal_2020_title_1", ["label"] = "promo_holiday_deal_2020_title_2", ["stage"] = "winter", ["picture"] = "winter_tree", ["cue"] = "cue:flame" };
}

public sealed class HelpDealScene : StarterPackScene
{
    protected override string Layout => "DealPopup";

    protected override Dictionary<string, object?> Sets => new() { ["transaction"] = "deal_out_of_coins", ["title"] = "promo_out_of_coins_in_game_label1", ["label"] = "promo_out_of_coins_in_game_label2", ["footer"] = "promo_out_of_coins_in_game_label3", ["stage"] = "help", ["picture"] = "coins_stack" };
}
