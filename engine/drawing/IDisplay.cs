namespace Runa;

/// <summary>The window, or whatever else shows frames.</summary>
public interface IDisplay
{
    void Show(DrawList frame);
}
