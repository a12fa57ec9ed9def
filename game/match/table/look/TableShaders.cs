/*
 * Makes Skia shaders that reckon wood and cloth from SkSL source. Noise is put in front of both
 * sources, and each is compiled once into an effect that all its shaders share; Wood and Cloth
 * then only fill in the uniforms. The names given there must match the uniforms declared in the
 * source, and so must their sizes, which Pair and Triple see to. Points are in the local
 * coordinates that Skia passes to main, so the pattern scales with the canvas.
 */
using System.Numerics;
using SkiaSharp;

namespace Rackmoor;

/// <summary>Wood and cloth, reckoned for each pixel.</summary>
internal static class TableShaders
{
    /// <summary>Even, and drifting like clouds. The floor is made with it, too.</summary>
    public const string Noise = """
        float hash(float2 p) {
            float3 q = fract(float3(p.xyx) * 0.1031);
            q += dot(q, q.yzx + 33.33);
            return fract((q.x + q.y) * q.z);
        }
        float noise(float2 p) {
            float2 i = floor(p), f = fract(p);
            f = f * f * (3.0 - 2.0 * f);
            return mix(mix(hash(i), hash(i + float2(1, 0)), f.x), mix(hash(i + float2(0, 1)), hash(i + float2(1, 1)), f.x), f.y);
        }
        float clouds(float2 p) {
            return 0.5 * noise(p) + 0.25 * noise(p * 2.03 + 7.1) + 0.125 * noise(p * 4.07 + 3.7) + 0.0625 * noise(p * 8.1 + 1.3);
        }
        """;

    // The grain runs along the rail; across it the rail is a plank with rounded edges.
    private const string WoodSource = Noise + """
        uniform float2 start; uniform float2 along; uniform float2 across; uniform float width; uniform float seed;
        uniform float3 dark; uniform float3 plain; uniform float3 light;
        half4 main(float2 p) {
            float2 d = p - start;
            float u = dot(d, along), v = dot(d, across), t = clamp(v / width, 0.0, 1.0);

            float warp = clouds(float2(u * 0.0032 + seed * 9.0, v * 0.020 + seed * 3.0));
            float rings = 0.5 + 0.5 * sin(v * 0.30 + warp * 24.0 + seed * 5.0);
            float fibres = noise(float2(u * 0.022 + seed, v * 1.5 + seed * 17.0));
            float pores = smoothstep(0.82, 0.99, noise(float2(u * 0.07 + seed * 31.0, v * 2.2)));
            float grain = clamp(0.36 + 0.34 * rings + 0.18 * (fibres - 0.5) + 0.30 * (warp - 0.45), 0.0, 1.0);
            float3 color = mix(mix(dark, plain, smoothstep(0.0, 0.5, grain)), light, smoothstep(0.45, 1.0, grain));
            color *= 1.0 - 0.10 * pores;

            float x = t * 2.0 - 1.0, edge = smoothstep(0.50, 1.0, abs(x));
            float3 normal = normalize(float3(across * (sign(x) * edge * 1.25 + x * 0.16), 1.0));
            float3 lamp = normalize(float3(-0.35, -0.75, 0.85));
            float diffuse = max(dot(normal, lamp), 0.0);
            float glint = pow(max(dot(normal, normalize(lamp + float3(0, 0, 1))), 0.0), 26.0);
            float sheen = 0.75 + 0.25 * noise(float2(u * 0.012 + seed * 4.0, 1.0));
            color = color * (0.36 + 0.86 * diffuse) + float3(1.0, 0.93, 0.80) * glint * 0.42 * sheen;
            color *= mix(0.72, 1.0, smoothstep(0.0, 0.10, t)) * mix(0.62, 1.0, smoothstep(0.0, 0.07, 1.0 - t));
            return half4(half3(color), 1);
        }
        """;

    // A pool of lamplight; the fine nap also keeps the long gradient free of bands.
    private const string ClothSource = Noise + """
        uniform float2 centre; uniform float2 reach; uniform float3 lit; uniform float3 plain; uniform float3 dark;
        half4 main(float2 p) {
            float2 q = (p - centre) / reach;
            float light = exp(-dot(q, q) * 1.05);
            float3 color = mix(mix(dark, plain, smoothstep(0.0, 0.62, light)), lit, smoothstep(0.45, 1.0, light));
            float nap = noise(p * float2(0.9, 1.3)) * 0.5 + noise(p * float2(0.33, 0.42) + 9.0) * 0.3 + hash(p) * 0.35;
            color *= 1.0 + (nap - 0.57) * 0.085 + (clouds(p * 0.011 + 4.0) - 0.47) * 0.05;
            return half4(half3(color), 1);
        }
        """;

    /// <summary>
    /// The source measures a pixel by dot products, so along and across must have length 1, and it
    /// divides by width, which must not be 0. With a width of 46, a pixel 23 from the inner edge
    /// gets t = 0.5 and x = 0: the plank is flat there. At either edge x is -1 or 1, and the normal
    /// tilts by 1.41 outwards from the middle, which makes the edges look round.
    /// </summary>
    private static readonly SKRuntimeEffect WoodEffect = Compile(WoodSource);

    /// <summary>
    /// A source that doesn't compile throws while the type is initialised, so it shows at the first
    /// use of a shader and not as a wrong picture.
    /// </summary>
    private static readonly SKRuntimeEffect ClothEffect = Compile(ClothSource);

    /// <param name="start">Where the rail's inner edge begins.</param>
    /// <param name="along">Its direction.</param>
    /// <param name="across">From the inner to the outer edge.</param>
    /// <param name="width">Between the two.</param>
    /// <param name="seed">Each plank has a grain of its own.</param>
    /// <param name="colors">The wood's.</param>
    public static SKShader Wood(Vector2 start, Vector2 along, Vector2 across, float width, float seed, WoodColors colors) =>
        WoodEffect.ToShader(new SKRuntimeEffectUniforms(WoodEffect)
        {
            ["start"] = Pair(start),
            ["along"] = Pair(along),
            ["across"] = Pair(across),
            ["width"] = width,
            ["seed"] = seed,
            ["dark"] = Triple(colors.Dark),
            ["plain"] = Triple(colors.Plain),
            ["light"] = Triple(colors.Light),
        });

    /// <summary>
    /// Light falls off with the distance from the centre, measured in reaches, so neither part of
    /// reach may be 0. At the centre light is 1 and the pixel is Lit. One reach away along an axis
    /// it is exp(-1.05), about 0.35: that is below 0.45, so nothing of Lit is left, and the colour
    /// lies about 60% of the way from Dark to Plain, before the nap is added.
    /// </summary>
    public static SKShader Cloth(Vector2 centre, Vector2 reach, ClothColors colors) =>
        ClothEffect.ToShader(new SKRuntimeEffectUniforms(ClothEffect)
        {
            ["centre"] = Pair(centre),
            ["reach"] = Pair(reach),
            ["lit"] = Triple(colors.Lit),
            ["plain"] = Triple(colors.Plain),
            ["dark"] = Triple(colors.Dark),
        });

    /// <summary>
    /// Skia returns null for a bad source and puts the reason in errors; throwing here keeps that
    /// text, where a null effect would fail later without it.
    /// </summary>
    internal static SKRuntimeEffect Compile(string source) =>
        SKRuntimeEffect.CreateShader(source, out var errors) ?? throw new InvalidOperationException(errors);

    /// <summary>
    /// For a float3 uniform. Alpha is dropped, as both shaders return opaque pixels.
    /// </summary>
    internal static float[] Triple(Color color) => [color.R, color.G, color.B];

    /// <summary>
    /// For a float2 uniform, X first.
    /// </summary>
    private static float[] Pair(Vector2 value) => [value.X, value.Y];
}
