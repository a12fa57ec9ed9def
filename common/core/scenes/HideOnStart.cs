namespace Korvelin.Core;

/// <summary>For an object that must wake with the scene but not show yet.</summary>
public class HideOnStart : SceneComponent
{
    protected override void OnStart() => Node.IsActive = false;
}
