using System.Numerics;

namespace Runa;

/// <summary>
/// A fragment shader in GLSL. It sets gl_FragColor from texCoord, tint, the sampler "sprite", its parameters and its
/// further samplers.
/// </summary>
public sealed record Shader(string Name, string Source, string[] Parameters, string[] Samplers);

/// <summary>A shader with values for its parameters. Graphics that share one are drawn together.</summary>
public sealed class Material(Shader shader) : RunaObject
{
    private readonly Vector4[] values = new Vector4[shader.Parameters.Length];
    private readonly Texture2D?[] textures = new Texture2D?[shader.Samplers.Length];

    public Shader Shader { get; } = shader;

    public ReadOnlySpan<Vector4> Values => values;

    public ReadOnlySpan<Texture2D?> Textures => textures;

    public Material Copy()
    {
        var copy = new Material(Shader) { name = name };
        values.CopyTo(copy.values, 0);
        textures.CopyTo(copy.textures, 0);
        return copy;
    }

    public void Set(string parameter, Vector4 value) => values[Index(Shader.Parameters, parameter)] = value;

    public void Set(string parameter, float value) => Set(parameter, new Vector4(value));

    public void Set(string parameter, Color value) => Set(parameter, value.ToVector());

    public void Set(string sampler, Texture2D texture) => textures[Index(Shader.Samplers, sampler)] = texture;

    public Vector4 Get(string parameter) => values[Index(Shader.Parameters, parameter)];

    private int Index(string[] names, string wanted)
    {
        var index = Array.IndexOf(names, wanted);
        return index >= 0 ? index : throw new ArgumentException($"The shader {Shader.Name} has no {wanted}.");
    }
}
