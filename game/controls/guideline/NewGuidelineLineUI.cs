/*
 * Draws one glowing line by setting the points of a LineRenderer and the parameters of its
 * GlowLine material, so the renderer must have a material before any other call. UpdatePosition
 * fits the pattern to the length and UpdateTileOffset shifts it. Both read the tiling first and
 * write back the part they don't change, so neither undoes the other.
 */
using System.Numerics;
using Rackmoor;

namespace Korvelin.Rackmoor.InGame;

/// <summary>A glowing line of the new guide, with a pattern that can run along it.</summary>
public sealed class NewGuidelineLineUI : SceneComponent
{
    public required LineRenderer line;
    public float glowInfluence = 0.75f;

    /// <summary>The pattern comes again after this length.</summary>
    public float tileSize = 6;

    private Material Material => line.Material!;

    public void ShowLine() => Node.IsActive = true;

    public void HideLine() => Node.IsActive = false;

    public void UpdatePosition(Vector3 start, Vector3 end)
    {
        line.SetPoints(start, end);
        var length = Vector3.Distance(start, end);
        var (scale, offset) = Material.GetTiling(GlowLine.TileTexture);
        // The count of repeats follows the length, so the pattern isn't stretched: a length of 15
        // with tiles of 6 gives 2.5 repeats.
        Material.SetTiling(GlowLine.TileTexture, scale with { X = length / tileSize }, offset);
        Material.Set(GlowLine.AspectRatio, length / line.WidthMultiplier);
    }

    public void UpdateLineColor(Color color) => Material.Set(GlowLine.LineColor, color);

    public void UpdateLineGlowColor(Color color) => Material.Set(GlowLine.GlowColor, color);

    public void UpdateTileOffset(float delta)
    {
        var (scale, offset) = Material.GetTiling(GlowLine.TileTexture);
        // Whole repeats look alike, so the remainder keeps the offset small without a jump: -0.9
        // less 0.3 is -1.2, which becomes -0.2.
        Material.SetTiling(GlowLine.TileTexture, scale, offset with { X = (offset.X - delta) % 1 });
    }

    public void SetAlpha(float alpha) => line.SetAlpha(alpha);

    protected override void OnWake()
    {
        line.WidthMultiplier = 2 * Table.StandardBallRadius;
        Material.Set(GlowLine.GlowInfluence, glowInfluence);
    }
}
