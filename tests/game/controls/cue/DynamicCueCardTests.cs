/*
 * Checks how a cue card reveals a new cue: the tip turns black when the cue is set, then ends up
 * white with that cue's sprite.
 */
using Rackmoor;

namespace Tests.Game.Controls;

public sealed class DynamicCueCardTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public DynamicCueCardTests() => game.Open();

    public void Dispose() => game.Dispose();

    [Fact]
    public void EachNewCueComesOutOfItsShadow()
    {
        var node = DynamicCueCard.Create(Place.Centre(200, 200)).Enter();
        var card = node.GetComponentInChildren<DynamicCueCard>()!;
        game.Step();
        Assert.Equal(Color.Black, card.cueTip.Color);

        card.SetCue(CueData.TwentySixRubyCue);
        game.Pass(1);
        var ruby = card.cueTip.Sprite;
        Assert.Equal((Color.White, ruby), (card.cueBottom.Color, card.cueBottom.Sprite));

        card.SetCue(CueData.TwentyOneJadeCue);
        Assert.Equal(Color.Black, card.cueTip.Color);
        game.Pass(0.1);
        // The ruby cue returns only 0.1 after the jade one, so the last change must win over one
        // just begun.
        card.SetCue(CueData.TwentySixRubyCue);
        game.Pass(1);
        Assert.Equal((Color.White, ruby), (card.cueTip.Color, card.cueTip.Sprite));
    }
}
