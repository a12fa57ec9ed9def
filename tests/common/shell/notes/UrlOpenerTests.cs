/*
 * Checks which addresses UrlOpener passes on, and what it does when nothing opens them. The first
 * test hands the game an opener that records each Uri, the second leaves it out and looks at the
 * clipboard and the note.
 */
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class UrlOpenerTests
{
    [Theory]
    [InlineData("https://rackmoor.example/download", true)]
    [InlineData("http://rackmoor.example", true)]
    [InlineData("mailto:?subject=Hello%20you", true)]
    [InlineData("/usr/bin/xterm", false)]
    [InlineData("file:///usr/bin/xterm", false)]
    [InlineData("ssh://rackmoor.example", false)]
    [InlineData("javascript:alert(1)", false)]
    [InlineData("rackmoor.example", false)]
    [InlineData("", false)]
    public async Task OnlyWebPagesAndMailsAreOpened(string address, bool isOpened)
    {
        var opened = new List<Uri>();
        using var game = new HeadlessGame(openAddress: uri =>
        {
            opened.Add(uri);
            return Task.FromResult(true);
        });

        Assert.Equal(isOpened, await UrlOpener.Open(address));
        // The count shows that a refused address is turned away before it reaches the opener, not
        // merely reported as false.
        Assert.Equal(isOpened ? 1 : 0, opened.Count);
    }

    [Fact]
    public async Task WhatNoProgramOpensIsInTheClipboard()
    {
        using var game = new HeadlessGame();
        game.Show(new("Scene"));
        // Without a text the address itself is copied, otherwise the text takes its place.
        foreach (var (text, copied) in new[] { (null, "https://rackmoor.example/"), ("Come along!", "Come along!") })
        {
            Assert.False(await game.Call(() => UrlOpener.Open("https://rackmoor.example/", text)));
            Assert.Equal(copied, Application.Host.Clipboard.Text);
            Assert.True(ShortNote.IsShown);
        }

        // The second took the place of the first, and leaves on its own.
        game.Pass(6);
        Assert.False(ShortNote.IsShown);
    }
}
