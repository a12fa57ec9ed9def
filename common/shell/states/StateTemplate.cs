namespace Rackmoor;

/// <summary>Makes the scene object of a state that enters.</summary>
/// <param name="blueprint">The object's template.</param>
/// <param name="fetch">Brings what the template needs first: a downloaded picture, say.</param>
public sealed class StateTemplate(Blueprint blueprint, Func<Task>? fetch = null)
{
    public async Task<SceneNode> CreateAsync()
    {
        if (fetch is not null)
        {
            await fetch();
        }

        return blueprint.Create();
    }
}
