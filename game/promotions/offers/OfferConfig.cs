using System.Diagnostics.CodeAnalysis;
using System.Text.Json.Serialization;

namespace Korvelin.PromoSystem;

/// <summary>
/// An offer as a designer writes it: one file in the folder of its campaign. It is known by the file's name. Dates are what the
/// player's clock shows; -1 stands for none.
/// </summary>
public sealed class OfferConfig : DataAsset
{
    /// <summary>The folder of its file.</summary>
    [JsonIgnore]
    public string CampaignId { get; set; } = "DefaultPack";

    [JsonIgnore]
    public string OfferName => name;

    /// <summary>Under it lies what is saved of the offer. Who changes dates or triggers gives it another one, and the offer begins anew for everybody.</summary>
    [AllowNull]
    public string OfferId { get => field ?? name; init; }

    /// <summary>Off: there is no such offer in this run of the game.</summary>
    public DataAccess<bool> ShouldInstanceOffer { get; init; } = true;

    public OfferType OfferType { get; init; }

    /// <summary>Nothing is saved of it. It begins anew with each start of the game.</summary>
    public bool ShouldSkipSaveState { get; init; }

    /// <summary>The higher one is shown first.</summary>
    [JsonPropertyName("badgePriority")]
    public DataAccess<int> OfferPriority { get; init; } = 0;

    /// <summary>It opens by itself where that may be.</summary>
    public DataAccess<bool> IsAuto { get; init; } = false;

    public DataAccess<bool> IsVisible { get; init; } = true;

    /// <summary>Off: time and events pass it by.</summary>
    public DataAccess<bool> IsEnabled { get; init; } = true;

    /// <summary>Where the offer can be seen, and how.</summary>
    public DataAccess<PromotionDisplayConfig[]> DisplayConfigs { get; set; } = Array.Empty<PromotionDisplayConfig>();

    /// <summary>What the buttons on its cards do.</summary>
    public DataAccess<ActionConfig[]> ActionConfigs { get; init; } = Array.Empty<ActionConfig>();

    public DataAccess<StoreChanges[]> StoreChanges { get; init; } = Array.Empty<StoreChanges>();

    [JsonConverter(typeof(DateByWords))]
    public long StartDate { get; init; } = -1;

    /// <summary>From then on it begins no more; what runs goes on.</summary>
    [JsonConverter(typeof(DateByWords))]
    public long EndOfActivationDate { get => field < 0 ? EndDate : field; init; } = -1;

    /// <summary>Then it is gone for good.</summary>
    [JsonConverter(typeof(DateByWords))]
    public long EndDate { get; init; } = -1;

    /// <summary>Begins it.</summary>
    [JsonPropertyName("start")]
    public TriggerConfig? StartTriggerConfig { get; init; }

    /// <summary>Ends it for now.</summary>
    [JsonPropertyName("badgeEnd")]
    public TriggerConfig? BadgeEndTriggerConfig { get; init; }

    /// <summary>Ends its rest.</summary>
    [JsonPropertyName("wakeUp")]
    public TriggerConfig? WakeUpTriggerConfig { get; init; }

    /// <summary>Hides it for a while.</summary>
    [JsonPropertyName("interrupt")]
    public TriggerConfig? InterruptTriggerConfig { get; init; }

    /// <summary>Shows it again.</summary>
    [JsonPropertyName("resume")]
    public TriggerConfig? ResumeTriggerConfig { get; init; }

    /// <summary>Ends it for good.</summary>
    [JsonPropertyName("kill")]
    public TriggerConfig? KillTriggerConfig { get; init; }

    /// <summary>Lets it begin from the beginning.</summary>
    [JsonPropertyName("reset")]
    public TriggerConfig? ResetTriggerConfig { get; init; }

    /// <summary>Lets it open by itself once more.</summary>
    [JsonPropertyName("popup")]
    public TriggerConfig? PopupTriggerConfig { get; init; }

    /// <summary>Under these two the reports sort it.</summary>
    public string FamilyId { get; init; } = "";

    public string SubFamilyId { get; init; } = "";

    /// <summary>The answers that are to stay what they were: see <see cref="DataNode.PersistenceKey"/>.</summary>
    public string[] PersistenceKeyIds { get; init; } = [];

    /// <summary>All of its triggers, with those that they are made of.</summary>
    [JsonIgnore]
    public IEnumerable<TriggerConfig> Triggers =>
        new[] { StartTriggerConfig, BadgeEndTriggerConfig, WakeUpTriggerConfig, InterruptTriggerConfig, ResumeTriggerConfig, PopupTriggerConfig, ResetTriggerConfig, KillTriggerConfig }
            .OfType<TriggerConfig>().SelectMany(trigger => trigger.Parts);

    public bool GetAction(string actionId, [NotNullWhen(true)] out ActionConfig? actionConfig)
    {
        actionConfig = Array.Find(ActionConfigs.Process(), action => action.ActionId == actionId);
        return actionConfig is not null;
    }
}
