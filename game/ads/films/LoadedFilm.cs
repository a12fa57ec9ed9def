using System.Numerics;

namespace Rackmoor;

/// <summary>A film whose table is there, and of which is known how long it takes.</summary>
public sealed record LoadedFilm(Film Film, TableTemplate Table, FilmCourse Course)
{
    /// <summary>In the interface.</summary>
    public Vector2 Size => Table.Picture.Shape.Bounds.Size * FilmTable.Scale;

    public Picture Picture { get; } = new LitTable(Table.Picture, FilmTable.Scale);
}
