using Runa.Desktop;

namespace Rackmoor.Start;

internal static class GameIdentity
{
    public static readonly WindowOptions Window = new()
    {
        Title = "Rackmoor",
        FolderName = "rackmoor",
#if !PUBLISHED
        IsDevelopmentBuild = true,
#endif
    };
}
