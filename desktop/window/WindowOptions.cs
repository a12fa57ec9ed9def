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

    /// <summary>With the developers' tools. What ends the game is said on the console alone: no script may wait for a click.</summary>
    public bool IsDevelopmentBuild { get; init; }

    /// <summary>Names the content that the game plays, for the record of a fault.</summary>
    public Func<string>? DescribeContent { get; init; }
}
