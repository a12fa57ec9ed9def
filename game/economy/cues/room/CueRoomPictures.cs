using System.Numerics;

namespace Rackmoor;

/// <summary>Has the first cues of the room painted while the player looks at the map: then it opens without a halt.</summary>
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
        var now = Application.Time.RealNow;
        if (now < next)
        {
            return;
        }

        var before = pixelsPerUnit;
        pixelsPerUnit = Node.GetComponentInParent<Canvas>()!.PixelsPerUnit;
        var isWindowStill = pixelsPerUnit == before;

        var isPainting = isWindowStill && PaintNext(FindPictures(), pixelsPerUnit);
        next = isPainting ? now : now + Period;
    }

    /// <summary>One after the other: while it is painted, a cue takes many times the memory of its picture.</summary>
    /// <returns>Some are still to be painted.</returns>
    internal static bool PaintNext(IEnumerable<(Picture Picture, Vector2 Size)> pictures, float pixelsPerUnit) =>
        pictures.Any(part => !Application.Pictures.Prepare(part.Picture, part.Size, pixelsPerUnit).IsCompleted);

    private static IEnumerable<(Picture Picture, Vector2 Size)> FindPictures() =>
        CuesService.CuesData.Where(CueRoomOrder.IsShown).OrderBy(cue => !cue.IsInUse).ThenBy(cue => cue.IsLocked).Take(CuesInView)
            .SelectMany(cue => CueUIFrame.GetPictures(cue, CueRoomPopup.CardSize, isOffer: false)
                .Concat(cue.IsRentable ? CueUIFrame.GetPictures(cue, CueRoomPopup.OfferSize, isOffer: true) : []));
}
