namespace Rackmoor;

/// <summary>Starts the services, once in each game.</summary>
public static class RKMBootstrap
{
    private static readonly PerGame<bool> initialized = new(() => false);

    public static void Initialize()
    {
        if (!initialized.Value)
        {
            // Before the services run: one of them may ask for this again.
            initialized.Value = true;
            BootstrapSettings.Instance.Initialize();
        }
    }
}
