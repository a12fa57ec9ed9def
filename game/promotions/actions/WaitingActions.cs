namespace Korvelin.PromoSystem;

/// <summary>Actions to which the answer comes later, perhaps after the next start.</summary>
public sealed class WaitingActions : IRecord
{
    private readonly OrderedDictionary<string, WaitingAction> waitingActionsDict = [];

    public IEnumerable<KeyValuePair<string, WaitingAction>> All => waitingActionsDict;

    public bool HoldsButton(string key) => waitingActionsDict.TryGetValue(key, out var waiting) && !waiting.IsRestored;

    /// <summary>The same one may be there from before the last start.</summary>
    public void Add(string key, WaitingAction value) => waitingActionsDict[key] = value;

    public WaitingAction? Remove(string key) => waitingActionsDict.Remove(key, out var removed) ? removed : null;

    public void Clear() => waitingActionsDict.Clear();

    public void NameFields(RecordFields fields)
    {
        var (keys, values) = (waitingActionsDict.Keys.ToList(), waitingActionsDict.Values.ToList());
        fields.List("keys", keys);
        fields.List("values", values);
        waitingActionsDict.Clear();
        foreach (var (key, value) in keys.Zip(values))
        {
            waitingActionsDict[key] = value;
        }
    }

    /// <summary>The game was closed meanwhile: the answer counts if it comes, but nobody waits for it.</summary>
    public void NoteRestart()
    {
        foreach (var waiting in waitingActionsDict.Values)
        {
            waiting.IsRestored = true;
        }
    }
}

public sealed class WaitingAction : IRecord
{
    public ActionConfig? ActionConfig { get; set; }

    /// <summary>It was begun before the last start. Its button can be pressed again.</summary>
    public bool IsRestored { get; set; }

    /// <summary>Where the player pressed the button.</summary>
    public DisplayType DisplayType { get; set; } = new(DisplayType.InvalidValue);

    public void NameFields(RecordFields fields)
    {
        ActionConfig = fields.Optional("ActionConfig", ActionConfig);
        DisplayType = DisplayType.NameField(fields, "DisplayType", DisplayType);
    }
}
