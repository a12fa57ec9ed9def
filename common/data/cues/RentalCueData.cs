namespace Rackmoor;

/// <summary>A cue that the player has borrowed.</summary>
public sealed class RentalCueData : IRecord
{
    public string ProductId { get; set; } = "";

    /// <summary>Matches until it goes back.</summary>
    public int Tries { get; set; }

    public void NameFields(RecordFields fields)
    {
        ProductId = fields.Value("ProductId", ProductId);
        Tries = fields.Value("Tries", Tries);
    }
}
