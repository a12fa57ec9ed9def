namespace Runa;

/// <summary>
/// The shader of a line with round ends in a soft glow. The line takes the middle third of its width, the glow the rest; a
/// repeating texture can run along it.
/// </summary>
public static class GlowLine
{
    public const string LineColor = "_LineColor";
    public const string GlowColor = "_GlowColor";

    /// <summary>How strong the glow is, from 0 to 1.</summary>
    public const string GlowInfluence = "_GlowInfluence";

    /// <summary>The line's length divided by its width.</summary>
    public const string AspectRatio = "_AspectRatio";

    /// <summary>Its alpha cuts the line, into dashes or arrows: see <see cref="Material.SetTiling"/>.</summary>
    public const string TileTexture = "_TileTex";

    public static readonly Shader Shader = new("Glow line", """
        void main() {
            // In widths of the line, seen from the nearest point of its middle.
            float along = texCoord.x * _AspectRatio.x;
            float past = max(max(0.5 - along, along - _AspectRatio.x + 0.5), 0.0);
            float away = 2.0 * length(vec2(past, texCoord.y - 0.5));
            float pixel = max(2.0 * fwidth(texCoord.y), 0.001);
            vec4 tile = texture2D(_TileTex, texCoord * _TileTexTiling.xy + _TileTexTiling.zw);
            float line = clamp((0.34 - away) / pixel + 0.5, 0.0, 1.0) * _LineColor.a * tile.a;
            float glow = clamp(1.0 - away, 0.0, 1.0);
            glow *= glow * _GlowInfluence.x * _GlowColor.a;
            vec3 colour = _LineColor.rgb * line + _GlowColor.rgb * glow * (1.0 - line);
            gl_FragColor = vec4(colour, line + glow * (1.0 - line)) * tint;
        }
        """,
        [LineColor, GlowColor, GlowInfluence, AspectRatio, TileTexture + Material.TilingSuffix], [TileTexture]);
}
