/*
 * Checks which addresses UrlOpener.Open hands on to the application's OpenAddress callback. Web
 * and mail addresses pass, while file paths, other schemes and a bare host name are refused.
 */
using Korvelin.Core;

namespace Tests.Game.Core;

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
    public void OnlyWebPagesAndMailsAreOpened(string address, bool isOpened)
    {
        var opened = new List<Uri>();
        using var game = new Application(new()
        {
            ContentFolder = "",
            DataFolder = "",
            ConfigFolder = "",
            CacheFolder = "",
            OpenAddress = uri =>
            {
                opened.Add(uri);
                return true;
            },
        });

        Assert.Equal(isOpened, UrlOpener.Open(address));
        // The count shows that a refused address never reaches the callback, and that an accepted
        // one reaches it once.
        Assert.Equal(isOpened ? 1 : 0, opened.Count);
    }
}
