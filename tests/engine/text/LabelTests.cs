namespace Tests.Engine;

public sealed class LabelTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void WrapsBetweenWordsAndBetweenLettersOfScriptsWithoutSpaces()
    {
        Assert.Equal(["one two ", "three four"], Lines("one two three four", 160));
        Assert.Equal(["first\n", "second"], Lines("first\nsecond", 400));
        Assert.Equal(["こんにちは。", "こんにちは"], Lines("こんにちは。こんにちは", 190));
        Assert.Equal(["incompreh", "ensible"], Lines("incomprehensible", 160));

        // The mark above stays on its letter.
        Assert.All(Lines("ที่ที่ที่ที่ที่ที่ที่ที่", 60), line => Assert.Equal(0, line.Length % 3));
    }

    private string[] Lines(string text, float width)
    {
        var label = Show(new() { Text = text, Wraps = true }, width, 500);
        var lines = new List<string>();
        var height = float.NaN;
        for (var i = 0; i < text.Length; i++)
        {
            var area = label.GetCharacterArea(i);
            if (area.Y != height)
            {
                lines.Add("");
            }

            lines[^1] += text[i];
            height = area.Y;
        }

        return [.. lines];
    }

    private Label Show(Label label, float width, float height)
    {
        game.Show(new SceneNode("Label", Place.Centre(width, height)) { label });
        return label;
    }
}
