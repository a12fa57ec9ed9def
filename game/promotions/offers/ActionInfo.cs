namespace Korvelin.PromoSystem;

/// <summary>How often an action of an offer has worked.</summary>
public sealed class ActionInfo : IRecord
{
    public string ActionId { get; set; } = "";

    public int Count { get; set; }

    public void NameFields(RecordFields fields)
    {
        ActionId = fields.Value("ActionId", ActionId);
        Count = fields.Value("Count", Count);
    }
}
