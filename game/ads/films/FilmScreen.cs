using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How a film goes on, for whoever has asked for it.</summary>
public enum FilmNews
{
    Shown,

    /// <summary>To its end.</summary>
    Watched,

    /// <summary>The player sees the game again. This or the next one is always the last to be told.</summary>
    Gone,

    /// <summary>The same, since it could not go on.</summary>
    Failed,
}

/// <summary>
/// Shows a film over all screens of the game, which stay as they are and go on behind it. The player may leave it at any moment.
/// </summary>
public sealed class FilmScreen : SceneComponent
{
    /// <summary>Below the store's dialog, and above everything else.</summary>
    private const int SortingOrder = 940;
    private const float FadeDuration = 0.3f;
    private const float QuietMusic = 1 / 3f;

    /// <summary>A large window has no memory for pictures of which nobody reminds.</summary>
    private const double ReminderPeriod = 0.5;

    private readonly CanvasGroup group = new() { Alpha = 0 };
    private readonly SceneNode content;
    private readonly Label title = new() { Style = TextStyles.Heading(50, Color.Hex("#FFF6DC"), Color.Hex("#17134F")) with { OutlineWidth = 0.16f }, MinSize = 30 };
    private readonly int balls;
    private readonly FilmCourse course;
    private readonly FilmTable table;
    private readonly FilmBar bar;
    private Action<FilmNews>? tell;
    private FilmNews end = FilmNews.Gone;
    private double nextReminder;
    private float paintedFor;
    private float time;
    private float fadeOut;
    private bool isLeaving;

    private FilmScreen(LoadedFilm film)
    {
        (course, balls) = (film.Course, film.Film.Balls.Length);
        var (tableNode, barNode) = (FilmTable.Create(film), FilmBar.Create(Place.Centre(0, 0, 0, -372)));
        (table, bar) = (tableNode.GetComponent<FilmTable>()!, barNode.GetComponent<FilmBar>()!);
        var layer = new ToolLayer();
        layer.WentBack += () => Leave();
        content = new("Content", Place.Fill())
        {
            group,
            layer,
            new Image { Picture = new FilmHall() },
            new SceneNode("Upper strip", Place.Top(FilmStrip.Height)) { new Image { Picture = new FilmStrip(IsUpper: true) } },
            new SceneNode("Lower strip", Place.Bottom(FilmStrip.Height)) { new Image { Picture = new FilmStrip(IsUpper: false) } },
            tableNode,
            new SceneNode("Title", Place.Centre(1100, 70, 0, 370)) { title },
            barNode,
            IconButton.Create(Glyphs.Close, ButtonColor.Red, () => Leave(), Place.At(1, 1, 78, 78, -34, -70)),
            AdsTestPopup.Create(this),
        };
        content.IsActive = false;
    }

    /// <summary>How much of it has passed, from 0 to 1.</summary>
    public float Elapsed => time / course.Length;

    private float PixelsPerUnit => GetComponent<Canvas>()!.PixelsPerUnit;

    /// <summary>It waits behind the game, to begin without a halt.</summary>
    public static FilmScreen Create(LoadedFilm film)
    {
        var screen = new FilmScreen(film);
        var node = new SceneNode("Film", Place.Fill()) { new Canvas { SortingOrder = SortingOrder }, new KVCanvasScaler(), screen, screen.content };
        node.KeepAcrossLoads();
        return screen;
    }

    /// <summary>Ends when it can begin.</summary>
    public Task Paint()
    {
        FollowPlayer();
        paintedFor = PixelsPerUnit;
        nextReminder = Application.Time.RealNow + ReminderPeriod;
        return Task.WhenAll(content.GetComponentsInChildren<Image>(includeInactive: true).Select(image => image.Prepare()));
    }

    /// <param name="listener">Hears how it goes on.</param>
    public void Begin(Action<FilmNews> listener)
    {
        EventSystem.Current?.CancelPresses();
        FollowPlayer();
        tell = listener;
        content.IsActive = true;
        tell(FilmNews.Shown);
    }

    /// <summary>As if the player had watched it.</summary>
    public void Skip() => time = Math.Max(time, course.Length);

    /// <summary>Ends it, as the cross does.</summary>
    /// <param name="hasFailed">It can't go on.</param>
    public void Leave(bool hasFailed = false)
    {
        if (!isLeaving)
        {
            isLeaving = true;
            end = hasFailed ? FilmNews.Failed : FilmNews.Gone;
            group.Interactable = false;
        }
    }

    protected override void OnUpdate()
    {
        if (tell is null)
        {
            Remind();
            return;
        }

        var seconds = Application.Time.UnscaledDeltaTime;
        time += seconds;
        table.Play(time, course.GetShotTime(time));
        bar.Show(time, course.Length);
        if (time >= course.Length && !isLeaving)
        {
            tell(FilmNews.Watched);
            Leave();
        }

        fadeOut += isLeaving ? seconds : 0;
        Show(Math.Clamp(Math.Min(time, FadeDuration - fadeOut) / FadeDuration, 0, 1));
        if (fadeOut >= FadeDuration)
        {
            Node.Destroy();
        }
    }

    /// <summary>However it ends, somebody waits to be told.</summary>
    protected override void OnDestroy()
    {
        SetMusic(1);
        tell?.Invoke(end);
    }

    /// <param name="share">0: only the game is seen and heard.</param>
    private void Show(float share)
    {
        if (group.Alpha != share)
        {
            group.Alpha = share;
            SetMusic(float.Lerp(1, QuietMusic, share));
        }
    }

    private void SetMusic(float volume) => AudioManager.Instance?.SetVolume(AudioSourcePoolType.Music, this, volume);

    /// <summary>He may have chosen another language or cue since the film was loaded.</summary>
    private void FollowPlayer()
    {
        title.Text = LocalizationKeys.VIDEO_TITLE.FormatLocalized(balls);
        table.TakePlayersCue();
    }

    /// <summary>A window that is being resized comes to rest first.</summary>
    private void Remind()
    {
        if (Application.Time.RealNow < nextReminder)
        {
            return;
        }

        if (paintedFor == PixelsPerUnit)
        {
            Paint().ReportErrors(this);
        }

        paintedFor = PixelsPerUnit;
        nextReminder = Application.Time.RealNow + ReminderPeriod;
    }
}
