namespace Rackmoor;

/// <summary>What Esc opens at the practice table.</summary>
public sealed class PracticeMenu : Popup
{
    /// <summary>The button that opens the menu; Esc does the same.</summary>
    public static SceneNode CreateKey()
    {
        var key = new Key(new(StateIdentifier.InGameMenuState, Compose));
        return new("Menu", Place.Fill())
        {
            new Canvas(),
            new CanvasScaler(),
            key,
            IconButton.Create(Glyphs.Pause, ButtonColor.Blue, key.Open, Place.At(1, 0, 84, 84, -42, 32)),
        };
    }

    private static SceneNode Compose()
    {
        var menu = new PracticeMenu();
        return PopupScreen.Create(menu, Panel.Create("MENU", menu.ClosePopup, Place.Centre(460, 440),
            GameButton.Create("PLAY ON", ButtonColor.Green, menu.ClosePopup, Place.Centre(300, 84, 0, 85)),
            GameButton.Create("RACK AGAIN", ButtonColor.Blue, PracticeScene.RackAgain, Place.Centre(300, 84, 0, -15)),
            GameButton.Create("LEAVE", ButtonColor.Red, Application.Quit, Place.Centre(300, 84, 0, -115))));
    }

    private sealed class Key(PopupBlueprint<PracticeMenu> menu) : SceneComponent
    {
        public void Open() => Popup.Open(menu);

        protected override void OnStart()
        {
            StateIdentifier.GameplayState.Enter();
            StateMachine.SubscribeToStateEvent(StateIdentifier.GameplayState, StateEventType.OnUserPressedEscape, OnEscape);
        }

        protected override void OnDestroy() =>
            StateMachine.UnsubscribeToStateEvent(StateIdentifier.GameplayState, StateEventType.OnUserPressedEscape, OnEscape);

        private void OnEscape(StateIdentifier state) => Open();
    }
}
