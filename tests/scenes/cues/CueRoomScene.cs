using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>The cue room of a player who owns two cues and can rent others.</summary>
public class CueRoomScene : TestScene
{
    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        var button = Add(CueRoomButton.Create(Place.At(0, 0, 150, 134, 26, 26)));
        LoadGame();
        RentalCuesService.Instance.WatchVideo = static watched => watched();
        Do("get some cues", Prepare);
        Do("click the button", () => Player.Click(button));
        Until("the room is there", () => Popup.GetInstance<CueRoomPopup>(StateIdentifier.CueRoomState) is { IsInitialized: true } room && room.GetComponent<CanvasGroup>()!.Alpha == 1);
    }

    protected virtual void Prepare()
    {
        StateIdentifier.MainMenuState.Enter();
        var player = PlayerDataService.Instance.PlayerData;
        player.Profile.SetTotalStars(36);
        player.Profile.SetMaximumUnlockedLevel(20);
        TestWallet.Credit("cue:classic", 1);
        RentalCuesService.Instance.RentCueWithAd(CueData.HolidayCue);
        CuesService.Instance.SetCurrentCue(CueData.TwoClassicCue);
        CuesService.Instance.AddCueToFavorites(CueData.TwoClassicCue);
    }
}

/// <summary>The same for a player who has just begun.</summary>
public sealed class FirstCueRoomScene : CueRoomScene
{
    protected override void Prepare() => StateIdentifier.MainMenuState.Enter();
}

/// <summary>The same for one who has all cues. The room scrolls from end to end, for the benchmark too.</summary>
public sealed class FullCueRoomScene : CueRoomScene
{
    protected override void Build()
    {
        base.Build();
        Do("scroll from end to end", () => Scroll(toEnd: true));
    }

    protected override void Prepare()
    {
        StateIdentifier.MainMenuState.Enter();
        foreach (var cue in CuesService.CuesData.Where(cue => !cue.IsRentable && !cue.IsInUse))
        {
            TestWallet.Credit(cue.CueProductId, 1);
        }
    }

    private static void Scroll(bool toEnd)
    {
        if (Popup.GetInstance<CueRoomPopup>(StateIdentifier.CueRoomState)?.Node.GetComponentInChildren<CueRoomRCYListAdapter>() is { } list)
        {
            list.ScrollToItem(toEnd ? list.ItemsCount - 1 : 0, 4, done: () => Scroll(!toEnd));
        }
    }
}

/// <summary>What the player has yet to get: each card says how. Last come those from the shop and from deals.</summary>
public sealed class LockedCuesScene : CueRoomScene
{
    protected override void Build()
    {
        base.Build();
        Do("look at the last ones", () => List.ScrollToItem(List.ItemsCount - 24, 0.1f, done: static () => { }));
        Until("they are there", () => !List.IsTravelling);
    }

    private static CueRoomRCYListAdapter List => Popup.GetInstance<CueRoomPopup>(StateIdentifier.CueRoomState)!.Node.GetComponentInChildren<CueRoomRCYListAdapter>()!;
}
