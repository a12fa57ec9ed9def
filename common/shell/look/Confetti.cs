namespace Rackmoor;

/// <summary>Bits of coloured paper for great moments.</summary>
public static class Confetti
{
    private static readonly Gradient Colors = Gradient.Between(Color.Hex("#FFC21A"), Color.Hex("#F0384F"), Color.Hex("#9B4DF0"), Color.Hex("#2F8BF5"), Color.Hex("#3CC24A"));

    /// <summary>Shot up, and falling down again.</summary>
    public static readonly ParticleEffect Burst = new()
    {
        Burst = 130,
        Area = new(420, 10),
        Life = new(1.6f, 2.8f),
        Direction = new(25, 155),
        Speed = new(500, 1150),
        Size = new(9, 17),
        Angle = new(0, 360),
        Spin = new(-500, 500),
        Gravity = new(0, -650),
        Drag = 0.9f,
        BirthColors = Colors,
        Colors = new([new(Color.White, 0)], [new(1, 0.75f), new(0, 1)]),
    };

    /// <summary>It comes down slowly from above, as wide as this.</summary>
    public static ParticleEffect Rain(float width, float rate) => new()
    {
        Rate = rate,
        Loops = true,
        Area = new(width, 10),
        Life = new(4, 6),
        Direction = new(255, 285),
        Speed = new(110, 230),
        Size = new(10, 18),
        Angle = new(0, 360),
        Spin = new(-300, 300),
        BirthColors = Colors,
        Colors = new([new(Color.White, 0)], [new(1, 0.8f), new(0, 1)]),
    };
}
