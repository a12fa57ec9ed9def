namespace Rackmoor.Services.Accounts;

/// <summary>How many characters a client may send.</summary>
internal static class Limits
{
    public const int Name = 200;
    public const int Credentials = 4096;
}
