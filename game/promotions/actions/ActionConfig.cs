using System.Text.Json.Serialization;

namespace Korvelin.PromoSystem;

/// <summary>What a button on an offer's card does.</summary>
public sealed record ActionConfig : IRecord
{
    /// <summary>By this the card's button finds it.</summary>
    public required string ActionId { get; set; }

    /// <summary>One of those that the <see cref="ActionDelegate"/> knows.</summary>
    public required string MethodName { get; set; }

    /// <summary>What it is done with: a transaction, a display type, an address.</summary>
    public string Parameter { get; set; } = "";

    /// <summary>It can be done so often in the player's life; 0 for any number.</summary>
    public int ActionLimit { get; set; }

    /// <summary>Once it has worked, the display that shows the offer closes.</summary>
    public bool ActionDismissesVisual { get; set; }

    // What happens when it has been done as often as it can be.
    public bool LimitDismissesVisual { get; set; }

    public bool LimitDeactivatesOffer { get; set; }

    public bool LimitKillsOffer { get; set; }

    /// <summary>Whose it is, while it waits for an answer.</summary>
    [JsonIgnore]
    public string OfferName { get; set; } = "";

    public void NameFields(RecordFields fields)
    {
        ActionDismissesVisual = fields.Value("ActionDismissesVisual", ActionDismissesVisual);
        ActionId = fields.Value("ActionId", ActionId);
        ActionLimit = fields.Value("ActionLimit", ActionLimit);
        LimitDeactivatesOffer = fields.Value("LimitDeactivatesOffer", LimitDeactivatesOffer);
        LimitDismissesVisual = fields.Value("LimitDismissesVisual", LimitDismissesVisual);
        LimitKillsOffer = fields.Value("LimitKillsOffer", LimitKillsOffer);
        MethodName = fields.Value("MethodName", MethodName);
        OfferName = fields.Value("OfferName", OfferName);
        Parameter = fields.Value("Parameter", Parameter);
    }
}
