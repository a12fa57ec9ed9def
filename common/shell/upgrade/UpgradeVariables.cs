namespace Rackmoor;

/// <summary>What the steps of the upgrade notice and its popup share.</summary>
public sealed class UpgradeVariables
{
    private static readonly PerGame<UpgradeVariables> instance = new(() => Application.Assets.LoadAll(new UpgradeVariables()));

    public static UpgradeVariables Instance => instance.Value;

    public readonly AppUpgradeConfigVariable appUpgradeConfig = new();

    /// <summary>The start may go on.</summary>
    public readonly BoolVariable didDismissUpgradePopup = new();

    /// <summary>A mere suggestion comes once.</summary>
    public readonly BoolVariable hasShownSuggestedUpgradePopup = new();
}
