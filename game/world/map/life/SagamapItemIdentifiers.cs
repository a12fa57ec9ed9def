/*
 * Defines the kinds of small life as items that pair a name with a pool size and a blueprint.
 * Particles wraps an effect with the controller that restarts it, and Moving wraps a node and its
 * clip with the controller that plays it. Both blueprints build their nodes inside a function, so
 * instances get nodes of their own but share the effect or clip.
 */
namespace Rackmoor;

/// <summary>All kinds of small life on the map.</summary>
public sealed class SagamapItemIdentifiers : AssetCollection<SagamapItemIdentifier>
{
    public const string Smoke = "smoke";
    public const string Gull = "gull";
    public const string Glint = "glint";
    public const string Fountain = "fountain";
    public const string Boat = "boat";

    /// <summary>
    /// Rate times life tells how many particles live at once: smoke has 1.5 × 2.6 to 3.6, about 4
    /// to 5, and the fountain 16 × 0.7 to 0.9, about 11 to 14. A glint's size follows half a sine
    /// wave, from nothing to full at mid-life and back.
    /// </summary>
    protected override IEnumerable<SagamapItemIdentifier> CreateItems() =>
    [
        Particles(Smoke, 8, new()
        {
            Picture = new PuffPicture(),
            Rate = 1.5f,
            Loops = true,
            Life = new(2.6f, 3.6f),
            Direction = new(55, 75),
            Speed = new(13, 19),
            Size = new(24, 32),
            SizeOverLife = age => 0.35f + 0.65f * age,
            Colors = new([new(Color.White, 0)], [new(0, 0), new(0.85f, 0.15f), new(0, 1)]),
        }),
        Particles(Glint, 8, new()
        {
            Picture = new GlintPicture(),
            Glows = true,
            Rate = 1.3f,
            Loops = true,
            Area = new(52, 40),
            Life = new(0.6f, 1),
            Size = new(14, 24),
            SizeOverLife = age => MathF.Sin(age * MathF.PI),
        }),
        Particles(Fountain, 2, new()
        {
            Picture = new PuffPicture(),
            Rate = 16,
            Loops = true,
            Life = new(0.7f, 0.9f),
            Direction = new(64, 116),
            Speed = new(46, 62),
            Size = new(5, 8),
            Gravity = new(0, -130),
            Colors = new([new(Color.White, 0)], [new(0.95f, 0), new(0.7f, 0.8f), new(0, 1)]),
        }),
        Moving(Gull, 4, GullFlight.Create, GullFlight.CreateClip()),
        Moving(Boat, 3, BoatCrossing.Create, BoatCrossing.CreateClip()),
    ];

    /// <summary>
    /// PlaysAtOnce is false because the controller starts the system in OnSpawn.
    /// </summary>
    private static SagamapItemIdentifier Particles(string name, int poolSize, ParticleEffect effect) => new()
    {
        name = name,
        InitialPoolSize = poolSize,
        ParticleBlueprint = new(name, () => new(name, Place.Centre(10, 10))
        {
            new ParticleSystem { Effect = effect, PlaysAtOnce = false },
            new ParticleGraphic(),
            new ParticleSagamapItemController(),
        }),
    };

    /// <summary>
    /// The created node becomes a child of the pooled one, and the clip's paths begin with that
    /// child's name, not with the item's lower-case name.
    /// </summary>
    private static SagamapItemIdentifier Moving(string name, int poolSize, Func<SceneNode> create, AnimationClip clip) => new()
    {
        name = name,
        InitialPoolSize = poolSize,
        ParticleBlueprint = new(name, () => new(name, Place.Centre(10, 10)) { create(), new AnimationSagamapItemController(clip) }),
    };
}
