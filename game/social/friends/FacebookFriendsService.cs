/*
 * Keeps the player's friends in one list in memory, with a copy on the device. Initialize reads
 * that copy, and a newer list is fetched when an account gets linked or a caller asks, provided
 * the last success is long enough ago. Server answers, single additions and the emptying at logout
 * all go through AddOrUpdateFriends, which marks the list dirty and raises OnFriendsChangedEvent.
 * The device copy follows when the player data is next saved, through SaveIfDirty.
 */
using System.Diagnostics.CodeAnalysis;
using Korvelin.Configuration;
using Korvelin.Holdry;
using Korvelin.Persistence;
using Korvelin.Rackmoor.AppleSignIn;
using Korvelin.Rackmoor.UI.PlayerComparison;
using Korvelin.User;
using Rackmoor;

namespace Korvelin.Rackmoor.Social;

/// <summary>Knows the player's friends and how far they are. The server tells it, now and then, once he has logged in.</summary>
[DebuggableClass("Facebook Friends Service")]
public sealed class FacebookFriendsService : BootstrapServiceBase<FacebookFriendsService>
{
    private const string StorageKey = "FacebookFriendsKey";
    private const string StorageDomain = "FacebookFriendsServiceDomain";
    private const string LastUpdatedFriendListTimeKey = "LastUpdatedFriendListTimeKey";
    private const string FAKE_FRIEND_FACEBOOK_ID = "4";

    /// <summary>In characters.</summary>
    private const int LongestList = 256 * 1024;

    /// <summary>All friends stand on every level: to see what a crowded map looks like.</summary>
    public bool alwaysAddFriends;

    /// <summary>
    /// In order of arrival, which decides whom TryGetNextFriend and GetFriendsOnLevel pick first.
    /// AddOrUpdateFriends keeps each ID to one entry.
    /// </summary>
    private readonly List<FacebookFriend> friends = [];
    private bool isDirty;
    /// <summary>
    /// In UTC. While it is null, ShouldUpdateFriendsFromServer looks for a time stored on the
    /// device.
    /// </summary>
    private DateTime? lastSuccessfulUpdate;

    public event Action? OnFriendsChangedEvent;

    public static FriendsOnSagaMapSetting Settings => ConfigurationService.Get<FriendsOnSagaMapSettings>()["settings"];

    public bool HasFriends => friends.Count > 0;

    private static DateTime Now => Application.Clock.GetUtcNow().UtcDateTime;

    private static SessionManager SessionManager => StartUp.Instance.sessionManager;

    public override void Initialize()
    {
        PlayerDataService.Instance.OnPlayerDataSavedEvent += SaveIfDirty;
        AppleSignInService.Instance.OnUserLogoutEvent += OnLogout;
        SessionManager.OnNonGuestAccountLinkedWithHoldryEvent += () => UpdateFriendsFromServerAsync().ReportErrors(this);
        LoadCachedFriends();
        DebugMenu.RegisterDebuggableObject(this);
    }

    /// <summary>Does nothing while it is too early to ask again. Without a sound answer all stays as it is.</summary>
    public async Task UpdateFriendsFromServerAsync()
    {
        if (!SessionManager.LinkedWithHoldry || !ShouldUpdateFriendsFromServer())
        {
            return;
        }

        var answer = await HoldryService.GetFriendsAsync();
        // The link is checked again because the player may have logged out while the answer was on
        // its way; his friends must not fill the list that logout has just emptied.
        if (!answer.success || !SessionManager.LinkedWithHoldry || !TryRead(answer.result?.FriendsDataJson, out var told))
        {
            return;
        }

        // Set only after a readable answer, so a failed attempt doesn't start the waiting time. An
        // answer without any text counts as readable and empties the list.
        lastSuccessfulUpdate = Now;
        AddOrUpdateFriends(told, clearLocalData: true);
    }

    public bool ShouldUpdateFriendsFromServer()
    {
        if (lastSuccessfulUpdate is null && PersistenceService.GetNullableValue<long>(LastUpdatedFriendListTimeKey, scope: PersistenceScope.Device) is { } stored)
        {
            lastSuccessfulUpdate = DateTime.FromFileTimeUtc(stored);
        }

        // The interval is in seconds and must be exceeded: with 3600, a success 3600 seconds ago
        // still blocks and 3601 doesn't. Duration drops the sign, so a clock set back by two hours
        // gives 7200 and not -7200, and asking isn't blocked until the clock catches up.
        return lastSuccessfulUpdate is null || (Now - lastSuccessfulUpdate.Value).Duration().TotalSeconds > Settings.UpdateFriendsInterval;
    }

    /// <summary>The player himself is no friend of his.</summary>
    public void AddOrUpdateFriend(FacebookFriend friend) => AddOrUpdateFriends([friend], clearLocalData: false);

    public void AddOrUpdateFriends(IEnumerable<FacebookFriend> list, bool clearLocalData)
    {
        if (clearLocalData)
        {
            friends.Clear();
        }

        // Without a user the right side is null, which matches no ID, and nobody is left out.
        foreach (var friend in list.Where(friend => friend.ID != UserService.User?.UserId))
        {
            if (TryGetFriendByID(friend.ID, out var known))
            {
                // The known object is changed in place, so whoever holds it sees the new progress.
                // If an ID comes twice in one list, the later entry wins.
                known.UpdateData(friend);
            }
            else
            {
                friends.Add(friend);
            }
        }

        isDirty = true;
        // Raised last, when the list is complete, and also when the new data equals the old.
        OnFriendsChangedEvent?.Invoke();
    }

    public bool TryGetFriendByID(string friendID, [NotNullWhen(true)] out FacebookFriend? friend) =>
        (friend = friends.Find(known => known.ID == friendID)) is not null;

    /// <summary>The first one ahead of the player.</summary>
    public bool TryGetNextFriend([NotNullWhen(true)] out FacebookFriend? next)
    {
        var level = PlayerDataService.Instance.PlayerData.Profile.CurrentLevelNumberIndex;
        // First in the order of the list, not the nearest: for a player on 5 with friends on 9 and
        // 6, in that order, it is the one on 9.
        return (next = friends.Find(friend => friend.PublicProgression.MaximumUnlockedLevel > level)) is not null;
    }

    /// <param name="targetLevel">Counts from 0.</param>
    /// <param name="friendsLimit">So many at most.</param>
    public List<FacebookFriend> GetFriendsOnLevel(int targetLevel, int friendsLimit) =>
        [.. friends.Where(friend => alwaysAddFriends || friend.PublicProgression.MaximumUnlockedLevel == targetLevel).Take(friendsLimit)];

    public static void ComparePlayers(FacebookFriend friend) =>
        Popup.Open<PlayerComparisonPopup>(StateIdentifier.PlayerComparisonPopup, popup => popup.CompareToFriend(friend));

    [DebuggableAction("Show Random Comparison")]
    public void ComparePlayerToRandom() => Popup.Open<PlayerComparisonPopup>(StateIdentifier.PlayerComparisonPopup, popup => popup.CompareToRandom());

    /// <summary>
    /// The ID is the same each time, so a second use moves the one fake friend instead of adding
    /// another.
    /// </summary>
    [DebuggableAction("Add Fake Friends on next level")]
    public void AddFakeFriendOnNextLevel() =>
        AddOrUpdateFriend(new("Fake", FAKE_FRIEND_FACEBOOK_ID, PlayerDataService.Instance.PlayerData.Profile.DisplayCurrentLevelNumber));

    /// <summary>They are asked for at the next occasion, however short ago that was.</summary>
    [DebuggableAction("Load Friends on next SagaMap")]
    public void DeleteLastLoadedKey()
    {
        // Both copies of the time have to go: with only the field cleared,
        // ShouldUpdateFriendsFromServer would fetch the stored one again.
        lastSuccessfulUpdate = null;
        PersistenceService.Delete(LastUpdatedFriendListTimeKey, scope: PersistenceScope.Device);
    }

    public void SaveIfDirty()
    {
        if (isDirty)
        {
            Save();
            // Cleared after Save has returned, so that a save that throws is tried again next
            // time.
            isDirty = false;
        }
    }

    public void Save()
    {
        if (lastSuccessfulUpdate is { } time)
        {
            PersistenceService.Set(LastUpdatedFriendListTimeKey, time.ToFileTimeUtc(), scope: PersistenceScope.Device);
        }

        PersistenceService.Set(StorageKey, FacebookFriend.WriteAll(friends), StorageDomain, PersistenceScope.Device);
    }

    /// <summary>
    /// Neither marks the list dirty nor raises the event. AddRange doesn't compare IDs, so the list
    /// must be empty when this is called.
    /// </summary>
    public void LoadCachedFriends()
    {
        if (TryRead(PersistenceService.Get<string>(StorageKey, StorageDomain, PersistenceScope.Device), out var known))
        {
            friends.AddRange(known);
        }
    }

    protected override void OnDestroy() => DebugMenu.UnregisterDebuggableObject(this);

    /// <summary>Whoever logs in next may be somebody else, with other friends.</summary>
    private void OnLogout()
    {
        // This also marks the list dirty, so the next save replaces the former player's friends on
        // the device with an empty list.
        AddOrUpdateFriends([], clearLocalData: true);
        DeleteLastLoadedKey();
    }

    /// <param name="json">Null: there are none.</param>
    /// <param name="read">Who could be read.</param>
    private static bool TryRead(string? json, out List<FacebookFriend> read)
    {
        read = [];
        try
        {
            // Measured before parsing, so that an overlong text costs no work. The exception ends
            // in the catch below, like that for any unreadable text.
            if (json?.Length > LongestList)
            {
                throw new FormatException("These are too many.");
            }

            // ReadAll reads its entries lazily; spreading them into a list here makes their
            // exceptions arise inside the try.
            read = string.IsNullOrEmpty(json) ? [] : [.. FacebookFriend.ReadAll(json)];
            return true;
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            Application.Log.Message($"The list of friends can't be read: {e.Message}");
            return false;
        }
    }
}
