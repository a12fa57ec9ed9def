namespace Korvelin.Configuration;

/// <summary>Where the texts of tables come from.</summary>
public interface IFileReader
{
    /// <summary>Empty when there is no such file. Called on any thread.</summary>
    string ReadFileAsText(string fileName);
}

/// <summary>Reads them from the game's content.</summary>
public sealed class FetchablesReader : IFileReader
{
    public const string BasePath = "configurations";

    public string ReadFileAsText(string fileName)
    {
        var address = $"{BasePath}/{fileName}";
        return Application.Content.Exists(address) ? Application.Content.ReadText(address) : "";
    }
}
