/*
 * A press only sets the shared page variable, whose listeners turn the page, so Initialize must
 * have supplied the target before the first press.
 */
namespace Rackmoor;

/// <summary>Leads to a page of the debug menu.</summary>
public sealed class CommandNodeButton : SceneComponent
{
    public required CommandNodeVariable currentNode;
    public required Label textComponent;

    private CommandNode? node;

    public void Initialize(CommandNode target)
    {
        node = target;
        textComponent.Text = target.Description;
    }

    public void OnPress() => currentNode.Value = node!;

    protected override void OnWake() => GetComponent<Button>()!.Clicked += OnPress;
}
