/*
 * Adds the questions about this game's player to those of the base class. Register ties a number
 * to a function that reads the services at the moment of asking, so nothing is cached here.
 * Numbers, parameter types and answer types have to agree with TargetingKey.All: DataAccessReader
 * checks files against that list, and the conditions then unbox the answer to exactly that type.
 * An int question that returned a boxed long would throw in IntUserPropertyInfo.Check.
 */
using System.Globalization;
using Korvelin.ABTest;
using Korvelin.Rackmoor.AppleSignIn;
using Rackmoor;

namespace Korvelin.Rackmoor.Promos;

/// <summary>Tells offers what there is to know of the player: see <see cref="TargetingKey"/>. Each answer is found when it is asked for.</summary>
[DebuggableClass("Offers")]
public sealed class RKMPromoDataAccessDelegate : DataAccessDelegate
{
    /// <summary>
    /// Written as text by the two debug actions, "1" for a payer and "0" for a non payer.
    /// </summary>
    private const string MedianPurchase = "MedianPurchase";

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static EnvironmentSettings Builds => ((EnvironmentVariable)BuildEnvironmentRouter.Instance).Settings;

    private static RuntimeProperties Properties => RuntimeProperties.Instance;

    [DebuggableAction("Set User To Payer")]
    public void SetUserToPayer()
    {
        Properties.SetStringUserProperty(MedianPurchase, "1");
        DebugMenu.Instance?.Log("User is now defined as payer");
    }

    [DebuggableAction("Set User To Non Payer")]
    public void SetUserToNonPayer()
    {
        Properties.SetStringUserProperty(MedianPurchase, "0");
        DebugMenu.Instance?.Log("User is now defined as non payer");
    }

    protected override void Register()
    {
        // Brings in version, platform and random number; their numbers can't be used again below.
        base.Register();
        // The index counts from 0 and files count levels from 1: index 8 answers 9.
        RegisterMethod(10, _ => Player.Profile.MaximumUnlockedLevelIndex + 1);
        // An empty id gives position -1, which GetUserIdCharacter answers with -1.
        RegisterMethod(20, _ => GetUserIdCharacter(Player.VandrelUserID.Length - 1));
        RegisterMethod(30, position => GetUserIdCharacter((int)position[0]));
        RegisterMethod(70, _ => GetAmount(ProductIds.Coins));
        RegisterMethod(80, product => GetAmount((string)product[0]));
        RegisterMethod(90, cue => EconomyWrapper.HasProduct((string)cue[0]));
        RegisterMethod(110, _ => Player.Options.Language ?? "");
        RegisterMethod(120, _ => AppleSignInService.Instance.IsLoggedIn ? "apple" : "guest");
        RegisterMethod(130, _ => Builds.PlayerBuildNumber);
        RegisterMethod(140, _ => Builds.ContentBuildNumber);
        RegisterMethod(150, _ => Player.Profile.CurrentLevelNumberIndex + 1);
        RegisterMethod(160, _ => Player.Profile.FailsCounter);
        RegisterMethod(170, test => ABTestService.GetActiveUserGroup((string)test[0]));
        RegisterMethod(180, _ => GetEntryFee(Player.Profile.MaximumUnlockedLevelIndex));
        RegisterMethod(190, _ => GetEntryFee(Player.Profile.CurrentLevelNumberIndex));
        RegisterMethod(200, _ => LivesService.Instance.HasInfiniteLivesModifier);
        RegisterMethod(220, _ => GetDaysSinceDeal());
        // Text that is no whole number, such as "2.5", answers 0, the same as a missing property.
        RegisterMethod(400, name => int.TryParse(GetProperty(name, "0"), CultureInfo.InvariantCulture, out var number) ? number : 0);
        // The invariant culture reads "0.5" alike whatever the language of the device.
        RegisterMethod(410, name => float.TryParse(GetProperty(name, "0"), CultureInfo.InvariantCulture, out var number) ? number : 0f);
        RegisterMethod(420, name => GetProperty(name, "default"));
        // Anything but "true", in upper or lower case, counts as false; "1" does too.
        RegisterMethod(430, name => GetProperty(name, "false").Equals("true", StringComparison.OrdinalIgnoreCase));
    }

    /// <summary>
    /// Answers the character's code and not its digit: '7' gives 55. A position outside the id
    /// gives -1, which no character has.
    /// </summary>
    private static int GetUserIdCharacter(int position) => position >= 0 && position < Player.VandrelUserID.Length ? Player.VandrelUserID[position] : -1;

    /// <summary>
    /// The cap comes before the cast, so that an amount beyond int.MaxValue answers int.MaxValue
    /// instead of wrapping round.
    /// </summary>
    private static int GetAmount(string product) => (int)Math.Min(EconomyWrapper.GetProductAmountInWallet(product), int.MaxValue);

    /// <summary>
    /// Answers 0 when the layout isn't loaded, has no such level or names no cost. It takes the
    /// index from 0, unlike the level questions.
    /// </summary>
    private static int GetEntryFee(int level) => (int)(WorldLayoutService.Instance.WorldLayoutData?.GetLevel(level)?.CoinEntryCost() ?? 0);

    /// <summary>Since the last one began: 0 while one is there, a great number when none ever was.</summary>
    private static int GetDaysSinceDeal()
    {
        var deals = PromoSystem.PromoSystem.Instance.Offers.Where(offer => offer.Config.FamilyId == "deals").ToArray();
        // Whole days, rounded down: 302,400 seconds since the latest activation are 3 days. With
        // no deals at all, -1 stands in for that time, and the result is about the number of days
        // since 1970.
        return deals.Any(deal => deal.IsOpen) ? 0 : (int)((PromoManager.CurrentTimestamp - deals.Select(deal => deal.LastActivationTimestamp).DefaultIfEmpty(-1).Max()) / 86_400);
    }

    private static string GetProperty(object[] name, string missing) => Properties.GetStringProperty((string)name[0], missing) ?? missing;
}
