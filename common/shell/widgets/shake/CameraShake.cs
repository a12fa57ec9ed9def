/*
 * Shakes by making the camera's orthographic size smaller and restoring it in turn. OnWake notes
 * the resting size, Shake starts a routine, and Show does the writing, measured from the resting
 * size, so overlapping shakes don't add up.
 */
using System.Collections;

namespace Rackmoor;

/// <summary>Lets the camera beside it shake: its view jumps closer and back, less each time.</summary>
public sealed class CameraShake : SceneComponent
{
    public float shakeAmplitude = 0.1f;
    /// <summary>
    /// Taken from a factor that starts at 1, so it must be above 0 for the shake to end. With 0.2
    /// and an amplitude of 0.1, the view comes closer by 0.1, 0, 0.06, 0 and 0.02.
    /// </summary>
    public float shakeAmplitudeDeacceleration = 0.2f;
    /// <summary>
    /// Read once in OnWake; a later change has no effect.
    /// </summary>
    public float updateInterval = 0.04f;

    private Camera targetCamera = null!;
    private WaitForSeconds updateIntervalWait = null!;
    private float orthographicSize;
    /// <summary>
    /// The size written last; any other value on the camera means that something else has set it.
    /// </summary>
    private float shownSize;

    public void Shake() => StartRoutine(ShakeRoutine());

    protected override void OnWake()
    {
        targetCamera = GetComponent<Camera>()!;
        updateIntervalWait = new(updateInterval);
        orthographicSize = shownSize = targetCamera.OrthographicSize;
    }

    private IEnumerator ShakeRoutine()
    {
        var isCloser = true;
        for (var factor = 1f; factor > 0; factor -= shakeAmplitudeDeacceleration)
        {
            Show(isCloser ? factor * shakeAmplitude : 0);
            isCloser = !isCloser;
            yield return updateIntervalWait;
        }

        Show(0);
    }

    private void Show(float closer)
    {
        if (targetCamera.OrthographicSize != shownSize)
        {
            // The view was fitted to another window meanwhile.
            orthographicSize = targetCamera.OrthographicSize;
        }

        targetCamera.OrthographicSize = shownSize = orthographicSize - closer;
    }
}
