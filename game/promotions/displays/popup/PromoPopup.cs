using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>An offer that lies over the screen. Who shows the offer makes it, and gives it the button that closes it.</summary>
public class PromoPopup : Popup
{
    public required SceneNode exitButtonParent;

    public SceneNode ExitButtonParent => exitButtonParent;

    /// <summary>What waits behind it goes on while it still fades.</summary>
    public override bool UseCustomExit => false;

    protected override float DimOverPopup => 1;

    protected override bool FillsScreen => true;
}
