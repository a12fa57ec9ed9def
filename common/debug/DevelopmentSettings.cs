/*
 * Each switch is built once with its default, masks it as a number and gives it back as a bool
 * when it is read. The fields are static, so the whole process shares them, and GetEncryptor must
 * work by the time the first one is touched.
 */
namespace Rackmoor;

/// <summary>Switches with which developers make the game skip or force something. All are off, and stay off.</summary>
public static class DevelopmentSettings
{
    public static readonly DevelopmentSetting UnlockAllLevels = new(false);
    public static readonly DevelopmentSetting NeverEnoughCoins = new(false);
    public static readonly DevelopmentSetting NeverEnoughConsumables = new(false);
    public static readonly DevelopmentSetting NeverShowInterstitialOnEditor = new(false);
    public static readonly DevelopmentSetting AlwaysUseNewControls = new(false);
    public static readonly DevelopmentSetting AlwaysUseClassicControls = new(false);
    public static readonly DevelopmentSetting NeverShowPromos = new(false);
    public static readonly DevelopmentSetting NeverShowCrownAnimation = new(false);
    public static readonly DevelopmentSetting AlwaysUseUltraGuidelineExtension = new(false);
    public static readonly DevelopmentSetting NeverShowRatePopup = new(false);
    public static readonly DevelopmentSetting NeverShowMidCityRewards = new(false);
    public static readonly DevelopmentSetting NeverShowRewardedVideos = new(false);
    public static readonly DevelopmentSetting NeverGetOutOfTurns = new(false);
    public static readonly DevelopmentSetting EnsureUnlockedTournaments = new(false);
    public static readonly DevelopmentSetting ConnectivityAlwaysOffline = new(false);
    public static readonly DevelopmentSetting ConnectivityAlwaysForceCheck = new(false);
}

/// <summary>Holds its state masked, so that no player finds it in memory.</summary>
public sealed class DevelopmentSetting(bool defaultValue)
{
    /// <summary>
    /// Masked once, at construction: false goes in as 0, true as 1. No member assigns it again, so
    /// the default decides every later read.
    /// </summary>
    private readonly MaskedNumber runtimeValue = Encryptor.GetEncryptor().Mask(defaultValue ? 1 : 0);

    /// <summary>
    /// Unmasked anew on each read, so GetEncryptor must then return one that can undo the earlier
    /// mask. Any number but 1 counts as off.
    /// </summary>
    public bool Value => Encryptor.GetEncryptor().Unmask(runtimeValue) == 1;

    /// <summary>
    /// Lets a condition name the switch itself, without Value. A null setting throws here instead
    /// of counting as off.
    /// </summary>
    public static implicit operator bool(DevelopmentSetting setting) => setting.Value;
}
