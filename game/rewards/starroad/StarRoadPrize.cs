namespace Rackmoor;

/// <summary>A prize at its place on the star road.</summary>
/// <param name="id">By it the player's record knows that he has fetched it.</param>
/// <param name="minStarsToUnlock">So many stars lead there.</param>
/// <param name="displayNameLocalizedKey">The key of its name.</param>
/// <param name="displayNameParam">Stands for {0} in the name.</param>
/// <param name="quantity">As it is shown.</param>
/// <param name="visualBlueprint">How it looks on the road. A cue is paid in another way than all else, and this says which it is.</param>
/// <param name="sagaMapVisualBlueprint">How it looks on the map's button.</param>
/// <param name="qelBundleKey">What the player gets.</param>
/// <param name="qelProductId">What is shown for it.</param>
public readonly record struct StarRoadPrize(
    int id,
    int minStarsToUnlock,
    string displayNameLocalizedKey,
    string displayNameParam,
    int quantity,
    string visualBlueprint,
    string sagaMapVisualBlueprint,
    string qelBundleKey,
    string qelProductId)
{
    public bool IsCue => visualBlueprint?.Contains("cue", StringComparison.OrdinalIgnoreCase) ?? false;
}
