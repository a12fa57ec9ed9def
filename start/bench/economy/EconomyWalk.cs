/*
 * Takes one player through the world until it is finished or 60 days are over. Go runs each day:
 * bonus, videos, up to twelve matches, then the tournament prize from the caller's function. Play
 * draws a recorded try for the current level, and IsWonWithHelp decides whether boosters and
 * purchases turn it into a win; prizes and perhaps a new cue follow. Level, stars and wallet live
 * in shared services, so the player must be reset before a walk is created, and walks must not
 * overlap.
 */
using Korvelin.Rackmoor;
using Rackmoor.Levels;
using Runa;

namespace Rackmoor.Start;

/// <summary>One player on his way through the world, from the first level to the last. His matches were played before.</summary>
/// <param name="tries">How others of his kind fared in each level.</param>
internal sealed class EconomyWalk(LevelTry[][] tries)
{
    private const int MatchesADay = 12;
    private const int MostDays = 60;
    private const int LadderVideos = 5;
    private const int FirstLevelWithLadder = 10;
    private const int MostExtraCards = 2;
    /// <summary>
    /// What has to remain after the purchase, not the price: a cue for 1,000 coins needs 1,400 in
    /// the purse.
    /// </summary>
    private const int CoinsAfterCue = 400;
    private const int CoinsAfterUndo = 300;

    private readonly Purse purse = new();
    private readonly FailsCounterRule fails = new();
    private readonly DifficultySegmentationRule help = new();
    /// <summary>
    /// Losses since the last win. They carry over to the next day, and decide how much help he
    /// accepts.
    /// </summary>
    private int lossesOfLevel;
    private bool hasWatchedForShot;
    private int extraCards;

    public int Days { get; private set; }

    public int Matches { get; private set; }

    public double Seconds { get; private set; }

    /// <summary>He wanted to buy shots and could not.</summary>
    public bool WasShort { get; private set; }

    public int CuesWon { get; private set; }

    /// <summary>Cues that were weaker than his own when he won them.</summary>
    public int WeakerCuesWon { get; private set; }

    /// <summary>Each with the level before which he bought it.</summary>
    public Dictionary<string, int> CuesBought { get; } = [];

    /// <summary>
    /// Income is not logged: what he spent and what is left add up to it, the starting wallet
    /// included.
    /// </summary>
    public long Coins => purse.SpentCoins + Purse.Coins;

    public double Boosters => purse.UsedBoosters + Purse.LeftBoosters;

    private static PlayerData Player => PlayerDataService.Instance.PlayerData;

    private static WorldLayoutData World => WorldLayoutService.Instance.WorldLayoutData!;

    /// <summary>
    /// Counted from 0. After the last win it is one past World.LastLevelIndex, which ends the walk.
    /// </summary>
    private static int Level => Player.Profile.MaximumUnlockedLevelIndex;

    /// <summary>
    /// Each read tosses the coin again, so conditions ask it last, when nothing else stands against
    /// it.
    /// </summary>
    private static bool HasLuck => Application.Random.Next(2) == 0;

    /// <param name="passTournament">Brings the day's tournament to its end, and its prize.</param>
    public void Go(Func<RewardData?> passTournament)
    {
        // The limit of days ends the walk of a player who is stuck on a level.
        while (Level <= World.LastLevelIndex && Days < MostDays)
        {
            Days++;
            hasWatchedForShot = false;
            extraCards = 0;
            Take(DailyBonusRewardHandler.GetReward(DailyBonusRewardHandler.GetBoxName(Days)));
            WatchVideos();
            for (var i = 0; i < MatchesADay && Level <= World.LastLevelIndex; i++)
            {
                Play();
            }

            if (passTournament() is { } prize)
            {
                Take(prize);
            }
        }
    }

    private void WatchVideos()
    {
        // The first unlucky toss ends the ladder for the day: half of the days reach step 1, one
        // in 32 all five.
        for (var step = 1; step <= LadderVideos && Level >= FirstLevelWithLadder && HasLuck; step++)
        {
            ProgressiveVideoRewardsRewardHandler.TryGetRewardsForStep(step, out var prizes);
            prizes.ForEach(prize => Take(CreateReward(prize)));
        }
    }

    private static RewardData CreateReward(ProgressiveVideoRewardsPrize prize)
    {
        if (MysteryBoxesService.IsBox(prize.Reward))
        {
            return ProgressiveVideoRewardsRewardHandler.CreateBox(prize.Reward);
        }

        var reward = new RewardData(TransactionsContextKeys.PROGRESSIVE_REWARDS);
        if (prize.Reward == ProductIds.Coins)
        {
            reward.SetCoins(prize.Amount);
        }
        else
        {
            reward.AddProduct(prize.Reward, prize.RewardBundleID, prize.Amount);
        }

        return reward;
    }

    private void Play()
    {
        // Comes first, because it looks at the level that is about to be played.
        OpenChest();
        var level = Level;
        var match = tries[level][Application.Random.Next(tries[level].Length)];
        Matches++;
        Seconds += match.Seconds;
        // Both rules hear of the match before IsWonWithHelp reads the extra shots from
        // TurnVariables.
        help.OnMatchStart();
        fails.OnMatchStart();
        // Coins from pockets count in lost matches too, and come early enough to pay for help in
        // this one.
        CollectFromPockets(match.Rewards, World.GetLevel(level)!.CoinEntryCost());
        if (!IsWonWithHelp(match))
        {
            lossesOfLevel++;
            return;
        }

        // A try that was recorded as a loss may have no stars, but once help wins it, it counts as
        // one star at least.
        var stars = Math.Max(1, match.Stars);
        lossesOfLevel = 0;
        fails.OnMatchWon();
        Player.Profile.SetTotalStars(Player.Profile.TotalStars + stars);
        Player.MetaGame.ToursData.SetStars(Array.Find(World.Tours, tour => tour.LastLevelNumber >= level)!.name, level, stars, keepMaximum: true);
        Player.Profile.SetMaximumUnlockedLevel(level + 1);
        CollectPrizes();
        // The level won is counted from 0 and the next one from 1, hence 2 more: after index 4 he
        // buys before level 6. Prizes come first, so that a cue just won counts as his own.
        BuyCue(level + 2);
    }

    /// <summary>He takes a first loss. The next time he plays with what he has, and buys more when he is near or annoyed.</summary>
    private bool IsWonWithHelp(LevelTry match)
    {
        var turns = match.Limit + TurnVariables.Instance.difficultySegmentationShots.Value;
        // The first try of a level is judged without any booster, so nothing is taken from the
        // purse.
        if (lossesOfLevel == 0)
        {
            return match.IsWonWith(turns);
        }

        // Each of them spares him about a turn.
        turns += ((string[])[ProductIds.AimBoost, ProductIds.Reposition, ProductIds.Undo]).Count(purse.Use);
        // A video gives one turn, at most once a day, and is watched only if the boosters above
        // were not enough.
        if (!match.IsWonWith(turns) && !hasWatchedForShot && HasLuck)
        {
            hasWatchedForShot = true;
            turns++;
        }

        UseShots();
        // With a single ball left he buys an undo and uses it at once, but only if 300 coins
        // remain after the price.
        if (!match.IsWonWith(turns) && match.BallsLeft == 1 && purse.Buy("buy_undo", CoinsAfterUndo) && purse.Use(ProductIds.Undo))
        {
            turns++;
        }

        // Two earlier losses are needed, so this begins with the third try of a level, and with at
        // most three balls left.
        if (!match.IsWonWith(turns) && lossesOfLevel > 1 && match.BallsLeft <= 3)
        {
            // The purchase is tried even if he was short before, since this operator evaluates
            // both sides. Once set, the mark stays for the whole walk.
            WasShort |= !purse.Buy("buy_shots");
            UseShots();
        }

        return match.IsWonWith(turns);

        void UseShots()
        {
            // Stops at the win or when the stock is empty: two turns short with five shots, he
            // uses two; with one shot, he uses it and still loses.
            while (!match.IsWonWith(turns) && purse.Use(ProductIds.ExtraShots))
            {
                turns++;
            }
        }
    }

    private static void CollectFromPockets(IReadOnlyList<string> rewards, long entryCost)
    {
        var coins = new RewardData(TransactionsContextKeys.POCKET_REWARD);
        // Seven and a half times the entry is reckoned in whole coins, rounded down: an entry of
        // 25 gives 187. Rewards other than coins add nothing here.
        coins.SetCoins(rewards.Sum(reward => reward switch
        {
            PocketRewardIds.Coins5Entry => 5 * entryCost,
            PocketRewardIds.Coins7_5Entry => 15 * entryCost / 2,
            PocketRewardIds.Coins10Entry => 10 * entryCost,
            _ => 0,
        }));
        coins.AddToThePlayer();
    }

    private void OpenChest()
    {
        // Marked as collected below, because this runs before each try and a lost level comes up
        // again.
        if (MidCityRewardManager.HasAvailableRewardOnLevel(Level + 1))
        {
            Take(MidCityRewardManager.CreateBox(Level + 1));
            Player.MetaGame.MidCityRewardCollection.SetRewardCollected(Level + 1);
        }
    }

    private void CollectPrizes()
    {
        // The list is fixed before the first award, as the loop changes the collected prizes that
        // the filter asks for.
        foreach (var prize in StarRoadSystem.Instance!.Prizes!.Where(prize => prize.minStarsToUnlock <= Player.Profile.TotalStars && !StarRoadSystem.IsPrizeCollected(prize.id)).ToArray())
        {
            // Read before the award; afterwards the last cue could be the new one, compared with
            // itself. This award bypasses Take, so the cue is noted here.
            var own = Purse.Cues[^1];
            EconomyWrapper.AwardBundle(prize.qelBundleKey, TransactionsContextKeys.STAR_ROAD);
            Player.MetaGame.StarRoadData.SetStarRoadCollectedPrizeId(prize.id);
            if (prize.IsCue)
            {
                NoteCue(own, prize.qelProductId);
            }
        }

        foreach (var city in CityPolaroidData.CreateAll(World))
        {
            CityReward.Collect(city);
        }
    }

    private void Take(RewardData reward)
    {
        var before = Purse.Cues;
        reward.AddToThePlayer();
        // At most two extra cards a day. The card goes straight to the player and not through
        // Take, so it cannot bring another card.
        if (reward is RewardBoxData { RewardType: BoxRewardType.Random } && extraCards < MostExtraCards && HasLuck)
        {
            extraCards++;
            var card = new RewardBoxData(BoxRewardType.Random, TransactionsContextKeys.EXTRA_CARD);
            card.AddConsumables(DailyBonusRewardHandler.GetRandomConsumables(1));
            card.AddToThePlayer();
        }

        // Comparing with the list from before finds new cues in any kind of reward, without
        // looking into it.
        foreach (var cue in Purse.Cues.Except(before))
        {
            NoteCue(before[^1], cue.CueProductId);
        }
    }

    private void NoteCue(CueData own, string won)
    {
        CuesWon++;
        // A cue of equal strength, or one that the service does not know, counts as won but not as
        // weaker.
        WeakerCuesWon += CuesService.TryGetCueDataByProductId(won, out var cue) && cue.AggregatedValue < own.AggregatedValue ? 1 : 0;
    }

    /// <summary>The cheapest that the shop shows him and that is better than his own.</summary>
    private void BuyCue(int level)
    {
        // The cues run from weakest to strongest, so he must own at least one, and the last is his
        // best.
        var own = Purse.Cues[^1].AggregatedValue;
        // Cues with a deal, above the level he has reached or without a coin price are left out.
        // The product id loses its first four characters to form the name in the transaction.
        var better = CuesService.CuesData
            .Where(cue => cue.AggregatedValue > own && CuesService.Instance.GetSale(cue) is { Deal: null } sale && sale.Level <= Level + 1)
            .Select(cue => (Name: cue.CueProductId[4..], Price: EconomyWrapper.CoinPrice($"buy_cue_{cue.CueProductId[4..]}")))
            .Where(cue => cue.Price > 0)
            .OrderBy(cue => cue.Price).FirstOrDefault();
        // If nothing is better, the default tuple has a null name and the pattern fails. Too few
        // coins for a cue do not set WasShort, which is about shots only.
        if (better.Name is { } name && purse.Buy($"buy_cue_{name}", CoinsAfterCue))
        {
            CuesBought[name] = level;
        }
    }
}
