/*
 * Walks through the opening of a new city by calling its parts one by one: lock, fog, pin, prize.
 * The map starts at the level before Paris, and the level is unlocked while the map is open. Each
 * part needs the one before it to be done, so waits stand between the calls.
 */
using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>Paris opens: its lock springs open, the fog slides off, the pin lands, and the player gets his prize.</summary>
public sealed class CityUnlockScene : TestScene
{
    /// <summary>
    /// Levels count from 0, so 9 is London's last.
    /// </summary>
    private const int FirstOfParis = 10;

    private static SagaMap Map => SagaMapService.Instance.SagaMapInstance!;

    /// <summary>
    /// In this scene Player is the saved data, not the one who clicks and types in other scenes.
    /// </summary>
    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    /// <summary>
    /// Can be read once the launcher exists, which the wait for the lock makes sure of.
    /// </summary>
    private static LevelLauncher Launcher => Map.GetLevelLauncherData(FirstOfParis)!.LevelLauncher!;

    protected override void Build()
    {
        LoadGame();
        Do("open the map at London's last level", () =>
        {
            // The first visit would open the next city at once.
            SagaMapService.Instance.OnSagaMapEntrance();
            Player.Profile.SetMaximumUnlockedLevel(FirstOfParis - 1);
            Player.Profile.SetCurrentLevelNumber(FirstOfParis - 1);
            foreach (var node in SagaMapScene.Compose())
            {
                node.Enter();
            }
        });
        Until("it is there", () => SagaMapService.Instance.SagaMapInstance is { IsBusy: false, IsMapLoaded: true });
        Do("finish London", () =>
        {
            Player.MetaGame.UnlockingLevel.SetUnlockingLevel(FirstOfParis);
            Player.Profile.SetMaximumUnlockedLevel(FirstOfParis);
            Map.scrollRect.TravelTo(Map.GetLevelLauncherData(FirstOfParis)!.Position.X, 0.5f);
        });
        Until("the lock of Paris is in view", () => !Map.scrollRect.IsTravelling && Map.GetLevelLauncherData(FirstOfParis)!.LevelLauncher is not null);
        // The lock gets the clearing of the fog as a callback, so the fog isn't started from here.
        Do("open the lock", () => Launcher.CityPrizeController.HandleCityUnlock(0.5f, Map.fogOfWarController.CleanCityFog, false));
        // Waiting for the start comes first: before the fog moves, IsAnimating is false and the
        // next wait would pass at once.
        Until("the fog slides off", () => Map.fogOfWarController.IsAnimating);
        Until("it is gone", () => !Map.fogOfWarController.IsAnimating);
        Do("let the pin land", () => Map.playerPin.PositionAt(Launcher));
        Until("the prize shows", () => Popup.IsOpen(StateIdentifier.CityUnlockPrizePopupState));
        Do("take it", () => Popup.GetInstance<CityUnlockPrizePopup>(StateIdentifier.CityUnlockPrizePopupState)!.OnClaimButtonPressed());
        Check("it is in the wallet", () => TestWallet.GetAmount(ProductIds.LifeRefill) == 1 && !Player.MetaGame.UnlockingLevel.IsUnlocking);
        Until("the popup is gone", () => !StateIdentifier.CityUnlockPrizePopupState.IsOpen());
    }
}
