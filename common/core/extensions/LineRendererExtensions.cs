namespace Korvelin.Core;

public static class LineRendererExtensions
{
    /// <summary>Makes the whole line equally transparent; its colours stay.</summary>
    public static void SetAlpha(this LineRenderer line, float targetAlpha) =>
        line.Colors = new(line.Colors.ColorKeys, line.Colors.AlphaKeys.Select(key => key with { Alpha = targetAlpha }));
}
