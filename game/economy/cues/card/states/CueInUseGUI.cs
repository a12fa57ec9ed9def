/*
 * Puts the inherited sign, which has no button, on the card.
 */
namespace Rackmoor;

public sealed class CueInUseGUI : CueStatusGUI
{
    public override CueState CueState => CueState.InUse;

    protected override void Compose(SceneNode node) => node.Add(CreateInUse());
}
