/*
 * Keeps a rolling text of recent scores while the toggle is on. Switching on subscribes to the
 * score and level events and starts with an empty list; each event changes the queue, and Refresh
 * then rebuilds the whole text from it. Switching off only unsubscribes, because the base class
 * empties the text.
 */
namespace Rackmoor;

/// <summary>What the last shots scored, and how much the level's stars need.</summary>
public sealed class DebugScoringCommand : ToggleDebugDisplayLog
{
    public int maxOfLogMessages = 10;

    private readonly Queue<string> messages = [];

    protected override void OnToggleOn()
    {
        ScoringSystem.Instance!.OnScoreAdded += OnScoreAdded;
        GameplayService.Instance.OnLevelLoadedEvent += OnMatchStart;
        OnMatchStart();
    }

    protected override void OnToggleOff()
    {
        ScoringSystem.Instance!.OnScoreAdded -= OnScoreAdded;
        GameplayService.Instance.OnLevelLoadedEvent -= OnMatchStart;
    }

    private void OnScoreAdded(int score)
    {
        messages.Enqueue($"Scored {score} points. Total is {ScoreVariables.Instance.currentScore.DisplayValue}");
        // One message comes in per call, so taking one out holds the limit: with 10, the eleventh
        // pushes out the oldest.
        if (messages.Count > maxOfLogMessages)
        {
            messages.Dequeue();
        }

        Refresh();
    }

    private void OnMatchStart()
    {
        messages.Clear();
        Refresh();
    }

    private void Refresh()
    {
        var progression = LevelVariables.Instance.currentLevel.Value is { } level ? $"Current Score Progression: {string.Join(',', level.ScoreProgression)}\n" : "";
        logString.Value = $"{progression}{string.Join('\n', messages.Prepend("Latest Score Logs:"))}";
    }
}
