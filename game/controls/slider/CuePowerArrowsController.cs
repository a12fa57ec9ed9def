namespace Korvelin.Rackmoor.InGame;

/// <summary>Arrows that run down the track, the faster the harder the shot will be.</summary>
public sealed class CuePowerArrowsController : CuePowerDecoration
{
    public required RectTransform arrowsParentRectTransform;

    /// <summary>The arrows run from here to the loop position, where they look the same, and begin anew.</summary>
    public float initialPosition;
    public float loopPosition = -30;

    /// <summary>In units per second.</summary>
    public float minSpeed = 30;
    public float maxSpeed = 240;
    public float activeAlpha = 0.6f;

    protected override void OnUpdate()
    {
        SetAlpha(inGameCuePowerController.HasMinimumForceForValidShoot() ? activeAlpha : 0, instant: false);
        if (canvasGroup.Alpha == 0)
        {
            return;
        }

        var speed = float.Lerp(minSpeed, maxSpeed, Math.Clamp(inGameCuePowerController.CurrentForce, 0, 1));
        var place = arrowsParentRectTransform.AnchoredPosition;
        var y = place.Y - Application.Time.DeltaTime * speed;
        arrowsParentRectTransform.AnchoredPosition = place with { Y = y > loopPosition ? y : y + initialPosition - loopPosition };
    }
}
