namespace Rackmoor;

/// <summary>Opens the menu of the match with its button.</summary>
public sealed class MenuGameplay : SceneComponent
{
    public required Button menuButton;

    protected override void OnWake()
    {
        menuButton.Clicked += OnMenuButtonClicked;
        AtEnd(() => menuButton.Clicked -= OnMenuButtonClicked);
    }

    private void OnMenuButtonClicked() => StateIdentifier.InGameMenuState.Enter();
}
