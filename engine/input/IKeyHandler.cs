namespace Runa;

/// <summary>A control that hears the keys while it is selected.</summary>
public interface IKeyHandler
{
    /// <summary>Returns true when the key was meant for it; then nobody else sees it.</summary>
    bool OnKey(InputEvent happened);
}
