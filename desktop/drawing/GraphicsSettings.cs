using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Runa.Desktop;

/// <summary>
/// What we ask of the graphics card, with and without a window. Not for smoothed edges: they take three times as long
/// without a card. Pictures are painted with smooth edges instead.
/// </summary>
internal static class GraphicsSettings
{
    public static void Apply(Game game, int width, int height)
    {
        var manager = new GraphicsDeviceManager(game)
        {
            PreferredBackBufferWidth = width,
            PreferredBackBufferHeight = height,
            PreferredDepthStencilFormat = DepthFormat.None,
            GraphicsProfile = GraphicsProfile.HiDef,
        };
        // A camera may draw into a texture between two that draw into the window.
        manager.PreparingDeviceSettings += static (_, e) =>
            e.GraphicsDeviceInformation.PresentationParameters.RenderTargetUsage = RenderTargetUsage.PreserveContents;
    }
}
