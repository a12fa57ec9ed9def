using Korvelin.Persistence;

namespace Rackmoor;

/// <summary>Says how much play money the player has, and that it is play money: wherever prices in it stand.</summary>
internal static class PurseCounter
{
    public static SceneNode Create(RectTransform place) => Counter.Create(new Banknote(), Purse.Describe(new Purse(PersistenceService.Implementation).Amount), place: place);
}
