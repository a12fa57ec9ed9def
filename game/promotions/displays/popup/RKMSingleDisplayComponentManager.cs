namespace Korvelin.Rackmoor.Promos;

/// <summary>Puts an offer's popup on the screen, with a button that closes it.</summary>
public sealed class RKMSingleDisplayComponentManager : SceneComponent
{
    private PromoPopup? popup;

    private RKMSingleDisplayComponent Component => GetComponent<RKMSingleDisplayComponent>()!;

    public void ShowDisplay(SceneNode newDisplayHolder)
    {
        popup = newDisplayHolder.GetComponent<PromoPopup>()!;
        newDisplayHolder.IsActive = true;
        popup.ShowAs(Component.promoPopupIdentifier);
    }

    public void ClosePopup()
    {
        if (popup.Exists())
        {
            popup.ClosePopup();
        }
    }
}
