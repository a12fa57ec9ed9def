/*
 * Builds in memory an effect with a single pixel shader, for ShaderEffect to load. Write completes
 * the GLSL with declarations, then writes header, value buffer, source, parameters and technique
 * in the order in which they are read back. The sections carry no names, so a field added, dropped
 * or written in another width shifts all that follows. Parameters are numbered with the shader's
 * values first and the samplers after them, and other sections refer to these numbers.
 */
using System.Text;
using Microsoft.Xna.Framework.Graphics;

namespace Runa.Desktop;

/// <summary>
/// Wraps GLSL text as the compiled effect that MonoGame reads. Its own compiler needs Windows, but what that writes for
/// OpenGL is plain GLSL with a description around it.
/// </summary>
internal static class ShaderFile
{
    private const byte FormatVersion = 11;
    private const string ValueArray = "ps_uniforms_vec4";

    public static byte[] Write(Shader shader)
    {
        // The drawn texture comes first and so gets slot 0; the shader's own samplers follow from
        // 1, just as ShaderEffect.Apply binds them.
        string[] samplers = ["sprite", .. shader.Samplers];
        // ASCII turns any other character into a question mark, even in the shader's source.
        var glsl = Encoding.ASCII.GetBytes(Complete(shader, samplers));
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream);
        writer.Write("MGFX"u8);
        writer.Write(FormatVersion);
        writer.Write((byte)0); // OpenGL
        writer.Write(Key(glsl));
        WriteValues(writer, shader.Parameters);
        WriteSource(writer, shader, glsl, samplers);
        WriteParameters(writer, shader.Parameters, samplers);
        WriteTechnique(writer);
        writer.Write("MGFX"u8);
        writer.Flush();
        return stream.ToArray();
    }

    /// <summary>
    /// HashCode is seeded anew in each process: equal text gives an equal key within one run, but
    /// the key is not fit for storing.
    /// </summary>
    private static int Key(byte[] glsl)
    {
        var hash = new HashCode();
        hash.AddBytes(glsl);
        return hash.ToHashCode();
    }

    private static string Complete(Shader shader, string[] samplers)
    {
        var text = new StringBuilder("""
            #ifdef GL_ES
            precision highp float;
            #endif
            varying vec4 vFrontColor;
            varying vec4 vTexCoord0;
            #define tint vFrontColor
            #define texCoord vTexCoord0.xy

            """);
        foreach (var sampler in samplers)
        {
            text.Append($"uniform sampler2D {sampler};\n");
        }

        // GLSL allows no array of length zero, so without parameters it is left out.
        if (shader.Parameters.Length > 0)
        {
            text.Append($"uniform vec4 {ValueArray}[{shader.Parameters.Length}];\n");
        }

        // Lets the source use plain names: if the second parameter is called glow, the word glow
        // becomes ps_uniforms_vec4[1] wherever it stands alone in the source.
        for (var i = 0; i < shader.Parameters.Length; i++)
        {
            text.Append($"#define {shader.Parameters[i]} {ValueArray}[{i}]\n");
        }

        return text.Append(shader.Source).ToString();
    }

    /// <summary>
    /// Describes one buffer, or none without parameters. Each value is a vec4 of 16 bytes: three
    /// make 48 bytes, at offsets 0, 16 and 32.
    /// </summary>
    private static void WriteValues(BinaryWriter writer, string[] parameters)
    {
        writer.Write(parameters.Length > 0 ? 1 : 0);
        if (parameters.Length == 0)
        {
            return;
        }

        writer.Write(ValueArray);
        writer.Write((short)(parameters.Length * 16));
        writer.Write(parameters.Length);
        for (var i = 0; i < parameters.Length; i++)
        {
            writer.Write(i);
            writer.Write((ushort)(i * 16));
        }
    }

    private static void WriteSource(BinaryWriter writer, Shader shader, byte[] glsl, string[] samplers)
    {
        writer.Write(1); // one shader
        writer.Write(false); // for pixels
        writer.Write(shader.Name);
        writer.Write("main");
        writer.Write(glsl.Length);
        writer.Write(glsl);
        writer.Write((byte)samplers.Length);
        for (var i = 0; i < samplers.Length; i++)
        {
            writer.Write((byte)0); // 2D
            writer.Write((byte)i); // texture slot
            writer.Write((byte)i); // sampler slot
            writer.Write(false); // no state of its own
            writer.Write(samplers[i]);
            // The sampler's number among all parameters: after two values, sprite is 2 and the
            // next sampler 3. WriteParameters must keep the same order.
            writer.Write((byte)(shader.Parameters.Length + i));
        }

        // How many value buffers the shader uses, followed by the index of the only one.
        writer.Write((byte)(shader.Parameters.Length > 0 ? 1 : 0));
        if (shader.Parameters.Length > 0)
        {
            writer.Write((byte)0);
        }

        writer.Write((byte)0); // no vertex attributes
    }

    private static void WriteParameters(BinaryWriter writer, string[] parameters, string[] samplers)
    {
        writer.Write(parameters.Length + samplers.Length);
        foreach (var name in parameters)
        {
            WriteParameter(writer, EffectParameterClass.Vector, EffectParameterType.Single, name, 1, 4);
            // The starting value, one row of four floats. Samplers have no rows or columns and so
            // no such bytes.
            writer.Write(new byte[16]);
        }

        foreach (var name in samplers)
        {
            WriteParameter(writer, EffectParameterClass.Object, EffectParameterType.Texture2D, name, 0, 0);
        }
    }

    /// <summary>
    /// The type of each argument sets its width: a bare 0 takes four bytes, a byte only one.
    /// </summary>
    private static void WriteParameter(BinaryWriter writer, EffectParameterClass kind, EffectParameterType type, string name, byte rows, byte columns)
    {
        writer.Write((byte)kind);
        writer.Write((byte)type);
        writer.Write(name);
        writer.Write(""); // semantic
        writer.Write(0); // annotations
        writer.Write(rows);
        writer.Write(columns);
        writer.Write(0); // elements
        writer.Write(0); // members
    }

    /// <summary>
    /// As the pass brings no vertex shader, the plain effect must have been applied before it;
    /// Effects.Begin sees to that for each pass drawn.
    /// </summary>
    private static void WriteTechnique(BinaryWriter writer)
    {
        writer.Write(1); // one technique
        writer.Write("Technique");
        writer.Write(0); // annotations
        writer.Write(1); // one pass
        writer.Write("Pass");
        writer.Write(0); // annotations
        writer.Write(-1); // the vertex shader in use stays
        writer.Write(0); // the pixel shader
        writer.Write(false); // blending, depth and rasterizer as they are
        writer.Write(false);
        writer.Write(false);
    }
}
