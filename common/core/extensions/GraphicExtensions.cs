namespace Korvelin.Core;

public static class GraphicExtensions
{
    public static void SetAlpha(this IColored thing, float alpha) => thing.Color = thing.Color.WithAlpha(alpha);
}
