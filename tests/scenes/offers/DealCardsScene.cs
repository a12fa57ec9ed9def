using Korvelin.FetchableAssets;
using Korvelin.PromoSystem;

namespace Rackmoor.Scenes;

/// <summary>The cards of all deals in the shop, a badge and a ribbon.</summary>
public sealed class DealCardsScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("show them", () =>
        {
            Show("DealCard", Place.Centre(290, 540, -620), new() { ["transaction"] = "deal_starter_1", ["title"] = "promo_starter_pack_name", ["picture"] = "full_chest", ["ground"] = "violet_3" });
            Show("DealCard", Place.Centre(290, 540, -310), new() { ["transaction"] = "deal_city", ["title"] = "promo_city_deal_paris_name", ["picture"] = "postcard_paris", ["ground"] = "blue_pack" });
            Show("DealCard", Place.Centre(290, 540, 0), new() { ["transaction"] = "deal_holiday", ["title"] = "promo_holiday_deal_2020_name", ["picture"] = "winter_tree", ["ground"] = "teal_3" });
            Show("DealCard", Place.Centre(290, 540, 310), new() { ["transaction"] = "deal_out_of_coins", ["title"] = "promo_out_of_coins_name", ["picture"] = "coins_stack", ["ground"] = "gold" });
            Show("DealCard", Place.Centre(290, 540, 620), new() { ["transaction"] = "deal_out_of_turns", ["title"] = "promo_out_of_turns_name", ["picture"] = "extra_shots", ["ground"] = "gold" });
            Show("DealBadge", Place.Centre(110, 140, -500, -360), new() { ["picture"] = "full_chest" }).GetComponent<Animator>()!.SetTrigger("EntranceTrigger");
            Show("DealBadge", Place.Centre(110, 140, -360, -360), new() { ["picture"] = "winter_tree" }).GetComponent<Animator>()!.SetTrigger("EntranceTrigger");
            Show("DealBanner", Place.Centre(196, 40, -100, -360), new() { ["label"] = "banner_special_offers" });
        });
        Until("painted", () => true);
    }

    private SceneNode Show(string layout, RectTransform place, Dictionary<string, object?> sets)
    {
        var node = FetchableBlueprints.Instance.Find(layout)!.Create(Add(new SceneNode("Place", place)));
        (node.Rect.AnchorMin, node.Rect.AnchorMax, node.Rect.SizeDelta, node.Rect.AnchoredPosition) = (new(0), new(1), new(0), new(0));
        node.GetComponent<PromoSetComponent>()!.ProcessPromoSet(sets).ReportErrors(node);
        return node;
    }
}
