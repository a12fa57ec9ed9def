/*
 * Turns the loosely named events of PromoAnalytics into typed reports and queues them. The event
 * name, built there from place and kind in lower case, picks the report class, and the dictionary
 * fills its fields. An event with no matching name is dropped silently, so a new place needs its
 * own cases here.
 */
using Korvelin.VandrelEvents;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Reports on the places of which the catalogue of reports knows. Badge and ribbon are none of them.</summary>
public sealed class RKMPromoAnalyticsDelegate : AnalyticsDelegate
{
    public override void PostAnalyticsEvent(string eventType, IReadOnlyDictionary<string, string> eventParameters)
    {
        // These four are required: a missing key throws. PromoAnalytics puts them into every
        // event.
        var (offer, family, subFamily, generation) = (eventParameters["offer_id"], eventParameters["family_id"], eventParameters["sub_family_id"], eventParameters["generation_type"]);
        // Only clicks on an offer's action carry these; for closing or turning on they may be
        // null.
        var (id, type, target) = (eventParameters.GetValueOrDefault("action_id"), eventParameters.GetValueOrDefault("action_type"), eventParameters.GetValueOrDefault("action_target"));
        var interaction = eventParameters.GetValueOrDefault("interaction_type", "");
        Report? report = eventType switch
        {
            "promo_gameplaypopup_impression" => new PromoGameplaypopupImpression(family, generation, offer, subFamily),
            "promo_gameplaypopup_click" => new PromoGameplaypopupClick(id, target, type, family, generation, interaction, offer, subFamily),
            "promo_startpagepopup_impression" => new PromoStartpagepopupImpression(family, generation, offer, subFamily),
            "promo_startpagepopup_click" => new PromoStartpagepopupClick(id, target, type, family, generation, interaction, offer, subFamily),
            "promo_shopofferssection_impression" => new PromoShopofferssectionImpression(family, generation, offer, subFamily),
            "promo_shopofferssection_click" => new PromoShopofferssectionClick(id, target, type, family, generation, interaction, offer, subFamily),
            _ => null,
        };
        report?.Queue();
    }
}
