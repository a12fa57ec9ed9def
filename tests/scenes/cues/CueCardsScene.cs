using Korvelin.Rackmoor;

namespace Rackmoor.Scenes;

/// <summary>A cue's card in each state that the cue can have for the player.</summary>
public sealed class CueCardsScene : TestScene
{
    private static readonly string[] Shown = ["cue:beginner", "cue:classic", "cue:holiday", "cue:snowfall", "cue:modern", "cue:traditional"];

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        LoadGame();
        RentalCuesService.Instance.WatchVideo = static watched => watched();
        Do("win 41 stars, own two cues and rent a third", () =>
        {
            var player = PlayerDataService.Instance.PlayerData;
            player.Profile.SetTotalStars(41);
            player.Profile.SetMaximumUnlockedLevel(9);
            TestWallet.Credit("cue:classic", 1);
            RentalCuesService.Instance.RentCueWithAd(CueData.HolidayCue);
            CuesService.Instance.SetCurrentCue(CueData.OneBeginnerCue);
            CuesService.Instance.AddCueToFavorites(CueData.TwoClassicCue);
        });
        Do("lay out the cards", () =>
        {
            for (var i = 0; i < Shown.Length; i++)
            {
                var card = Add(CueUIFrame.Create(Place.Centre(234, 602, (i - 2.5f) * 250)));
                CuesService.TryGetCueDataByProductId(Shown[i], out var cue);
                card.GetComponent<CueUIFrame>()!.SetData(cue);
            }
        });
    }
}
