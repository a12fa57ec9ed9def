namespace Rackmoor;

/// <summary>Gives the player boxes, which open as soon as he sees the map.</summary>
public sealed class OpenBoxesCommand : Command
{
    public required Func<RewardData>[] boxes;

    /// <summary>Comes when the player has taken what was in the first one.</summary>
    public Func<RewardData>? later;

    public override void Execute()
    {
        foreach (var create in boxes)
        {
            var box = create();
            if (later is not null)
            {
                box.OpenBoxAnimationSettings!.callbackOnUserFinishCollect = () => later().AddToPlayerAsBox();
            }

            box.AddToPlayerAsBox();
        }
    }
}
