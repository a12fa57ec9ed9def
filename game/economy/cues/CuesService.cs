using System.Diagnostics.CodeAnalysis;

namespace Rackmoor;

/// <summary>The player's cues, and the one in his hand. There is no room to choose them in yet.</summary>
public static class CuesService
{
    public static CueDataVariable CurrentCueData => CueVariables.Instance.currentCueData;

    public static CueData? EquippedCueData => CurrentCueData.Value;

    public static bool IsCueInUse(CueData cue) => EquippedCueData?.CueProductId == cue.CueProductId;

    public static bool IsOnFavoriteList(CueData cue) => false;

    /// <summary>Takes it into the player's hand, for good.</summary>
    public static void SetCurrentCue(CueData cue)
    {
        PlayerDataService.Instance.PlayerData.Profile.SetCurrentCueIdentifier(cue);
        CurrentCueData.Value = cue;
    }

    public static bool TryGetCueDataByProductId(string productId, [NotNullWhen(true)] out CueData? cue)
    {
        cue = CuesData.Instance.Items.FirstOrDefault(item => item.CueProductId == productId);
        return cue is not null;
    }

    /// <summary>The first cue that this bundle gives.</summary>
    public static bool TryGetCueDataByBundleKey(string bundleKey, [NotNullWhen(true)] out CueData? cue)
    {
        cue = null;
        return EconomyWrapper.GetBundle(bundleKey)?.Products.FirstOrDefault(product => product.Type == "cue") is { } product
            && TryGetCueDataByProductId(product.TextId, out cue);
    }
}
