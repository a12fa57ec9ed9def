namespace Rackmoor;

/// <summary>One entry of a state, from the loading of its scene object to its exit.</summary>
internal sealed class StateHandle(StateIdentifier stateIdentifier)
{
    private SceneNode? instance;
    private SceneNode? locked;
    private bool isHidden = true;

    /// <summary>It is on the screen; before that it covers nothing.</summary>
    public bool HasEntered { get; set; }

    /// <summary>Makes the state's scene object. False when that failed.</summary>
    public async Task<bool> Load()
    {
        if (stateIdentifier.FetchableAsset is null)
        {
            return true;
        }

        try
        {
            instance = await stateIdentifier.FetchableAsset.CreateAsync();
            return true;
        }
        catch (Exception e)
        {
            Application.Log.Exception(e, stateIdentifier);
            return false;
        }
    }

    /// <summary>Makes this entry's scene object the one that the state shows.</summary>
    public void Bind()
    {
        if (instance is not null)
        {
            stateIdentifier.SetStateSceneNode(instance);
        }
    }

    public void Unload()
    {
        LockInput(null);
        var node = stateIdentifier.StateSceneNode;
        if (node.Exists() && stateIdentifier.ManagedActiveState)
        {
            node.IsActive = false;
        }

        if (instance is not null)
        {
            Release();
            if (node == instance)
            {
                stateIdentifier.ClearStateSceneNode();
            }
        }
    }

    /// <summary>Destroys the scene object of an entry that came to nothing.</summary>
    public void Release() => instance?.Destroy();

    /// <summary>Follows what lies above the state.</summary>
    public void Cover(bool isCovered, bool isInputTaken)
    {
        var node = stateIdentifier.StateSceneNode;
        if (!node.Exists())
        {
            return;
        }

        if (stateIdentifier.ManagedActiveState && (isCovered || isHidden))
        {
            node.IsActive = !isCovered;
        }

        isHidden = isCovered;
        LockInput(isInputTaken ? node : null);
    }

    private void LockInput(SceneNode? node)
    {
        if (locked != node)
        {
            InputLock.Set(locked, this, false);
            InputLock.Set(node, this, true);
            locked = node;
        }
    }
}
