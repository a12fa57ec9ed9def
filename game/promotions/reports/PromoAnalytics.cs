namespace Korvelin.PromoSystem;

/// <summary>Reports what players see of offers, and what they do with them.</summary>
public static class PromoAnalytics
{
    public enum InteractionType
    {
        /// <summary>He pressed a button of the offer.</summary>
        Action,
        Close,

        /// <summary>He turned to the next one.</summary>
        Cycle,
    }

    /// <summary>Why something is shown.</summary>
    public enum DisplayGenerationType
    {
        Auto,
        Manual,
        Cycle,
    }

    public static void SendClickEvent(string actionId, string actionType, string actionTarget, InteractionType interactionType, OfferConfig offerConfig, string displayName, DisplayGenerationType generationType)
    {
        var parameters = Describe(offerConfig, generationType);
        parameters.Add("action_id", actionId);
        parameters.Add("action_type", actionType);
        parameters.Add("action_target", actionTarget);
        parameters.Add("interaction_type", Write(interactionType));
        Send(displayName, "click", parameters);
    }

    public static void SendClickEvent(InteractionType interactionType, OfferConfig offerConfig, string displayName, DisplayGenerationType generationType)
    {
        var parameters = Describe(offerConfig, generationType);
        parameters.Add("interaction_type", Write(interactionType));
        Send(displayName, "click", parameters);
    }

    /// <param name="offerConfig">What the player sees for the first time.</param>
    /// <param name="displayName">The name of the place where he sees it.</param>
    /// <param name="generationType">Why.</param>
    public static void SendImpressionEvent(OfferConfig offerConfig, string displayName, DisplayGenerationType generationType) =>
        Send(displayName, "impression", Describe(offerConfig, generationType));

    private static Dictionary<string, string> Describe(OfferConfig offerConfig, DisplayGenerationType generationType) => new()
    {
        ["offer_id"] = offerConfig.OfferId,
        ["family_id"] = offerConfig.FamilyId,
        ["sub_family_id"] = offerConfig.SubFamilyId,
        ["generation_type"] = Write(generationType),
    };

    private static void Send(string displayName, string type, Dictionary<string, string> parameters) =>
        PromoManager.AnalyticsDelegate.PostAnalyticsEvent($"promo_{displayName}_{type}".ToLowerInvariant(), parameters);

    private static string Write(Enum value) => value.ToString().ToLowerInvariant();
}
