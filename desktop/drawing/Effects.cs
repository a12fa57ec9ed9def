using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Runa.Desktop;

/// <summary>What the graphics card computes for each pixel: texture times colour, or a material's own shader.</summary>
internal sealed class Effects(GraphicsDevice device) : IDisposable
{
    private readonly SpriteEffect plain = new(device);
    private readonly Dictionary<Shader, ShaderEffect> made = new(ReferenceEqualityComparer.Instance);
    private bool isPlainApplied;

    /// <summary>Each target has its own size, so everything is set anew.</summary>
    public void Begin(Matrix toTarget)
    {
        plain.TransformMatrix = toTarget;
        ApplyPlain();
    }

    public void Apply(Material? material, DeviceTextures textures)
    {
        if (material is not null)
        {
            if (!made.TryGetValue(material.Shader, out var effect))
            {
                effect = made[material.Shader] = new(device, material.Shader);
            }

            // The corners are placed by the plain effect; the shader only replaces what happens to the pixels.
            effect.Apply(material, textures);
            isPlainApplied = false;
        }
        else if (!isPlainApplied)
        {
            ApplyPlain();
        }
    }

    public void Dispose()
    {
        plain.Dispose();
        foreach (var effect in made.Values)
        {
            effect.Dispose();
        }
    }

    private void ApplyPlain()
    {
        plain.CurrentTechnique.Passes[0].Apply();
        isPlainApplied = true;
    }
}
