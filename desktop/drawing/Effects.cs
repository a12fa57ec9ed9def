using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Runa.Desktop;

/// <summary>What the graphics card computes for each pixel: texture times colour, or a material's own shader.</summary>
internal sealed class Effects(GraphicsDevice device) : IDisposable
{
    private readonly SpriteEffect plain = new(device);
    private readonly Dictionary<Shader, ShaderEffect?> made = new(ReferenceEqualityComparer.Instance);
    private bool isPlainApplied;

    /// <summary>Each target has its own size, so everything is set anew.</summary>
    public void Begin(Matrix toTarget)
    {
        plain.TransformMatrix = toTarget;
        ApplyPlain();
    }

    public void Apply(Material? material, DeviceTextures textures)
    {
        if (material is not null && Find(material.Shader) is { } effect)
        {
            // The corners are placed by the plain effect; the shader only replaces what happens to the pixels.
            effect.Apply(material, textures);
            isPlainApplied = false;
        }
        else if (!isPlainApplied)
        {
            ApplyPlain();
        }
    }

    /// <summary>The graphics card refused a shader: from now on its graphics are drawn plainly.</summary>
    public void GiveUp(Shader shader, Exception reason)
    {
        made[shader]?.Dispose();
        made[shader] = null;
        Application.Log.Error($"The shader {shader.Name} does not work here: {reason}");
    }

    public void Dispose()
    {
        plain.Dispose();
        foreach (var effect in made.Values)
        {
            effect?.Dispose();
        }
    }

    private ShaderEffect? Find(Shader shader)
    {
        if (!made.TryGetValue(shader, out var effect))
        {
            effect = made[shader] = new(device, shader);
        }

        return effect;
    }

    private void ApplyPlain()
    {
        plain.CurrentTechnique.Passes[0].Apply();
        isPlainApplied = true;
    }
}
