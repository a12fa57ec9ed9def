namespace Rackmoor;

/// <summary>Shows how far the player has come with the level's goal.</summary>
public abstract class PotHUD : SceneComponent
{
    /// <summary>The balls that counted, in the order in which they were potted.</summary>
    public required IReadOnlyArrayVariable<Ball> pottedTargets;

    public IReadOnlyArrayVariable<Ball> PottedTargets => pottedTargets;

    /// <summary>A turn was taken back: everything is as it was before. The variables tell that to those who only count.</summary>
    public virtual void Restart()
    {
    }
}

/// <summary>The display of the goal that is on the screen.</summary>
public class PotHudVariable : Variable<PotHUD?>;

public class RegisterPotHudVariable : RegisterComponentVariable<PotHUD, PotHudVariable>;
