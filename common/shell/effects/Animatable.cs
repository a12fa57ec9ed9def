namespace Rackmoor;

/// <summary>Something that moves once, and tells when it is done.</summary>
public class Animatable : SceneComponent
{
    public event Action? OnAnimationComplete;

    public virtual void Animate()
    {
    }

    public void DispatchOnAnimationComplete() => OnAnimationComplete?.Invoke();
}
