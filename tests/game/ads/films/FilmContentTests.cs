using Rackmoor;

namespace Tests.Game.Ads;

public sealed class FilmContentTests
{
    /// <summary>A change of the physics or of a table can spoil them: then others have to be found.</summary>
    [Fact]
    [Trait("Checks", "Content")]
    public void InEachFilmAllBallsDropButTheWhiteOne()
    {
        using var game = new HeadlessGame();
        game.Open();
        Assert.NotEmpty(FilmReel.Films);
        foreach (var film in FilmReel.Films)
        {
            FilmShot.Rehearse(film, TableTemplate.Get(film.Table).Model);
        }
    }
}
