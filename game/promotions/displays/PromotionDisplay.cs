/*
 * Keeps an offer's settings for one place, together with whether the player has seen it there. A
 * new display copies them from its config; a saved one gets them through NameFields.
 */
namespace Korvelin.PromoSystem;

/// <summary>An offer in one of the places where it can be seen.</summary>
public sealed class PromotionDisplay : IRecord
{
    public PromotionDisplay(PromotionDisplayConfig config, string offerId)
    {
        (DisplayType, DisplayName, OfferId) = (config.Type, config.AssetPath, offerId);
        (SendAnalyticsEvents, KeepInFocusIfDeactivatedWhileOnFocus) = (config.SendAnalyticsEvents, config.KeepInFocusIfDeactivatedWhileOnFocus);
    }

    /// <summary>
    /// Starts blank, with the type of no place, for NameFields to fill in.
    /// </summary>
    private PromotionDisplay() => (DisplayType, DisplayName, OfferId) = (new(DisplayType.InvalidValue), "", "");

    /// <summary>The template of its card.</summary>
    public string DisplayName { get; private set; }

    public DisplayType DisplayType { get; private set; }

    public TernaryBoolean KeepInFocusIfDeactivatedWhileOnFocus { get; private set; }

    public string OfferId { get; private set; }

    public TernaryBoolean SendAnalyticsEvents { get; private set; }

    /// <summary>The player has seen it. <see cref="Offer.NoteShown"/> also saves that.</summary>
    public bool Shown { get; set; }

    /// <summary>
    /// Each property passes in its current value and takes what comes back, so a field that returns
    /// its input leaves it unchanged. The texts are the names in the saved record and must stay the
    /// same for older saves to be read.
    /// </summary>
    public void NameFields(RecordFields fields)
    {
        DisplayName = fields.Value("DisplayName", DisplayName);
        DisplayType = DisplayType.NameField(fields, "DisplayType", DisplayType);
        KeepInFocusIfDeactivatedWhileOnFocus = fields.Value("KeepInFocusIfDeactivatedWhileOnFocus", KeepInFocusIfDeactivatedWhileOnFocus);
        OfferId = fields.Value("OfferId", OfferId);
        SendAnalyticsEvents = fields.Value("SendAnalyticsEvents", SendAnalyticsEvents);
        Shown = fields.Value("Shown", Shown);
    }
}
