/*
 * Lists the box pictures under text ids and offers two ways to find them. TryGetBoxVisualByID
 * takes any id, ignores case and falls back on the first item; the static properties of
 * RewardBoxVisual look up the id that Find makes from their own names. An id in CreateItems and
 * its property must therefore be renamed together.
 */
using System.Runtime.CompilerServices;

namespace Rackmoor;

/// <summary>How the boxes look.</summary>
public sealed class RewardBoxesVisuals : AssetCollection<RewardBoxVisual>
{
    /// <returns>False: there is none of this name, and the first one takes its place.</returns>
    public bool TryGetBoxVisualByID(string id, out RewardBoxVisual visual)
    {
        var found = Items.FirstOrDefault(item => item.BoxID.Equals(id, StringComparison.OrdinalIgnoreCase));
        if (found is null)
        {
            Application.Log.Error($"No box visuals with name '{id}'.");
        }

        visual = found ?? Items[0];
        return found is not null;
    }

    protected override IEnumerable<RewardBoxVisual> CreateItems() =>
    [
        new("big", Chest.Red),
        new("small", Chest.Wood),
        new("coin", Chest.White),
        new("midCityRandom", Chest.Blue),
        new("midCityCue", Chest.Purple),
    ];
}

public sealed class RewardBoxVisual : CollectionItem<RewardBoxVisual>
{
    public RewardBoxVisual(string boxId, Chest chest) => (name, Sprite) = (boxId, new(chest, new(256)));

    public static RewardBoxVisual Big => Find();

    public static RewardBoxVisual Small => Find();

    public static RewardBoxVisual Coin => Find();

    public static RewardBoxVisual MidCityRandom => Find();

    public static RewardBoxVisual MidCityCue => Find();

    public string BoxID => name;

    public Sprite Sprite { get; }

    /// <summary>
    /// The compiler fills in the name of the calling property, and its first letter is lowered:
    /// MidCityCue looks for "midCityCue". Call it without an argument, directly from the property.
    /// </summary>
    private static RewardBoxVisual Find([CallerMemberName] string name = "") => Values[char.ToLowerInvariant(name[0]) + name[1..]];
}
