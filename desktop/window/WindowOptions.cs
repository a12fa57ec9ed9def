namespace Runa.Desktop;

public sealed record WindowOptions
{
    public required string Title { get; init; }

    /// <summary>The address of the window's icon among the content.</summary>
    public required string Icon { get; init; }

    /// <summary>What the game's folders are called.</summary>
    public required string FolderName { get; init; }

    /// <summary>Refuses to start while another game that owns these folders runs.</summary>
    public bool OwnsFolders { get; init; }

    /// <summary>With the developers' tools, and a log file in the data folder.</summary>
    public bool IsDevelopmentBuild { get; init; }
}
