namespace Rackmoor.Scenes;

/// <summary>All films in their turn, and the cross that ends them.</summary>
public sealed class FilmScene : TestScene
{
    private readonly List<FilmNews> news = [];
    private FilmScreen? screen;

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        Do("begin", Begin);
        Do("press Esc", () => Player.Tap(KeyCode.Escape));
        Until("it is gone, and was not watched", () => news is [FilmNews.Shown, FilmNews.Gone]);
        for (var i = 1; i < FilmReel.Films.Count; i++)
        {
            Do($"begin film {i + 1}", Begin);
            Until("the balls roll", () => screen!.Elapsed > 0.5f);
            Until("it was watched", () => news is [FilmNews.Shown, FilmNews.Watched, ..]);
            Until("it is gone", () => news is [.., FilmNews.Gone]);
        }

        Do("leave one running", Begin);
    }

    private void Begin()
    {
        news.Clear();
        screen = FilmScreen.Create(FilmReel.Instance.Take()!);
        screen.Begin(news.Add);
    }
}
