using Korvelin.FetchableAssets;

namespace Tests.Common.Config;

[Trait("Checks", "Content")]
public sealed class FileContentTests
{
    /// <summary>The game itself goes on without them, and says so in its log alone.</summary>
    [Fact]
    public void EveryPictureAndSoundCanBeRead()
    {
        using var game = new HeadlessGame();
        Assert.All(Application.Content.List("").Select(address => new ContentLocation(address)), location =>
        {
            if (location.Holds(typeof(Sprite)))
            {
                location.Read<Sprite>();
            }
            else if (location.Holds(typeof(AudioClip)))
            {
                location.Read<AudioClip>();
            }
        });
    }

    /// <summary>Those of the tables themselves are found with their other faults.</summary>
    [Fact]
    public void EveryTextAndOverrideIsWrittenAsItShouldBe()
    {
        using var game = new HeadlessGame();
        Faults.ExpectNone(Application.Content.List("texts").Concat(Application.Content.List("configurations").Where(address => address.Contains("+abtest+", StringComparison.Ordinal)))
            .Select(address => ConfigurationCheck.FindSlip(address, Application.Content.ReadText(address))).OfType<string>());
    }
}
