using System.Diagnostics.CodeAnalysis;

namespace Korvelin.PromoSystem;

/// <summary>An offer as a designer writes it: one file in the folder of its campaign. It is known by the file's name.</summary>
public sealed class OfferConfig : DataAsset
{
    /// <summary>The folder of its file.</summary>
    public string campaignId = "DefaultPack";

    public OfferType offerType;

    /// <summary>The higher one is shown first.</summary>
    public int badgePriority;

    public bool isVisible = true;

    /// <summary>Where the offer can be seen, and how.</summary>
    public PromotionDisplayConfig[] displayConfigs = [];

    /// <summary>What the buttons on its cards do.</summary>
    public ActionConfig[] actionConfigs = [];

    public string OfferName => name;

    public string OfferId => name;

    public bool GetAction(string actionId, [NotNullWhen(true)] out ActionConfig? actionConfig)
    {
        actionConfig = Array.Find(actionConfigs, action => action.ActionId == actionId);
        return actionConfig is not null;
    }
}
