namespace Runa;

/// <summary>Toggles of which at most one is on.</summary>
public sealed class ToggleGroup : SceneComponent
{
    private readonly List<Toggle> toggles = [];

    /// <summary>A click on the one that is on switches it off.</summary>
    public bool AllowsNone { get; set; }

    public IReadOnlyList<Toggle> Toggles => toggles;

    /// <summary>The toggle that is on; null when none is.</summary>
    public Toggle? Selected => toggles.Find(static toggle => toggle.IsOn);

    internal void Add(Toggle toggle)
    {
        toggles.Add(toggle);
        if (toggle.IsOn)
        {
            SwitchOffOthers(toggle, notify: true);
        }
    }

    internal void Remove(Toggle toggle) => toggles.Remove(toggle);

    internal void SwitchOffOthers(Toggle chosen, bool notify)
    {
        foreach (var toggle in toggles.ToArray())
        {
            if (toggle != chosen)
            {
                toggle.SwitchOff(notify);
            }
        }
    }
}
