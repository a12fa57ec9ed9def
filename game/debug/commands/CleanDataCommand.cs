using Korvelin.Holdry;

namespace Rackmoor;

/// <summary>Deletes what the game has written on this machine, and ends it: the next start is a player's first.</summary>
public sealed class CleanDataCommand : Command
{
    public bool cleanCachedData;
    public bool cleanPersistentData;

    public override void Execute()
    {
        if (cleanCachedData)
        {
            PersistenceUtils.CleanCachedContentPackData();
        }

        if (cleanPersistentData)
        {
            // On his other computers the player keeps his game.
            (HoldryService.Implementation as DefaultHoldryService)?.Reset();
            PersistenceUtils.CleanPersistentData();
        }

        Application.Quit();
    }
}
