using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using System.Text;

namespace Rackmoor;

/// <summary>One way to find the turn's ball and pocket. The system asks the next one when this one finds nothing.</summary>
public abstract class TargetPocketResolverBase
{
    private readonly StringBuilder selectionResultLog = new();

    /// <summary>How the last search went. Empty before the first.</summary>
    public string SelectionResultLog => selectionResultLog.ToString();

    /// <summary>Its shots are ones that a player would call easy.</summary>
    public abstract bool IsConvenientResolver { get; }

    protected static TargetPocketSystem TargetPocket => GameplayService.Instance.TargetPocket;

    public bool TryToGetTargetPocket(IReadOnlyList<TargetPocketData> data, [NotNullWhen(true)] out Ball? ball, [NotNullWhen(true)] out VisualPocket? pocket)
    {
        selectionResultLog.Clear();
        AddLogInfo($"*** {GetType().Name} resolver *** \n\n");
        var choice = Choose(data);
        (ball, pocket) = (choice?.Ball, choice?.Pocket);
        pocket?.SelectedAimPosition = choice!.Value.Aim;
        return choice is not null;
    }

    protected abstract Choice? Choose(IReadOnlyList<TargetPocketData> data);

    protected void AddLogInfo(string text) => selectionResultLog.Append(text);

    protected Choice? LogResult(Choice? choice)
    {
        AddLogInfo($"Final result: {(choice is null ? "FAIL" : "SUCCESS")} \n\n");
        return choice;
    }

    protected static string NameOf(SceneComponent thing) => NameOf(thing.Node);

    protected static string NameOf(SceneNode node) => node.name.ToUpperInvariant();

    /// <param name="Aim">Where to drive the ball.</param>
    protected readonly record struct Choice(Ball Ball, VisualPocket Pocket, Vector2 Aim)
    {
        public Choice(Ball ball, VisualPocket pocket) : this(ball, pocket, pocket.PocketRepresentation.GetDefaultAimPosition())
        {
        }
    }
}
