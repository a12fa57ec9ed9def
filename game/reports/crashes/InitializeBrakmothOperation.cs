/*
 * Keeps a record of the player's situation while the game runs, and passes on what the run before
 * has left. Begin has to come first: it starts reading the old record on a worker and lets log
 * entries flow into the new one. LoadInternalEnumerator waits for that read, reports what was
 * found and then subscribes to the events that keep the record's keys current. Without Begin the
 * field last stays null, and neither the loading nor the clean-up does anything.
 */
using System.Collections;
using System.Globalization;
using Korvelin.Rackmoor.TimeManagement;

namespace Rackmoor;

/// <summary>Notes what the player is doing, and reports it at the next start if the game doesn't end well.</summary>
public sealed class InitializeBrakmothOperation : LoadOperation
{
    private readonly RunRecord run = new();
    /// <summary>
    /// Doubles as the sign that Begin has run: null means that this instance records nothing. A
    /// task whose result is null means that there is nothing to report.
    /// </summary>
    private Task<Dictionary<string, object?>?>? last;
    private Control? lastSelected;
    private string previousStates = "";

    private static GameplayService Gameplay => GameplayService.Instance;

    /// <summary>From now on nothing that goes wrong is forgotten. Only who owns the player's folders may call it.</summary>
    public void Begin()
    {
        last = Application.Workers.Run(() => run.Last);
        Application.Log.Written += run.Note;
    }

    protected override IEnumerator LoadInternalEnumerator()
    {
        if (last is null)
        {
            yield break;
        }

        // Waits across frames, so that reading Result below doesn't block the game while the
        // worker is still busy.
        yield return last.AsResumable();
        if (last.Result is { } found)
        {
            Report(found);
        }

        SubscribeToEvents();
    }

    protected override void OnDestroy()
    {
        // Without Begin there is no log subscription to take back and no run to finish.
        if (last is not null)
        {
            Application.Log.Written -= run.Note;
            run.Finish();
        }
    }

    private static void Report(Dictionary<string, object?> found)
    {
        if (Vandrel.Instance.IsSetup)
        {
            EventDispatcher.GlobalInstance.Publish("analytics_event", new Dictionary<string, object> { ["event_name"] = "crash", ["payload"] = found });
        }
        else
        {
            Application.Log.Warning($"The last run didn't end well: {Json.Serialize(found)}");
        }
    }

    private void SubscribeToEvents()
    {
        StateMachine.SubscribeToAnyStateEnter(_ => NoteStates());
        StateMachine.SubscribeToAnyStateExit(_ => NoteStates());
        Gameplay.OnMatchPreparedEvent += () => run.Set("Gameplay State", $"{Gameplay.CurrentMatchState}");
        Gameplay.OnCurrentMatchStateChanged += state => run.Set("Gameplay State", $"{state}");
        Gameplay.OnMatchDestroyedEvent += () => run.Set("Gameplay State", "");
        Application.Scenes.Loaded += (scene, _) => run.Set("Last Scene Loaded", scene.Name);
        Application.Scenes.Unloaded += scene => run.Set("Last Scene Unloaded", scene.Name);
        PlayerDataService.Instance.PlayerData.OnSetUserSegmentEvent += segment => run.Set("User Segment", segment);
        var events = ApplicationEvents.Instance!;
        events.Focused += hasFocus => run.Set("Application was Focused", $"{hasFocus}");
        // Writes the same key as the focus event, turned round: a pause gives "False", its end
        // "True". Whichever of the two events comes last decides the value.
        events.Paused += isPaused => run.Set("Application was Focused", $"{!isPaused}");
        events.Updated += NoteButton;
        // The event above tells only of later changes, so the present segment is written once by
        // hand. NoteStates below does the same for the open states.
        run.Set("User Segment", PlayerDataService.Instance.PlayerData.UserSegment);
        run.Set("InternalBuild", "False");
        NoteStates();
    }

    private void NoteStates()
    {
        // The separator follows each name, the last one too: open states A and B give "A, B, ",
        // and none gives an empty text.
        var states = string.Concat(StateMachine.Instance.OpenStates.Select(state => $"{state.name}, "));
        // Here previousStates still holds the list of the call before; it must be replaced only
        // after this line, or both keys would show the same states.
        run.Set("Previous State", previousStates);
        run.Set("Current State", states);
        run.Set("Was Connected to Internet", $"{TimeService.Instance.IsReliable}");
        // The invariant culture keeps the decimal point a point, whatever language the device
        // uses.
        run.Set("Seconds Elapsed for Session", ((float)Application.Time.RealNow).ToString(CultureInfo.InvariantCulture));
        previousStates = states;
    }

    private void NoteButton()
    {
        // Runs at each update, but writes only when the selection moves to another control. When
        // nothing is selected the last one is kept, so selecting the same control again writes
        // nothing.
        if (EventSystem.Current?.Selected is { } selected && selected != lastSelected)
        {
            lastSelected = selected;
            run.Set("Last Button Clicked", selected.Node.Path);
        }
    }
}
