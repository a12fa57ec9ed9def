namespace Rackmoor;

/// <summary>Lights up a button that the player should notice.</summary>
public class ButtonGlow(SceneNode glow) : SceneComponent
{
    public bool GlowEnabled
    {
        get => glow.IsActive;
        set => glow.IsActive = value;
    }
}
