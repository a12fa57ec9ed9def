namespace Runa;

/// <summary>A content file is missing or broken. The message names the file and what is wrong with it.</summary>
public sealed class ContentException(string address, string what, Exception? inner = null)
    : Exception($"The content file {address} can't be used: {what}.", inner)
{
    public string Address { get; } = address;
}
