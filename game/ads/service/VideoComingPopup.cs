using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Asks the player to wait until the video is there that he has asked for. Then it begins by itself.</summary>
public sealed class VideoComingPopup : Popup
{
    private const float SecondsPerRound = 2;

    private readonly Image clock = new() { IsHitTarget = false };
    private RewardedVideoAd? video;
    private Action? onRefused;

    /// <summary>In seconds.</summary>
    public float Waited { get; private set; }

    public static SceneNode Compose()
    {
        var popup = new VideoComingPopup();
        return PopupScreen.Create(popup, Panel.Create(LocalizationKeys.PREPARING_REWARD, popup.ClosePopup, Place.Centre(520, 270),
            new SceneNode("Plate", Place.Centre(150, 150, 0, -14)) { new Image { Picture = new GlassPlate(), IsHitTarget = false }, new SceneNode("Clock", Place.Centre(96, 96)) { popup.clock } }));
    }

    /// <param name="awaited">The video that he wants to watch.</param>
    /// <param name="refused">Runs when it doesn't come, or he doesn't wait for it.</param>
    public void WaitFor(RewardedVideoAd awaited, Action? refused) => (video, onRefused, Waited) = (awaited, refused, 0);

    public override void ClosePopup(Action? endAction, float duration)
    {
        // Whoever closes it has changed his mind.
        var refused = onRefused;
        (video, onRefused) = (null, null);
        base.ClosePopup(endAction, duration);
        refused?.Invoke();
    }

    protected override void OnUpdate()
    {
        Waited += Application.Time.DeltaTime;
        var share = Waited / SecondsPerRound;
        clock.Picture = new ClockFace(share % 1, IsFilling: share % 2 < 1);
        if (video is { IsOnItsWay: false } there)
        {
            var refused = onRefused;
            (video, onRefused) = (null, null);
            ClosePopup(() => there.Watch(refused), FadeDuration);
        }
    }
}
