namespace Rackmoor;

/// <summary>Through it the win's animation says when the score may be counted.</summary>
public sealed class MatchStatePopupFrame : SceneComponent
{
    public WinPopup? popup;

    public void OnFrameEnter() => popup?.OnFrameEntered();
}
