namespace Runa;

/// <summary>One line of a text, seen from the text's upper left corner, Y growing downwards.</summary>
/// <param name="Start">Its first character.</param>
/// <param name="End">The character after the last that shows.</param>
/// <param name="Runs">From left to right.</param>
/// <param name="Width">In units.</param>
/// <param name="Baseline">Where the letters stand.</param>
/// <param name="Size">The largest size in the line.</param>
internal sealed record TextLine(int Start, int End, List<GlyphRun> Runs, float Width, float Baseline, float Size);
