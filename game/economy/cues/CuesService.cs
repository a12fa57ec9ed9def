using System.Diagnostics.CodeAnalysis;

namespace Rackmoor;

/// <summary>Knows the cues, the one that the player plays with, and those that he likes best.</summary>
[DebuggableClass("Cues Service")]
public sealed partial class CuesService : BootstrapServiceBase<CuesService>
{
    /// <summary>Lessons wait for it.</summary>
    public ScriptableEvent onEnteredCueRoom = new();

    private CueData[] cues = [];

    /// <summary>Gets the cue that the player holds now.</summary>
    public event Action<CueData>? OnCueInUseChangedEvent;

    /// <summary>Gets a cue, and whether it is a favourite from now on.</summary>
    public event Action<CueData, bool>? OnCueFavoriteChangedEvent;

    /// <summary>All that there are in this world, the weakest first.</summary>
    public static IReadOnlyList<CueData> CuesData => Instance.cues;

    public int CurrentAimBoost => CueVariables.Instance.currentAimBoost.Value;

    /// <summary>The player's own cue is one that only a newer game knows, on another computer of his. Another is in his hand, and his choice stays.</summary>
    public bool IsStandInEquipped { get; private set; }

    public CueData? EquippedCueData => CueVariables.Instance.currentCueData.Value;

    private static ProfileData Profile => PlayerDataService.Instance.PlayerData.Profile;

    public static bool TryGetCueDataByProductId(string? productId, [NotNullWhen(true)] out CueData? cue)
    {
        cue = Array.Find(Instance.cues, item => item.CueProductId == productId);
        return cue is not null;
    }

    /// <summary>The first cue that this bundle gives.</summary>
    public static bool TryGetCueDataByBundleKey(string bundleKey, [NotNullWhen(true)] out CueData? cue)
    {
        cue = null;
        return EconomyWrapper.GetBundle(bundleKey)?.Products.FirstOrDefault(product => product.Type == "cue") is { } product
            && TryGetCueDataByProductId(product.TextId, out cue);
    }

    public override void Initialize() => DebugMenu.RegisterDebuggableObject(this);

    /// <summary>Takes the cues as the content lists them, and puts the player's own into his hand.</summary>
    public Task LoadCuesAsync()
    {
        UnloadAllCueSprites();
        cues = [.. CueData.Values.Items.Where(cue => cue.IsAvailable).Order()];
        IsStandInEquipped = !TryGetCueDataByProductID(Profile.CurrentCueProductID, out var own);
        if (IsStandInEquipped)
        {
            CueVariables.Instance.currentCueData.Value = own;
        }
        else
        {
            Hold(own);
        }

        return Task.CompletedTask;
    }

    /// <summary>For who must show some cue: the first one stands in for one that is gone.</summary>
    public bool TryGetCueDataByProductID(string? productId, out CueData cue)
    {
        var isKnown = TryGetCueDataByProductId(productId, out var found);
        cue = found ?? cues[0];
        return isKnown;
    }

    public CueData GetRandomCueData() => cues.PickRandom();

    public bool TryGetCueInUse([NotNullWhen(true)] out CueData? cue)
    {
        cue = EquippedCueData;
        return cue is not null;
    }

    public bool IsCueInUse(CueData cue) => EquippedCueData?.CueProductId == cue.CueProductId;

    /// <summary>Takes it into the player's hand, for good.</summary>
    public void SetCurrentCue(CueData cue)
    {
        if (Profile.CurrentCueProductID != cue.CueProductId || !IsCueInUse(cue))
        {
            Hold(cue);
            OnCueInUseChangedEvent?.Invoke(cue);
        }
    }

    public bool IsOnFavoriteList(CueData cue) => Profile.IsFavoriteCue(cue.CueProductId);

    public void AddCueToFavorites(CueData cue)
    {
        if (!IsOnFavoriteList(cue))
        {
            Profile.AddCueToFavorites(cue.CueProductId);
            OnCueFavoriteChangedEvent?.Invoke(cue, true);
        }
    }

    public void RemoveCueFromFavorites(CueData cue)
    {
        if (IsOnFavoriteList(cue))
        {
            Profile.RemoveCueFromFavorites(cue.CueProductId);
            OnCueFavoriteChangedEvent?.Invoke(cue, false);
        }
    }

    public void UnloadAllCueSprites() => Array.ForEach(cues, cue => cue.UnloadSprite());

    protected override void OnWake() => Application.Assets.LoadAll(this);

    private void Hold(CueData cue)
    {
        IsStandInEquipped = false;
        Profile.SetCurrentCueIdentifier(cue);
        CueVariables.Instance.currentCueData.Value = cue;
    }
}
