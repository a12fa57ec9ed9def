using System.Numerics;

namespace Rackmoor;

/// <summary>The "-1" that falls from the display of turns when the cue ball is potted. Belongs on its text.</summary>
public sealed class TurnsDecreaseHud : SceneComponent
{
    private const float Duration = 0.75f;
    private const float Fall = -15;

    private Vector3 initialPosition;

    private Label Label => GetComponent<Label>()!;

    protected override void OnWake()
    {
        initialPosition = Transform.LocalPosition;
        Label.Color = Label.Color.WithAlpha(0);
        this.Follow(TurnVariables.Instance.onTurnLost, Play);
    }

    private void Play()
    {
        Transform.KillTweens();
        Label.KillTweens();
        Transform.LocalPosition = initialPosition;
        Label.Color = Label.Color.WithAlpha(1);
        Transform.LocalMoveTo(initialPosition + new Vector3(0, Fall, 0), Duration);
        Label.FadeTo(0, Duration).WithEase(Ease.InQuad);
    }
}
