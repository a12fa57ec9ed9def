using System.Collections;
using System.Diagnostics.CodeAnalysis;
using Korvelin.Configuration;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>The road on which the player's stars lead him from prize to prize. It spends no stars.</summary>
public sealed partial class StarRoadSystem : SingletonDataAsset<StarRoadSystem>
{
    public StarRoadSettingsEntityObserver starRoadSettingsEntityObserver = new() { entityKey = "default" };

    /// <summary>The bundle of the prize that the player has reached last.</summary>
    public StringVariable productUnlocked = new();

    /// <summary>The player looks at the road.</summary>
    public BoolVariable isStarRoadMenuOpen = new();

    /// <summary>A prize was fetched: whoever shows the road shows it anew, and takes this back.</summary>
    public BoolVariable shouldRefreshStarRoad = new();

    /// <summary>The road comes into view.</summary>
    public ScriptableEvent startEvent = new();

    /// <summary>The pictures on the map's button.</summary>
    public Blueprint[] starRoadPrizesBlueprints = StarRoadSagaMapPrizeVisualRepresentation.CreateBlueprints();

    private readonly HashSet<int> unlockedPrizes = [];
    private Dictionary<string, int> cueUnlockRequirements = [];

    public static int TotalStarsWon => PlayerDataService.Instance.PlayerData.Profile.TotalStars;

    /// <summary>In the order in which the player reaches them; null until the road is loaded.</summary>
    public StarRoadPrize[]? Prizes { get; private set; }

    private static StarRoadData Record => PlayerDataService.Instance.PlayerData.MetaGame.StarRoadData;

    public static bool IsPrizeCollected(int prizeId) => Record.IsStarRoadPrizeCollected(prizeId);

    public static string GetPrizeName(StarRoadPrize prize) => new LocalizedKey(prize.displayNameLocalizedKey).FormatLocalized(prize.displayNameParam);

    public bool TryGetPrizeBlueprintByName(string? name, [NotNullWhen(true)] out Blueprint? blueprint)
    {
        blueprint = Array.Find(starRoadPrizesBlueprints, candidate => candidate.name == name);
        return blueprint is not null;
    }

    public IEnumerator Load()
    {
        LoadPrizesFromConfiguration();
        yield break;
    }

    /// <summary>Leaves out a prize that gives nothing, and one that lies where another one lies already.</summary>
    public void LoadPrizesFromConfiguration()
    {
        // Whatever the tables hold, there is a road from now on.
        Prizes = [];
        cueUnlockRequirements = [];
        var road = starRoadSettingsEntityObserver.Entity.StarRoadId;
        var roadId = ConfigurationService.Get<StarRoads>().Values.FirstOrDefault(row => row.Key == road)?.Id;
        var prizes = new SortedList<int, StarRoadPrize>();
        foreach (var row in ConfigurationService.Get<PrizesByStarRoad>().Values.Where(row => row.StarRoadId == roadId))
        {
            if (ConfigurationService.Get<StarRoadPrizes>().TryGetValue(row.StarRoadPrizeId, out var prize)
                && EconomyWrapper.GetBundle(prize.QelBundleKey) is { } bundle
                && prizes.TryAdd(row.MinStarsToUnlock, Join(row, prize)))
            {
                foreach (var cue in bundle.Products.Where(product => product.Type == "cue"))
                {
                    cueUnlockRequirements[cue.TextId] = row.MinStarsToUnlock;
                }
            }
        }

        Prizes = [.. prizes.Values];
        CuesService.Instance.GetStarRequirements = cue => GetStarRequirementsForCue(cue.CueProductId);
        GameplayService.Instance.FindStarPrize = stars => Prizes.LastOrDefault(prize => IsReached(prize) && prize.minStarsToUnlock > TotalStarsWon - stars).qelBundleKey;
        unlockedPrizes.Clear();
        unlockedPrizes.UnionWith(Prizes.Where(IsReached).Select(prize => prize.id));
    }

    /// <summary>An empty prize for an id that is not on the road.</summary>
    public StarRoadPrize GetPrize(int prizeId) => Prizes?.FirstOrDefault(prize => prize.id == prizeId) ?? default;

    /// <summary>The first prize that the player has not fetched, and how many stars lie between it and the one before. Behind the road's end the last prize, and 0.</summary>
    public (StarRoadPrize Prize, int StarsSpan) GetNextCollectibleOrLockedPrize()
    {
        var (prizes, next) = (Prizes ?? [], FindNextPrize());
        return next < 0 ? (prizes.LastOrDefault(), 0) : (prizes[next], prizes[next].minStarsToUnlock - (next == 0 ? 0 : prizes[next - 1].minStarsToUnlock));
    }

    /// <summary>The place on the road of the first prize that the player has not fetched; -1 behind its end.</summary>
    public int FindNextPrize() => Array.FindIndex(Prizes ?? [], prize => !IsReached(prize) || !IsPrizeCollected(prize.id));

    public bool HasPrizeToCollect()
    {
        if (Prizes is null)
        {
            LoadPrizesFromConfiguration();
        }

        return Prizes!.Any(IsCollectable);
    }

    /// <summary>So many lie in the prizes that the player can fetch.</summary>
    public long GetWaitingCoins() => (Prizes ?? []).Where(IsCollectable).Sum(prize => EconomyWrapper.GetBundle(prize.qelBundleKey)!.GetAmount(EconomyWrapper.CoinProduct()!));

    /// <summary>The player's first prize waits for him, and nothing else.</summary>
    public bool IsOnlyFirstPrizeAvailableToCollect() =>
        Prizes is [var first, .. var others] && IsCollectable(first) && !others.Any(IsReached);

    /// <summary>0 for a cue that is not to be had for stars.</summary>
    public int GetStarRequirementsForCue(string productId) => cueUnlockRequirements.GetValueOrDefault(productId);

    /// <summary>The road comes into view.</summary>
    public void OnStart()
    {
        startEvent.Trigger();
        var profile = PlayerDataService.Instance.PlayerData.Profile;
        profile.OnTotalStarsChangedEvent -= OnTotalStarsValueChange;
        profile.OnTotalStarsChangedEvent += OnTotalStarsValueChange;
    }

    public void OnTotalStarsValueChange(int total)
    {
        foreach (var prize in Prizes ?? [])
        {
            if (prize.minStarsToUnlock <= total && unlockedPrizes.Add(prize.id))
            {
                productUnlocked.Value = prize.qelBundleKey;
            }
        }
    }

    protected override void OnWake()
    {
        base.OnWake();
        Application.Assets.LoadAll(this);
    }

    private static bool IsReached(StarRoadPrize prize) => TotalStarsWon >= prize.minStarsToUnlock;

    private static bool IsCollectable(StarRoadPrize prize) => IsReached(prize) && !IsPrizeCollected(prize.id);

    private static StarRoadPrize Join(PrizesByStarRoadEntity row, global::StarRoadPrize prize) => new(
        row.Id,
        row.MinStarsToUnlock,
        prize.DisplayNameLocalizedKey,
        row.DisplayNameParam,
        row.Quantity,
        prize.VisualBlueprint,
        prize.SagaMapVisualBlueprint,
        prize.QelBundleKey,
        prize.QelProductId);
}
