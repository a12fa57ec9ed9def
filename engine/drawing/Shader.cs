namespace Runa;

/// <summary>
/// A fragment shader in GLSL. It sets gl_FragColor, with alpha multiplied in, from texCoord, tint, the sampler "sprite",
/// its parameters and its further samplers.
/// </summary>
public sealed record Shader(string Name, string Source, string[] Parameters, string[] Samplers)
{
    /// <summary>Texture times colour.</summary>
    public static readonly Shader Plain = new("Plain", "void main() { gl_FragColor = texture2D(sprite, texCoord) * tint; }", [], []);

    /// <summary>The same, added to what lies behind as light is.</summary>
    public static readonly Shader Light = new("Light", "void main() { gl_FragColor = vec4((texture2D(sprite, texCoord) * tint).rgb, 0.0); }", [], []);
}
