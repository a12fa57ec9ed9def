namespace Rackmoor;

/// <summary>Marks the stairs that the player has climbed.</summary>
public sealed class ProgressionStepsGUI : SceneComponent
{
    public required Toggle[] stepToggles;

    public int CurrentProgressionStep { get; private set; }

    /// <param name="index">The stair that comes next; 0 is the first.</param>
    /// <param name="hasFinished">That one is climbed, too.</param>
    public void SetCurrentProgression(int index, bool hasFinished)
    {
        CurrentProgressionStep = Math.Clamp(index, 0, stepToggles.Length);
        for (var i = 0; i < stepToggles.Length; i++)
        {
            stepToggles[i].IsOn = i < CurrentProgressionStep || (hasFinished && i == CurrentProgressionStep);
        }
    }
}
