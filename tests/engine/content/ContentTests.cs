namespace Tests.Engine;

public sealed class ContentTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("tables/none.json", "it is not in")]
    [InlineData("../secrets", "points out of the content folder")]
    public void AFileThatCannotBeReadIsNamedWithTheReason(string address, string reason)
    {
        var error = Assert.Throws<ContentException>(() => Application.Content.ReadText(address));
        Assert.Contains(address, error.Message);
        Assert.Contains(reason, error.Message);
    }

    [Fact]
    public void ASoundPassesItsTimeWithoutALoudspeaker()
    {
        var source = new AudioSource { Clip = Application.Content.LoadClip("sounds/cue.ogg") };
        game.Show(new SceneNode("sound") { source });
        source.Play();
        Assert.True(source.IsPlaying);

        game.Pass(source.Clip.Length + 0.1);
        Assert.False(source.IsPlaying);

        source.Loop = true;
        source.Play();
        game.Pass(source.Clip.Length * 2.5);
        Assert.InRange(source.Position, 0, source.Clip.Length);
        Assert.True(source.IsPlaying);
    }
}
