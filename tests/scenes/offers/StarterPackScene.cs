using Korvelin.FetchableAssets;
using Korvelin.PromoSystem;
using Korvelin.Rackmoor.Promos;

namespace Rackmoor.Scenes;

/// <summary>A starter pack reveals itself.</summary>
public sealed class StarterPackScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("open it", () =>
        {
            StateIdentifier.MainMenuPromoPopupState.requirements = null;
            StateIdentifier.MainMenuPromoPopupState.Enter();
            var popup = FetchableBlueprints.Instance.Find("StarterPack1")!.Create();
            popup.GetComponent<PromoSetComponent>()!.ProcessPromoSet(new Dictionary<string, object?> { ["transaction"] = "deal_starter_1", ["title"] = "promo_starter_pack_name", ["label"] = "promo_starter_pack_label" }).ReportErrors(popup);
            popup.GetComponent<PromoPopup>()!.ShowAs(StateIdentifier.MainMenuPromoPopupState);
        });
        Until("it is there", () => StateIdentifier.MainMenuPromoPopupState.IsOpen());
    }
}
