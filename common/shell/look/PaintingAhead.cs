namespace Rackmoor;

/// <summary>Has the pictures of something painted in the background before the player comes to it.</summary>
public static class PaintingAhead
{
    /// <param name="thing">Was made for this alone: it never wakes.</param>
    /// <param name="screen">Shows the interface at the scale at which the thing will be shown.</param>
    public static void Begin(SceneNode thing, SceneNode screen)
    {
        thing.IsActive = false;
        thing.Enter(screen);
        foreach (var image in thing.GetComponentsInChildren<Image>(includeInactive: true))
        {
            image.Prepare().ReportErrors(image);
        }

        thing.Destroy();
    }
}
