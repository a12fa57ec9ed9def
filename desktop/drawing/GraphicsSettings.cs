using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Runa.Desktop;

/// <summary>What we ask of the graphics card, with and without a window.</summary>
internal static class GraphicsSettings
{
    private const int EdgeSamples = 4;

    public static GraphicsDeviceManager Apply(Game game, int width, int height)
    {
        var manager = new GraphicsDeviceManager(game)
        {
            PreferredBackBufferWidth = width,
            PreferredBackBufferHeight = height,
            PreferredDepthStencilFormat = DepthFormat.None,
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferMultiSampling = true,
        };
        manager.PreparingDeviceSettings += (_, e) =>
        {
            // MonoGame asks for 32 samples, which no window may offer, and then has no device at all.
            var wanted = e.GraphicsDeviceInformation.PresentationParameters;
            wanted.MultiSampleCount = Math.Min(wanted.MultiSampleCount, EdgeSamples);

            // A camera may draw into a texture between two that draw into the window.
            wanted.RenderTargetUsage = RenderTargetUsage.PreserveContents;
        };
        return manager;
    }
}
