using Korvelin.Configuration;

namespace Rackmoor;

/// <summary>Shows the player the city that he has finished, and what he gets for it.</summary>
public sealed class CityUnlockPrizePopup : Popup
{
    public const int AmountOfHeartsToAnimate = 1;

    public required Button claimButton;
    public required PrizeClaimAnimationController prizeClaimAnimationController;

    /// <summary>Of the city.</summary>
    public required Transform postcard;

    private bool hasFinishedCoinAnimation;
    private bool hasFinishedHeartAnimation;

    public bool CanClosePopup => hasFinishedCoinAnimation && hasFinishedHeartAnimation;

    public static SceneNode Compose() => CityUnlockPrizeLook.Compose(CityUnlockPrize.City);

    public override void ShowPopup()
    {
        base.ShowPopup();
        AudioEvents.CityBonus.Trigger();
        // It is laid on the panel last, and swings into its place.
        var angle = postcard.LocalAngle;
        (postcard.LocalScale, postcard.LocalAngle) = (new(1.5f), angle - 14);
        postcard.ScaleTo(1, 0.45f).WithEase(Ease.InQuad);
        postcard.TurnTo(angle, 0.9f).WithEase(Ease.OutBack);
    }

    /// <summary>The player has his prize at once; what flies only shows it.</summary>
    public void OnClaimButtonPressed()
    {
        if (!claimButton.Interactable)
        {
            return;
        }

        claimButton.Interactable = false;
        CityUnlockPrize.Pay();
        AudioEvents.StarRoadCollect.Trigger(1);
        prizeClaimAnimationController.SetHeartAmountForAnimation(AmountOfHeartsToAnimate);
        prizeClaimAnimationController.ClaimPrizes(() => Finish(ref hasFinishedCoinAnimation), () => Finish(ref hasFinishedHeartAnimation), null, null);
    }

    protected override void OnWake()
    {
        base.OnWake();
        claimButton.Clicked += OnClaimButtonPressed;
        AtEnd(() => claimButton.Clicked -= OnClaimButtonPressed);
    }

    private void Finish(ref bool animation)
    {
        animation = true;
        if (CanClosePopup)
        {
            ClosePopup();
        }
    }

    /// <summary>Null when the city has no row.</summary>
    internal static int? GetBeatenPlayers(CityLayout city)
    {
        var row = ConfigurationService.Get<BeatenPlayersDisplaySettings>().Values.FirstOrDefault(row => row.CityNameLocalizationKey.Equals(city.NameToLocalize, StringComparison.OrdinalIgnoreCase));
        if (row is null)
        {
            Application.Log.Warning($"Could not find beat player number for city name {city.NameToLocalize}, please add it to table_BeatenPlayersDisplaySettings.json");
        }

        return row?.BeatPlayersAmount;
    }
}
