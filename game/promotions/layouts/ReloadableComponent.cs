namespace Korvelin.PromoSystem;

/// <summary>A part of a card that can be filled anew: the same card shows one offer after the other.</summary>
public abstract class ReloadableComponent : SceneComponent
{
    /// <summary>It fills itself when its card appears.</summary>
    public bool runOnEnable;

    /// <summary>It shows what it was told to show last.</summary>
    public bool IsReady { get; protected set; }

    /// <returns>False when there is nothing of this name to show.</returns>
    public abstract Task<bool> ReloadComponentAsync();

    protected override void OnEnable()
    {
        if (runOnEnable)
        {
            ReloadComponentAsync().ReportErrors(this);
        }
    }
}
