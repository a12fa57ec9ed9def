using System.Globalization;
using Microsoft.Xna.Framework;
using NativeWindow = Microsoft.Xna.Framework.GameWindow;

namespace Runa.Desktop;

/// <summary>Size and place of the window, kept from one run to the next.</summary>
internal sealed class WindowPlace
{
    private const int FirstWidth = 1600;
    private const int FirstHeight = 900;
    private const int LeastWidth = 320;
    private const int LeastHeight = 200;

    /// <summary>Its title bar and borders, about: they are known only when it is there.</summary>
    private const int Frame = 40;

    // Of a window that is maximised or covers the screen: where it goes back to.
    private Rectangle area = new(0, 0, FirstWidth, FirstHeight);
    private bool isKnown;
    private bool isMaximised;
    private bool isFullScreen;

    // Of one that starts maximised because it wouldn't fit: what it goes back to.
    private Point? smallerSize;
    private bool hasBeenMaximised;

    public int Width => area.Width;

    public int Height => area.Height;

    public bool IsMaximised => isMaximised;

    /// <summary>Where nobody maximises windows, it stays as large as the screen.</summary>
    private Point? SizeAfterMaximised => hasBeenMaximised ? smallerSize : null;

    public static WindowPlace Load(string file)
    {
        var place = new WindowPlace();
        var text = "";
        Unreliable.Try(() => text = File.Exists(file) ? File.ReadAllText(file) : "");
        if (text.Split(' ') is { Length: 6 } words
            && Array.TrueForAll(words, word => int.TryParse(word, CultureInfo.InvariantCulture, out _)))
        {
            var numbers = Array.ConvertAll(words, int.Parse);
            place.area = new(numbers[0], numbers[1], numbers[2], numbers[3]);
            place.isKnown = true;
            place.isMaximised = numbers[4] != 0;
            place.isFullScreen = numbers[5] != 0;
        }

        place.Fit(Sdl.Screens());
        return place;
    }

    public void Save(string file)
    {
        var size = SizeAfterMaximised ?? area.Size;
        Unreliable.Try(() => File.WriteAllText(file, $"{area.X} {area.Y} {size.X} {size.Y} {(isMaximised ? 1 : 0)} {(isFullScreen ? 1 : 0)}"));
    }

    /// <summary>
    /// The screens may have changed since: the window must lie on one of them, and be no larger. A first one that wouldn't fit
    /// starts maximised.
    /// </summary>
    public void Fit(List<Rectangle> screens)
    {
        // Some systems name screens of no size.
        var usable = screens.FindAll(screen => screen.Width >= LeastWidth && screen.Height >= LeastHeight);
        if (usable.Count == 0)
        {
            return;
        }

        var found = usable.FindIndex(screen => screen.Contains(area.Center));
        isKnown &= found >= 0;
        var room = usable[Math.Max(found, 0)];
        if (!isKnown && (area.Width > room.Width || area.Height + Frame > room.Height))
        {
            isMaximised = true;
            smallerSize = new(room.Width * 5 / 6, room.Height * 5 / 6);
        }

        area.Width = Math.Clamp(area.Width, LeastWidth, room.Width);
        area.Height = Math.Clamp(area.Height, LeastHeight, room.Height);
    }

    /// <summary>Before the window is shown.</summary>
    public void Restore(NativeWindow window)
    {
        if (isKnown)
        {
            window.Position = area.Location;
        }

        if (isMaximised)
        {
            Sdl.Maximise(window.Handle);
        }

        if (isFullScreen)
        {
            Sdl.SetFullScreen(window.Handle, true);
        }
    }

    public void Follow(NativeWindow window)
    {
        isMaximised = Sdl.IsMaximised(window.Handle);
        isFullScreen = Sdl.IsFullScreen(window.Handle);
        hasBeenMaximised |= isMaximised;
        if (!isMaximised && !isFullScreen && !Sdl.IsMinimised(window.Handle))
        {
            if (SizeAfterMaximised is { } size)
            {
                Sdl.Resize(window.Handle, size.X, size.Y);
                smallerSize = null;
            }

            area = window.ClientBounds;
            area.Location -= Sdl.FrameOffset(window.Handle);
            isKnown = true;
        }
    }
}
