using System.Numerics;

namespace Rackmoor;

/// <summary>A film that can begin at once: it is known how long it takes, and its table is painted.</summary>
public sealed record LoadedFilm(Film Film, TableTemplate Table, FilmCourse Course)
{
    /// <summary>In the interface.</summary>
    public Vector2 Size => Table.Picture.Shape.Bounds.Size * FilmTable.Scale;

    public Picture Picture { get; } = new LitTable(Table.Picture, FilmTable.Scale);

    /// <param name="pixelsPerUnit">Of the interface.</param>
    public Task Paint(float pixelsPerUnit) => Application.Pictures.Prepare(Picture, Size, pixelsPerUnit);
}
