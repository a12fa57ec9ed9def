using Microsoft.Xna.Framework;

namespace Runa.Desktop;

/// <summary>Gets a graphics device where there is no display.</summary>
internal sealed class HiddenWindow : Game
{
    private HiddenWindow()
    {
        GraphicsSettings.Apply(this, 1600, 900);
        IsFixedTimeStep = false;
        RunOneFrame();
    }

    public static HiddenWindow Open()
    {
        // Before the libraries load: they read these once.
        NativeEnvironment.Set("SDL_VIDEODRIVER", "offscreen");
        NativeEnvironment.Set("ALSOFT_DRIVERS", "null");
        NativeEnvironment.Complete();
        return new();
    }
}
