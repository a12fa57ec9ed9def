using System.Collections.Immutable;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How a player comes by a cue, and the groups in which he finds it.</summary>
public enum CueCategory
{
    /// <summary>Only a group: no cue is his own from the start.</summary>
    Owned,
    Standard,
    Rental,
}

public static class CueCategoryExtensions
{
    /// <summary>The groups from the first to the last.</summary>
    public static readonly ImmutableArray<CueCategory> InDisplayOrder = [.. Enum.GetValues<CueCategory>().OrderBy(GetDisplayOrder)];

    public static int GetDisplayOrder(this CueCategory category) => category switch
    {
        CueCategory.Owned => 0,
        CueCategory.Rental => 1,
        CueCategory.Standard => 2,
        _ => int.MaxValue,
    };

    public static LocalizedKey GetLocalizedKey(this CueCategory category) => new($"cue_category_{category.ToString().ToLowerInvariant()}");
}
