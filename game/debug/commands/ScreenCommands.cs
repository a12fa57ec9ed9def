using Korvelin.Localization;

namespace Rackmoor;

/// <summary>Changes to another language, and back to English. The player's own choice stays.</summary>
public sealed class ToggleDebugLanguageCommand : Command
{
    private const string English = "en";

    public string debugLanguage = "de";

    public override void Execute() =>
        LocalizationService.ChangeLanguageAsync(LocalizationService.CurrentLanguage == debugLanguage ? English : debugLanguage).ReportErrors(this);
}

/// <summary>Begins the scene again that is open.</summary>
public sealed class RestartSceneCommand : LoadSceneCommand
{
    protected override string Target => Application.Scenes.Active!.Name;
}

/// <summary>Writes into the log which screens and popups are open, the uppermost first.</summary>
public sealed class LogCurrentStateCommand : Command
{
    public override void Execute()
    {
        if (StateMachine.Instance.OpenStates is not { Count: > 0 } open)
        {
            Application.Log.Warning("Rackmoor state machine is empty");
            return;
        }

        Application.Log.Message($"States stack:\n{string.Join('\n', open.Select((state, index) => $"{index}: {state.name}").Reverse())}");
    }
}

public sealed class LogLastClickedButtonCommand : Command
{
    public override void Execute()
    {
        if (EventSystem.Current?.LastPressed is { } path)
        {
            Application.Log.Message($"Last clicked object: {path}");
        }
        else
        {
            Application.Log.Warning("No object clicked");
        }
    }
}

/// <summary>Gives the player another face, until the game ends.</summary>
public sealed class ChangeAvatarCommand : ChangeVariableCommand<SpriteVariable, Sprite?>
{
    public override string Description => $"Change avatar: {intendedValue?.name}";
}

public sealed class ChangeAvatarCommandNode : ChangeVariableCommandNode<ChangeAvatarCommand, SpriteVariable, Sprite?>;
