using System.Numerics;

namespace Rackmoor;

/// <summary>Has the cues painted that the room shows first, while the player looks at the map: then they lie there when it opens.</summary>
internal sealed class CueRoomPictures : SceneComponent
{
    /// <summary>The map itself comes first, in seconds.</summary>
    private const float Delay = 2;

    /// <summary>In seconds: a picture that nobody shows is soon forgotten.</summary>
    private const float Period = 30;

    private const int CuesInView = 7;

    private double next;

    protected override void OnStart() => next = Application.Time.RealNow + Delay;

    protected override void OnUpdate()
    {
        if (Application.Time.RealNow >= next && StarRoadSystem.Instance is not null)
        {
            next = Application.Time.RealNow + Period;
            PrepareAll();
        }
    }

    private void PrepareAll()
    {
        var cues = CuesService.CuesData.Where(CueRoomOrder.IsShown).OrderBy(cue => !cue.IsInUse).ThenBy(cue => cue.IsLocked).Take(CuesInView);
        foreach (var cue in cues)
        {
            Prepare(cue, CueRoomPopup.CardSize, isLarge: false);
            if (cue.IsRentable)
            {
                Prepare(cue, CueRoomPopup.OfferSize, isLarge: true);
            }
        }
    }

    private void Prepare(CueData cue, Vector2 card, bool isLarge) => Application.Pictures.Prepare(
        BaseCueUIFrame.CreatePicture(cue, isLarge), CueUIFrame.GetStageSize(card), Node.GetComponentInParent<Canvas>()!.PixelsPerUnit).ReportErrors(this);
}
