namespace Rackmoor;

/// <summary>A part of a card that tells of a purchase.</summary>
public interface ITransactionDependent
{
    void SetTransactionId(string value);
}
