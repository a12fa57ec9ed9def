/*
 * Lays out buttons that end a film as watched, left or failed, or destroy its node at once without
 * the fade.
 */
namespace Rackmoor;

/// <summary>Lets testers choose how a film ends.</summary>
internal static class AdsTestPopup
{
    public static SceneNode Create(FilmScreen film) => TesterRow.Create(
        Place.At(0.5f, 0, 640, 44, 0, 0),
        ("Success", film.Skip, true),
        ("Cancel", () => film.Leave(), true),
        ("Offline", () => film.Leave(hasFailed: true), true),
        ("Close", () => film.Node.Destroy(), true));
}
