using System.Collections;

namespace Rackmoor;

/// <summary>Lets the player skip animations: with any press, or only with a short tap.</summary>
public static class SkipInput
{
    /// <summary>Whoever still presses from before means something else.</summary>
    private const float InitialDelay = 0.3f;

    /// <summary>A press that lasts longer is no tap.</summary>
    private const float PressingThreshold = 0.2f;

    /// <summary>So long after a skip, what starts next is skipped too: one tap ends a chain of animations.</summary>
    private const float ChainedSkipTolerance = 1;

    private static readonly PerGame<State> state = new(() => new());

    /// <summary>Lasts until the listening ends.</summary>
    public static event Action OnTriggeredEvent
    {
        add => SubscribeToSkip(value, true);
        remove => UnsubscribeToSkip(value);
    }

    public static bool IsListening => state.Value.waitForAnyInputUpResumable is not null;

    public static bool IsTriggered => state.Value.isTriggered;

    public static bool AnyInputDown => Application.Input.Events.Any(e => e.Kind is InputKind.KeyDown or InputKind.PointerDown);

    public static bool AnyInput => Application.Input.IsAnyKeyHeld || Application.Input.IsButtonHeld(InputEvent.LeftButton);

    /// <param name="tap">Only a short tap skips, and it does when it is let go.</param>
    public static void StartListening(bool tap)
    {
        var now = state.Value;
        if (!IsListening)
        {
            now.isTriggered = false;
            now.waitForAnyInputUpResumable = ResumableSurrogate.StartResumable(Listen(tap));
        }
    }

    public static void StopListening()
    {
        var now = state.Value;
        if (IsListening)
        {
            now.lastTriggeredTime = now.isTriggered ? Application.Time.Now : now.lastTriggeredTime;
            now.onTriggeredEvent = null;
            ResumableSurrogate.StopAndClear(ref now.waitForAnyInputUpResumable);
        }
    }

    public static void TriggerSkip()
    {
        var now = state.Value;
        // Noted first: what a subscriber starts now is part of the same chain.
        (now.isTriggered, now.lastTriggeredTime) = (true, Application.Time.Now);
        now.onTriggeredEvent?.Invoke();
        StopListening();
    }

    /// <param name="callback">Runs once. Nobody keeps it while there is no listening.</param>
    /// <param name="chainedSkip">It runs at once if the player has just skipped something.</param>
    public static void SubscribeToSkip(Action callback, bool chainedSkip)
    {
        if (chainedSkip && Application.Time.Now - state.Value.lastTriggeredTime < ChainedSkipTolerance)
        {
            callback();
        }
        else if (IsListening)
        {
            state.Value.onTriggeredEvent += callback;
        }
    }

    public static void UnsubscribeToSkip(Action callback) => state.Value.onTriggeredEvent -= callback;

    private static IEnumerator Listen(bool waitTap)
    {
        yield return new WaitForSeconds(InitialDelay);
        double? pressed = null;
        while (true)
        {
            if (pressed is null && AnyInputDown)
            {
                pressed = Application.Time.Now;
            }

            if (pressed is not null)
            {
                var isTap = Application.Time.Now - pressed <= PressingThreshold;
                if (!waitTap || (isTap && !AnyInput))
                {
                    TriggerSkip();
                    yield break;
                }

                pressed = isTap ? pressed : null;
            }

            yield return null;
        }
    }

    private sealed class State
    {
        public Routine? waitForAnyInputUpResumable;
        public double lastTriggeredTime = double.NegativeInfinity;
        public bool isTriggered;
        public Action? onTriggeredEvent;
    }
}
