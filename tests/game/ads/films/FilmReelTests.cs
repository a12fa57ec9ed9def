/*
 * Checks the order of the films, how the reel copes with damaged film data, and the timing of a
 * film. The reel tests open a game with only the world layout service and take films from
 * FilmReel.Instance; the timing test needs no game and works out FilmCourse by itself.
 */
using Rackmoor;

namespace Tests.Game.Ads;

public sealed class FilmReelTests
{
    [Fact]
    public void FilmsComeInTurnAlsoAfterARestart()
    {
        using var game = new HeadlessGame();
        game.Open(new WorldLayoutService());
        var count = FilmReel.Films.Count;
        // One round and one more: at i = count the index is 0 again, so the reel must begin anew.
        // CountShown marks the film as shown, and the next Take moves on.
        for (var i = 0; i < count + 1; i++)
        {
            Assert.Equal(FilmReel.Films[i % count], FilmReel.Instance.Take()!.Film);
            FilmReel.CountShown();
        }

        // One that was made ready but never shown is not lost.
        FilmReel.Instance.Take();
        // The first film was the last one counted, so the second is due. It was taken before the
        // restart but not counted, and must come again.
        game.Restart(new WorldLayoutService());
        Assert.Equal(FilmReel.Films[1], FilmReel.Instance.Take()!.Film);
    }

    [Theory]
    [InlineData("[-20, -5]", "[0, 40]", "a ball stays on the cloth")]
    [InlineData("[-20, -5]", "\"here\"", "cross")]
    [InlineData("cross", "none", "tables/none.json")]
    public void ABrokenFilmIsLeftOut(string text, string with, string error)
    {
        using var content = new DamagedContent();
        content.Replace(Film.File, text, with);
        using var game = new HeadlessGame(content: content.Folder);
        game.Open(new WorldLayoutService());
        // The damaged film is passed over with an error, and the reel still hands out one that can
        // be played.
        Assert.Equal("standard", FilmReel.Instance.Take()!.Film.Table);
        game.ExpectError(error);
    }

    [Fact]
    public void TheLastBallDropsInSlowMotion()
    {
        // The last ball drops at 4. From 0.6 before it, at 3.4, the shot runs at half speed: 4
        // after the stroke it has reached 3.4 + 0.6 / 2 = 3.7, and the drop itself is seen at 4.6.
        var course = new FilmCourse(LastDrop: 4);
        Assert.Equal(7.8f, course.Length, 0.001f);
        Assert.Equal(0, course.GetShotTime(FilmCourse.Stroke));
        Assert.Equal(3.4f, course.GetShotTime(FilmCourse.Stroke + 3.4f), 0.001f);
        Assert.Equal(3.7f, course.GetShotTime(FilmCourse.Stroke + 4), 0.001f);
        Assert.Equal(4, course.GetShotTime(FilmCourse.Stroke + 4.6f), 0.001f);
        Assert.Equal(5, course.GetShotTime(course.Length), 0.001f);
    }
}
