using System.Globalization;
using System.Numerics;

namespace Runa;

/// <summary>Red, green, blue and alpha from 0 to 1; alpha is not multiplied in.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);

    public static readonly Color Black = new(0, 0, 0);

    public static readonly Color Clear = new(0, 0, 0, 0);

    /// <summary>Reads "#RRGGBB" or "#RRGGBBAA".</summary>
    public static Color Hex(string text)
    {
        var digits = text.AsSpan().TrimStart('#');
        var value = uint.Parse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);
        value = digits.Length switch
        {
            6 => (value << 8) | 0xFF,
            8 => value,
            _ => throw new FormatException($"'{text}' is no colour: write #RRGGBB or #RRGGBBAA."),
        };
        return new((value >> 24) / 255f, ((value >> 16) & 255) / 255f, ((value >> 8) & 255) / 255f, (value & 255) / 255f);
    }

    public static Color Lerp(Color from, Color to, float share)
    {
        var mixed = Vector4.Lerp(from.ToVector(), to.ToVector(), Math.Clamp(share, 0, 1));
        return new(mixed.X, mixed.Y, mixed.Z, mixed.W);
    }

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public Vector4 ToVector() => new(R, G, B, A);

    /// <summary>Four bytes with alpha multiplied in, red lowest: what pictures and vertices hold.</summary>
    public uint ToPremultiplied()
    {
        var alpha = Math.Clamp(A, 0, 1);
        return Byte(R * alpha) | (Byte(G * alpha) << 8) | (Byte(B * alpha) << 16) | (Byte(alpha) << 24);

        static uint Byte(float value) => (uint)MathF.Round(Math.Clamp(value, 0, 1) * 255, MidpointRounding.ToEven);
    }
}
