namespace Runa;

/// <summary>Fades and locks all that lies below it.</summary>
public sealed class CanvasGroup : SceneComponent
{
    public float Alpha { get; set; } = 1;

    /// <summary>Off: the controls below look and behave as switched off.</summary>
    public bool Interactable { get; set; } = true;

    /// <summary>Off: the pointer goes through to what lies behind.</summary>
    public bool BlocksInput { get; set; } = true;
}
