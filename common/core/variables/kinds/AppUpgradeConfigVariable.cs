namespace Rackmoor;

/// <summary>What the upgrade check answered; none before.</summary>
public class AppUpgradeConfigVariable : Variable<AppUpgrade.Config?>;
