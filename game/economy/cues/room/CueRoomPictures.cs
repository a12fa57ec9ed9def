using System.Numerics;

namespace Rackmoor;

/// <summary>Has the room and its first cues painted while the player looks at the map: then it opens without a halt.</summary>
internal sealed class CueRoomPictures : SceneComponent
{
    /// <summary>The map itself comes first, in seconds.</summary>
    private const float Delay = 2;

    /// <summary>In seconds: a large window has no memory for pictures of which nobody reminds.</summary>
    private const float Period = 0.5f;

    private const int CuesInView = 7;

    private double next;
    private float pixelsPerUnit;

    protected override void OnStart() => next = Application.Time.RealNow + Delay;

    protected override void OnUpdate()
    {
        if (Application.Time.RealNow >= next)
        {
            next = Application.Time.RealNow + Period;
            var before = pixelsPerUnit;
            pixelsPerUnit = Node.GetComponentInParent<Canvas>()!.PixelsPerUnit;
            if (pixelsPerUnit == before)
            {
                // The window isn't changing its size.
                PrepareAll();
            }
        }
    }

    private void PrepareAll()
    {
        Prepare(PanelFrame.Blue, CueRoomPopup.PanelSize);
        var cues = CuesService.CuesData.Where(CueRoomOrder.IsShown).OrderBy(cue => !cue.IsInUse).ThenBy(cue => cue.IsLocked).Take(CuesInView);
        foreach (var cue in cues)
        {
            PrepareCard(cue, CueRoomPopup.CardSize, isOffer: false);
            if (cue.IsRentable)
            {
                PrepareCard(cue, CueRoomPopup.OfferSize, isOffer: true);
            }
        }
    }

    private void PrepareCard(CueData cue, Vector2 card, bool isOffer) => Array.ForEach(CueUIFrame.GetPictures(cue, card, isOffer), part => Prepare(part.Picture, part.Size));

    private void Prepare(Picture picture, Vector2 size) => Application.Pictures.Prepare(picture, size, pixelsPerUnit).ReportErrors(this);
}
