namespace Runa;

/// <summary>
/// A lit sphere from a flat square. The direction in which each pixel's surface looks is turned into the sphere's own
/// space, where the skin lies still; the light stays with the scene.
/// </summary>
internal static class SphereShader
{
    public const string XAxis = "xAxis", YAxis = "yAxis", ZAxis = "zAxis";
    public const string Band = "band", Cap = "cap", Spot = "spot", Ground = "ground", Opening = "opening";
    public const string Disc = "disc";

    // The fourth numbers: band height, disc radius, how near to an axis a spot begins.
    public static readonly Shader Shader = new("Sphere", """
        vec3 skin(vec2 at, float edge) {
            vec3 normal = vec3(at, sqrt(max(1.0 - dot(at, at), 0.0005)));
            vec3 p = vec3(dot(xAxis.xyz, normal), dot(yAxis.xyz, normal), dot(zAxis.xyz, normal));
            vec3 away = abs(p);
            vec3 colour = mix(band.rgb, cap.rgb, smoothstep(-edge, edge, away.y - band.w));
            vec2 onDisc = vec2(p.z > 0.0 ? p.x : -p.x, -p.y) / cap.w;
            vec4 painted = texture2D(disc, onDisc * 0.5 + 0.5) * step(dot(onDisc, onDisc), 1.1) * step(0.4, away.z);
            colour = colour * (1.0 - painted.a) + painted.rgb;
            float nearest = max(away.x, max(away.y, away.z));
            return mix(colour, spot.rgb, smoothstep(-edge * 0.3, edge * 0.3, nearest - spot.w));
        }

        void main() {
            vec2 at = texCoord;
            float pixel = fwidth(at.x);
            float distance = length(at);
            float cover = clamp((1.0 - distance) / pixel + 0.5, 0.0, 1.0);
            cover *= clamp((opening.z - length(at - opening.xy)) / pixel + 0.5, 0.0, 1.0);
            at *= min(1.0, 0.999 / max(distance, 0.001));
            vec2 a = vec2(0.125, 0.375) * pixel;
            vec2 b = vec2(0.375, -0.125) * pixel;
            vec3 paint = 0.25 * (skin(at + a, pixel) + skin(at - a, pixel) + skin(at + b, pixel) + skin(at - b, pixel));

            float height = sqrt(max(1.0 - dot(at, at), 0.0));
            float rim = 1.0 - height;
            float lamp = clamp(dot(vec3(at, height), vec3(-0.339, 0.565, 0.753)) * 0.6 + 0.4, 0.0, 1.0);
            // The side in shadow keeps its hue: the colour times itself, not black.
            vec3 colour = mix(paint * paint * 0.48 + paint * 0.14, paint * 1.02, smoothstep(0.05, 0.86, lamp));
            colour += ground.rgb * smoothstep(0.0, 1.0, dot(at, vec2(0.51, -0.86))) * rim * rim * 1.25;
            colour *= 1.0 - 0.42 * pow(rim, 2.4);

            vec2 shine = at - vec2(-0.36, 0.46);
            shine = vec2(shine.x * 0.79 + shine.y * 0.61, shine.x * 0.61 - shine.y * 0.79);
            colour = mix(colour, vec3(1.0), 0.94 * (1.0 - smoothstep(0.55, 1.08, length(shine / vec2(0.27, 0.155)))));
            colour += 0.13 * exp(-5.5 * dot(shine, shine));
            vec2 second = at - vec2(0.42, -0.56);
            colour += (ground.rgb * 0.22 + 0.14) * exp(-16.0 * dot(second, second));

            float alpha = cover * tint.a;
            gl_FragColor = vec4(clamp(colour, 0.0, 1.0) * tint.rgb * cover, alpha);
        }
        """,
        [XAxis, YAxis, ZAxis, Band, Cap, Spot, Ground, Opening], [Disc]);
}
