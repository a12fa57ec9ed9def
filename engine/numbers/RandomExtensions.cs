namespace Runa;

public static class RandomExtensions
{
    private const int Steps = 1 << 24;

    /// <summary>A number from 0 to 1, both ends included.</summary>
    public static float Unit(this Random random) => random.Next(Steps + 1) / (float)Steps;

    /// <summary>A number between the two, both ends included.</summary>
    public static float Range(this Random random, float min, float max) => min + (max - min) * random.Unit();
}
