namespace Rackmoor;

public sealed class NotificationVariables
{
    private static readonly PerGame<NotificationVariables> instance = new(() => Application.Assets.LoadAll(new NotificationVariables()));

    public static NotificationVariables Instance => instance.Value;

    /// <summary>The desktop has said that it shows notes. Without that nobody is asked whether he wants any.</summary>
    public readonly BoolVariable isSetupValid = new();

    /// <summary>The desktop also shows them while the game is closed.</summary>
    public readonly BoolVariable comeWhenClosed = new();

    /// <summary>The reminder that the player has clicked last.</summary>
    public readonly StringVariable launchNotificationId = new();

    /// <summary>Its name in reports.</summary>
    public readonly StringVariable launchMessageId = new();
}
