/*
 * Moves the highest unlocked level to the end of a city or a tour by writing it into the player's
 * profile. The commands take the profile from their base class, and UnlockTourCommandNode offers
 * one command per tour, told apart by its index. A world, or for the current tour its layout, must
 * be loaded before they run.
 */
namespace Rackmoor;

/// <summary>Opens levels, without winning those before.</summary>
public abstract class UnlockCommand : Command
{
    protected static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    protected static WorldLayoutData World => WorldLayoutService.Instance.WorldLayoutData!;
}

/// <summary>All levels of the city in which the player stands; the next one in any case.</summary>
public sealed class UnlockCurrentCityCommand : UnlockCommand
{
    public override void Execute()
    {
        var city = World.FindCity(World.GetLevel(Profile.CurrentLevelNumberIndex)!)!;
        // With level 12 as the newest and a city that ends at 20 this gives 20; run again, it
        // gives 21.
        Profile.SetMaximumUnlockedLevel(Math.Max(Profile.MaximumUnlockedLevelIndex + 1, city.LastLevelNumber));
    }
}

public sealed class UnlockCurrentTourCommand : UnlockCommand
{
    public override void Execute() => Profile.SetMaximumUnlockedLevel(WorldLayoutService.Instance.currentTourLayout.Value!.LastLevelNumber);
}

public sealed class UnlockTourCommand : UnlockCommand
{
    public int tourIndex;

    public override string Description => $"Unlock {World.Tours[tourIndex].name}";

    public override void Execute() => Profile.SetMaximumUnlockedLevel(World.Tours[tourIndex].LastLevelNumber);
}

/// <summary>One for each tour of the world.</summary>
public sealed class UnlockTourCommandNode : CommandNode
{
    public override List<Command> Commands
    {
        get
        {
            // The list is filled anew on each read, so it follows the loaded world and must be
            // emptied first, or the tours would pile up.
            commands.Clear();
            commands.AddRange((WorldLayoutService.Instance.WorldLayoutData?.Tours ?? []).Select((_, index) => new UnlockTourCommand { tourIndex = index }));
            return commands;
        }
    }
}
