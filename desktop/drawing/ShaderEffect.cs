/*
 * Makes a MonoGame effect from the bytes of ShaderFile.Write, then fills in a material's values
 * and textures at each use.
 */
using Microsoft.Xna.Framework.Graphics;

namespace Runa.Desktop;

/// <summary>One shader on the graphics card, and the places where a material's values go.</summary>
internal sealed class ShaderEffect : IDisposable
{
    private readonly Effect effect;
    private readonly EffectParameter[] parameters;

    public ShaderEffect(GraphicsDevice device, Shader shader)
    {
        effect = new(device, ShaderFile.Write(shader));
        // Keeps the shader's order, so parameter i takes the material's value i.
        parameters = [.. shader.Parameters.Select(name => effect.Parameters[name])];
    }

    public void Apply(Material material, DeviceTextures textures)
    {
        for (var i = 0; i < parameters.Length; i++)
        {
            var value = material.Values[i];
            parameters[i].SetValue(new Microsoft.Xna.Framework.Vector4(value.X, value.Y, value.Z, value.W));
        }

        // Sends the values to the card, so it must follow the loop that sets them.
        effect.CurrentTechnique.Passes[0].Apply();
        for (var i = 0; i < material.Textures.Length; i++)
        {
            textures.Bind(i + 1, material.Textures[i]);
        }
    }

    public void Dispose() => effect.Dispose();
}
