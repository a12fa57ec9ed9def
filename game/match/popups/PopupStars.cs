namespace Rackmoor;

/// <summary>The empty forms that wait for stars.</summary>
public sealed class PopupStars : SceneComponent
{
    /// <summary>In the order in which stars come.</summary>
    public required IReadOnlyList<SceneNode> starsOff;

    /// <summary>Takes away the forms of the stars that are there.</summary>
    public void ShowStars(int numStars)
    {
        for (var i = 0; i < starsOff.Count; i++)
        {
            starsOff[i].IsActive = i >= numStars;
        }
    }
}
