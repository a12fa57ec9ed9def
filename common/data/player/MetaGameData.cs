using Korvelin.Economy.Lives;
using Rackmoor;
using Rackmoor.Highscores;
using Rackmoor.Variables;
using static Korvelin.Rackmoor.PlayerDataService;

namespace Korvelin.Rackmoor;

/// <summary>What the player has reached in each level and collected, and when he last played.</summary>
public sealed class MetaGameData : IRecord
{
    private readonly List<int> earnedCrownsData = [];

    /// <summary>Days in a row on which the player has fetched the daily bonus.</summary>
    public int ConsecutiveDailyBonusCount { get; private set; }

    public DateTime LastDisplayedDailyBonus { get; private set; }

    public DateTime LastPlayedSessionDateTimeVariable { get; private set; }

    public bool SecondSessionFreeDailyBonusConsumed { get; private set; }

    public ServerCooldownData FacebookShareCooldown { get; } = new();

    public ServerCooldownData WhatsAppShareCooldown { get; } = new();

    public LivesServiceData LivesServiceData { get; } = new();

    public HighscoreData HighscoreData { get; } = new();

    /// <summary>Cities whose prize for all their levels was fetched.</summary>
    public CollectedCitiesRewards CollectedCitiesRewards { get; } = new();

    /// <summary>Cities whose prize for all their stars was fetched.</summary>
    public CollectedCitiesRewards CollectedStarsCitiesRewards { get; } = new();

    public ToursData ToursData { get; } = new();

    public StarRoadData StarRoadData { get; } = new();

    public MidCityRewardCollection MidCityRewardCollection { get; } = new();

    public ProgressiveVideoRewardsData ProgressiveVideoRewardsData { get; } = new();

    public UnlockingLevel UnlockingLevel { get; } = new();

    public LevelAttemptsData LevelsAttemptsData { get; } = new();

    public RatePopupData RatePopupData { get; } = new();

    public SealedRecord TournamentsPersistentData { get; } = new();

    public bool HasLastDailyBonusDateTime => LastDisplayedDailyBonus != default;

    public bool HasLastPlayedSessionDate => LastPlayedSessionDateTimeVariable != default;

    public void NameFields(RecordFields fields)
    {
        ConsecutiveDailyBonusCount = fields.Value("consecutiveDailyBonusCount", ConsecutiveDailyBonusCount);
        LastDisplayedDailyBonus = fields.Value("lastDisplayedDailyBonus", LastDisplayedDailyBonus);
        LastPlayedSessionDateTimeVariable = fields.Value("lastPlayedSessionDateTimeVariable", LastPlayedSessionDateTimeVariable);
        SecondSessionFreeDailyBonusConsumed = fields.Value("secondSessionFreeDailyBonusConsumed", SecondSessionFreeDailyBonusConsumed);
        fields.Record("facebookShareCooldown", FacebookShareCooldown);
        fields.Record("whatsAppShareCooldown", WhatsAppShareCooldown);
        fields.Record("livesServiceData", LivesServiceData);
        fields.Record("highscoreData", HighscoreData);
        fields.Record("collectedCitiesRewards", CollectedCitiesRewards);
        fields.Record("collectedStarsCitiesRewards", CollectedStarsCitiesRewards);
        fields.Record("toursData", ToursData);
        fields.Record("starRoadData", StarRoadData);
        fields.Record("midCityRewardCollection", MidCityRewardCollection);
        fields.Record("progressiveVideoRewardsData", ProgressiveVideoRewardsData);
        fields.Record("unlockingLevel", UnlockingLevel);
        fields.Record("levelsAttemptsData", LevelsAttemptsData);
        fields.Collection("earnedCrownsData", earnedCrownsData);
        fields.Record("ratePopupData", RatePopupData);
        fields.Sealed("tournamentsPersistentData", TournamentsPersistentData);
    }

    public void SetConsecutiveDailyBonus(int count) => ConsecutiveDailyBonusCount = Changed(count);

    public void IncreaseConsecutiveDailyBonus() => SetConsecutiveDailyBonus(ConsecutiveDailyBonusCount + 1);

    public void ResetConsecutiveDailyBonus() => SetConsecutiveDailyBonus(0);

    public void SetLastDisplayedDailyBonus(DateTime date) => LastDisplayedDailyBonus = Changed(date);

    public void SetLastPlayedSessionDate(DateTime date) => LastPlayedSessionDateTimeVariable = Changed(date);

    public void SetFreeSecondSessionDailyBonusConsumed() => SecondSessionFreeDailyBonusConsumed = Changed(true);

    public int GetTotalCrows() => earnedCrownsData.Count;

    public bool HasCrownForLevel(int levelNumber) => earnedCrownsData.Contains(levelNumber);

    public void AddCrownForLevel(int levelNumber) => earnedCrownsData.Add(Changed(levelNumber));

    public void RemoveCrownFromLevel(int levelNumber) => earnedCrownsData.Remove(Changed(levelNumber));
}
