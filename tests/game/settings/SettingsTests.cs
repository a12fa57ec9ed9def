/*
 * Opens the settings and language popups in a headless game and compares their controls with the
 * player's stored options. The constructor starts just the services listed there, and each test
 * sets its options or state first, then calls Open, because the controls are checked for what they
 * show on opening. Options and Settings look up the live instances on each use instead of keeping
 * them.
 */
using Korvelin.Localization;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Game.Settings;

public sealed class SettingsTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public SettingsTests() =>
        game.Open(new EventSystemBootstrap(), new StateMachine(), new PopupCacheService(), new PlayerDataService(), new GameplayService());

    private static SettingsPopup Settings => Popup.GetInstance<SettingsPopup>(StateIdentifier.SettingsState)!;

    private static OptionsData Options => PlayerDataService.Instance.PlayerData.Options;

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheyShowWhatIsSetAndWriteOnlyWhatThePlayerChanges()
    {
        // These values are set before the handlers are attached, so writes counts only what
        // opening the popup and clicking cause.
        Options.SetMusicEnabled(false);
        Options.SetCueSensitivity(2);
        Options.SetPowerBarLocation(1);
        var writes = 0;
        Options.OnMusicChangedEvent += () => writes++;
        Options.OnCueSensitivityChangedEvent += () => writes++;
        Options.OnPowerBarPositionUpdatedEvent += () => writes++;
        var controls = Open();
        var audio = Settings.Node.GetComponentInChildren<SettingsAudio>()!;
        Assert.Equal((false, true), (audio.musicEnabledSwitch.IsOn, audio.soundFXEnabledSwitch.IsOn));
        Assert.Equal((2, 1, 1), (controls.cueSensitivity.Selected, controls.powerBarLocation.Selected, controls.powerBarOrientation.Selected));

        // Toggle 1 is already selected, as the location was set to 1. Clicking it must write
        // nothing, and must not mark the control type as chosen by the user.
        Player.Click(controls.powerBarLocation.Toggles[1].Node);
        game.Step();
        Assert.Equal((0, false), (writes, Options.ControlTypeSetByUser));

        Player.Click(controls.powerBarLocation.Toggles[0].Node);
        // One minus the selected index picks the other of two toggles, 0 to 1 or 1 to 0, so this
        // click is a real change whatever the default is.
        Player.Click(controls.controlsSelection.Toggles[1 - controls.controlsSelection.Selected].Node);
        game.Step();
        // The single write comes from the power bar's move to 0; the choice of controls raises
        // none of the three counted events and shows in ControlTypeSetByUser instead.
        Assert.Equal((1, 0, true), (writes, Options.PowerBarLocation, Options.ControlTypeSetByUser));
        Assert.Equal(controls.controlsSelection.Selected == 1, Options.NewControlSetByUser);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void OnlyAShotOnTheTableLocksTheControls(bool isInMatch)
    {
        (isInMatch ? StateIdentifier.GameplayState : StateIdentifier.MainMenuState).Enter();
        game.Step();
        // Set before Open, so the popup has to find a shot already under way. In the main menu the
        // same value must lock nothing.
        TurnVariables.Instance.ongoingShot.Value = true;
        var controls = Open();
        Assert.Equal(!isInMatch, controls.tapToAimEnabledSwitch.IsOperable);
        // No step follows, so the switch must become operable as soon as the value changes, while
        // the popup stays open.
        TurnVariables.Instance.ongoingShot.Value = false;
        Assert.True(controls.tapToAimEnabledSwitch.IsOperable);
    }

    [Fact]
    public void ALanguageThatIsGoneGivesWayToTheSystems()
    {
        // The language texts are loaded to the end before the popup that lists languages is
        // entered.
        var loading = InitializeLocalizationOperation.LoadLanguageAsync();
        game.StepUntil(() => loading.IsCompleted);
        // No language is picked after this, so confirming alone must replace the unknown code with
        // the empty setting.
        Options.SetLanguage("xx");
        var state = StateIdentifier.LanguagePopupState;
        state.Enter();
        game.Pass(0.5);
        Player.Click(state.StateSceneNode!.GetComponentsInChildren<Button>().First(button => button.Node.name == LocalizationKeys.LANGUAGE_CONFIRM.Key).Node);
        game.StepUntil(() => !state.IsOpen());
        Assert.Equal("", Options.Language);
    }

    private SettingsControls Open()
    {
        // The time passed after entering lets the popup build its nodes; the lookup below relies
        // on them being there.
        StateIdentifier.SettingsState.Enter();
        game.Pass(0.5);
        return Settings.Node.GetComponentInChildren<SettingsControls>()!;
    }
}
