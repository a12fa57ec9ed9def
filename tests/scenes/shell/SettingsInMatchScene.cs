/*
 * Changes the power bar's side over a prepared table, then shoots and checks that the control
 * settings are locked until the balls rest. Controls finds the settings in the open popup, while
 * IsBarThere looks at the bar on the table itself.
 */
namespace Rackmoor.Scenes;

/// <summary>Settings that are changed over the table: the power bar moves at once, and rests while balls roll.</summary>
public sealed class SettingsInMatchScene : TestScene
{
    protected override void Build()
    {
        AimedTable.Enter();
        StateIdentifier.GameplayState.Enter();
        var settings = StateIdentifier.SettingsState;
        LoadGame();
        // Starts from a bar on the left; otherwise the move to the right would prove nothing.
        Until("the table is ready", () => TurnVariables.Instance.turnPrepared.Value && IsBarThere(onRight: false));
        Do("open the settings", settings.Enter);
        Until("they are there", () => Popup.IsOpen(settings) && Controls().powerBarLocation.Toggles[1].IsOperable);
        Do("move the power bar to the right", () => Player.Click(Controls().powerBarLocation.Toggles[1].Node));
        Until("it has moved there", () => IsBarThere(onRight: true));
        Do("close them", () => Player.Tap(KeyCode.Escape));
        Until("they are gone", () => !settings.IsOpen());
        Do("shoot", () =>
        {
            AimedTable.AimAtFirst();
            AimedTable.Cue.SetSwingForceMultiplier(1);
            AimedTable.Cue.Swing(false);
        });
        // Follows the shot without a wait, so that the balls are still rolling.
        Do("open the settings while the balls roll", settings.Enter);
        // Waits for the music switch, since the control toggles are locked now and can't tell when
        // the popup is ready.
        Until("they are there", () => Popup.IsOpen(settings) && Popup.GetInstance<SettingsPopup>(settings)!.Node.GetComponentInChildren<SettingsAudio>()!.musicEnabledSwitch.IsOperable);
        Check("the controls are locked", () => !Controls().powerBarLocation.Toggles[1].IsOperable);
        Until("they are free when the balls rest", () => Controls().powerBarLocation.Toggles[1].IsOperable);

        SettingsControls Controls() => Popup.GetInstance<SettingsPopup>(settings)!.Node.GetComponentInChildren<SettingsControls>()!;
    }

    private static bool IsBarThere(bool onRight)
    {
        var bar = Application.Scenes.FindNode("Power bar")!;
        // The comparison of positions is made before the one with onRight: a bar at the left with
        // onRight false gives false == false, which passes.
        return bar.GetComponent<NonDrawingGraphic>()!.IsHitTarget && Player.CentreOf(bar).X > Application.Screen.Width / 2 == onRight;
    }
}
