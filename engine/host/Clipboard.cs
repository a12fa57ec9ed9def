namespace Runa;

/// <summary>Where copied texts wait. This one serves the game alone; a host with a desktop shares it with other programs.</summary>
public class Clipboard
{
    public virtual string Text { get; set; } = "";
}
