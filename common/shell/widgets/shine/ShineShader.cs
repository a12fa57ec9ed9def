namespace Rackmoor;

/// <summary>Adds a leaning band of light to what is drawn already, as far as the picture is solid: its shadow stays dark.</summary>
internal static class ShineShader
{
    public const string Flash = "flash", Corner = "corner", Axes = "axes";

    public static readonly Shader Shader = new("Shine", """
        void main() {
            vec2 at = corner.xy + texCoord.x * axes.xy + texCoord.y * axes.zw;
            float away = abs(at.x + (1.0 - at.y) * flash.z - flash.x) * flash.y;
            float light = 1.0 - smoothstep(0.0, 1.0, away);
            vec4 below = texture2D(sprite, texCoord);
            vec3 colour = (below.rgb * 0.45 + 0.25) * light * smoothstep(0.5, 1.0, below.a) * tint.a;
            gl_FragColor = vec4(colour, 0.0);
        }
        """,
        [Flash, Corner, Axes], []);
}
