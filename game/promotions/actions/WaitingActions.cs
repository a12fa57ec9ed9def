namespace Korvelin.PromoSystem;

/// <summary>Actions to which the answer comes later, perhaps after the next start.</summary>
public sealed class WaitingActions : IRecord
{
    private readonly OrderedDictionary<string, WaitingAction> waitingActionsDict = [];

    public IEnumerable<KeyValuePair<string, WaitingAction>> All => waitingActionsDict;

    public bool ContainsKey(string key) => waitingActionsDict.ContainsKey(key);

    public void Add(string key, WaitingAction value) => waitingActionsDict.Add(key, value);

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
}

public sealed class WaitingAction : IRecord
{
    public ActionConfig? ActionConfig { get; set; }

    /// <summary>Where the player pressed the button.</summary>
    public DisplayType DisplayType { get; set; } = new(DisplayType.InvalidValue);

    public void NameFields(RecordFields fields)
    {
        ActionConfig = fields.Optional("ActionConfig", ActionConfig);
        DisplayType = DisplayType.NameField(fields, "DisplayType", DisplayType);
    }
}
