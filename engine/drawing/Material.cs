using System.Numerics;

namespace Runa;

/// <summary>A shader with values for its parameters. Graphics that share one are drawn together.</summary>
public sealed class Material(Shader shader) : RunaObject, IColored
{
    /// <summary>With a sampler's name before it, the parameter that places its texture.</summary>
    internal const string TilingSuffix = "Tiling";

    private readonly Vector4[] values = new Vector4[shader.Parameters.Length];
    private readonly Texture2D?[] textures = new Texture2D?[shader.Samplers.Length];

    /// <summary>Shows a texture, or only its colour.</summary>
    public Material(string name, Color color, Texture2D? texture = null) : this(Shader.Plain)
    {
        this.name = name;
        Color = color;
        Texture = texture;
    }

    public Shader Shader { get; } = shader;

    /// <summary>Tints the meshes and lines that wear this material.</summary>
    public Color Color { get; set; } = Color.White;

    /// <summary>What those meshes and lines show.</summary>
    public Texture2D? Texture { get; set; }

    /// <summary>How often the texture lies in one unit of a mesh's texture coordinates.</summary>
    public Vector2 Tiling { get; set; } = Vector2.One;

    public Vector2 Offset { get; set; }

    public ReadOnlySpan<Vector4> Values => values;

    public ReadOnlySpan<Texture2D?> Textures => textures;

    public Material Copy()
    {
        var copy = new Material(Shader) { name = name, Color = Color, Texture = Texture, Tiling = Tiling, Offset = Offset };
        values.CopyTo(copy.values, 0);
        textures.CopyTo(copy.textures, 0);
        return copy;
    }

    public void Set(string parameter, Vector4 value) => values[Index(Shader.Parameters, parameter)] = value;

    public void Set(string parameter, float value) => Set(parameter, new Vector4(value));

    public void Set(string parameter, Color value) => Set(parameter, value.ToVector());

    public void Set(string sampler, Texture2D texture) => textures[Index(Shader.Samplers, sampler)] = texture;

    /// <summary>How often a sampler's texture lies in the drawn area, and where it begins.</summary>
    public void SetTiling(string sampler, Vector2 scale, Vector2 offset) =>
        values[Index(Shader.Parameters, sampler, TilingSuffix)] = new(scale, offset.X, offset.Y);

    public (Vector2 Scale, Vector2 Offset) GetTiling(string sampler)
    {
        var value = values[Index(Shader.Parameters, sampler, TilingSuffix)];
        return (new(value.X, value.Y), new(value.Z, value.W));
    }

    public Vector4 Get(string parameter) => values[Index(Shader.Parameters, parameter)];

    /// <summary>Materials change in each frame: joining both parts of the name would be garbage.</summary>
    private int Index(string[] names, string wanted, string suffix = "")
    {
        for (var i = 0; i < names.Length; i++)
        {
            if (names[i].Length == wanted.Length + suffix.Length && names[i].StartsWith(wanted, StringComparison.Ordinal) && names[i].EndsWith(suffix, StringComparison.Ordinal))
            {
                return i;
            }
        }

        throw new ArgumentException($"The shader {Shader.Name} has no {wanted}{suffix}.");
    }
}
