/*
 * Finds where the player can get coins and how to lead him there. FindAll asks the star road, the
 * world tour and the video ladder how many coins wait, drops those with none and puts the shop
 * last. NotEnoughCoinsPopup draws a button from each record and runs its Open action. Ways other
 * than the shop first close the shop, then enter their own state.
 */
using System.Collections;
using Korvelin.Localization;
using Korvelin.Rackmoor.Shop;
using static Korvelin.Rackmoor.Promos.RKMLayoutDelegateDisplayTypes;

namespace Rackmoor;

/// <summary>A place where the player gets coins.</summary>
/// <param name="Name">Of the place.</param>
/// <param name="Picture">As on the map's button that leads there.</param>
/// <param name="Coins">So many wait there for him; 0 where he pays for them.</param>
/// <param name="Open">Leads there.</param>
internal sealed record WayToCoins(LocalizedKey Name, SceneNode Picture, long Coins, Action Open)
{
    private static ProgressiveRewardVideoAd Ladder => RewardedVideoAd.ProgressiveRewardRewardedVideo;

    /// <summary>Those that are open now. From a match there is only the shop.</summary>
    public static WayToCoins[] FindAll()
    {
        // Who stands in the shop would wonder why it leads there.
        var name = StateIdentifier.ShopPopupState.IsOpen() ? LocalizationKeys.SHOP_NAME_COINS : LocalizationKeys.SHOP_LABEL;
        var shop = new WayToCoins(name, CreatePicture(new ImageFile("shops/cards/coins_stack.webp")), 0, OpenShop);
        // The shop's 0 coins would fail the filter, so it is added after it. That way the list is
        // never empty.
        return StateIdentifier.SagaMapState.IsOpen() ? [.. new[] { FindPrizes(), FindCities(), FindFilms() }.Where(way => way.Coins > 0), shop] : [shop];
    }

    private static WayToCoins FindPrizes() => new(
        LocalizationKeys.STAR_ROAD_TITLE,
        CreatePicture(Icons.Star),
        StarRoadSystem.Instance!.GetWaitingCoins(),
        () => LeaveShopFor(StateIdentifier.StarRoadState));

    private static WayToCoins FindCities()
    {
        var cities = CityPolaroidData.CreateAll(WorldLayoutService.Instance.WorldLayoutData!).Where(city => city.HasReward).ToArray();
        // Shows the first city whose reward waits. Without one the picture is null, but the sum is
        // 0 too and FindAll drops the way.
        var postcard = new Image { Picture = cities.FirstOrDefault()?.Layout.PolaroidPicture is { } picture ? new Turnable(picture.Picture) : null, IsHitTarget = false };
        return new(
            LocalizationKeys.WORLDTOUR_POPUP_TITLE,
            WorldTourButton.CreatePostcard(postcard, default),
            cities.Sum(CityReward.GetCoins),
            () => LeaveShopFor(StateIdentifier.WorldTourPopupState));
    }

    /// <summary>
    /// Counts the coins of the current step and those after it: at step 2 of steps 0 to 4, the
    /// prizes of 2, 3 and 4. Prizes other than coins are left out, and a ladder that can't be
    /// climbed counts 0.
    /// </summary>
    private static WayToCoins FindFilms() => new(
        LocalizationKeys.PROGRESSIVE_VIDEO_REWARDS_POPUP_TITLE,
        ProgressiveVideoRewardsEntryButton.CreatePicture(),
        Ladder.CanBeClimbed ? Ladder.RewardsForSteps.Where(step => step.Key >= Ladder.CurrentProgressionStep).Sum(step => step.Value.Where(prize => prize.Id == ProductIds.Coins).Sum(prize => prize.Amount)) : 0,
        () => LeaveShopFor(StateIdentifier.ProgressiveVideoRewardsPopupState));

    private static SceneNode CreatePicture(Picture picture) => new("Icon", Place.Fill(4, 4, 4, 4)) { new Image { Picture = picture, IsHitTarget = false } };

    private static void OpenShop()
    {
        // A shop that is already open only changes its section. Otherwise the section is left in
        // the redirect options, which must be set before OpenShop runs.
        if (StateIdentifier.ShopPopupState.StateSceneNode?.GetComponentInChildren<RKMShopManager>() is { } shop)
        {
            shop.ShowSection(ShopCoins);
        }
        else
        {
            RKMShopSettings.Instance!.ShopRedirectOptions = new(ShopCoins);
            new OpenShop().Execute();
        }
    }

    private static void LeaveShopFor(StateIdentifier place)
    {
        ResumableSurrogate.StartResumable(Go());

        IEnumerator Go()
        {
            // Closing takes some frames, and the new place is entered only once it is done, so
            // that the two don't overlap.
            yield return Popup.CloseEnumerator(StateIdentifier.ShopPopupState);
            place.Enter();
        }
    }
}
