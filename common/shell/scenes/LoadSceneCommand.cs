using System.Collections;

namespace Rackmoor;

/// <summary>Puts a scene in the place of all others.</summary>
public class LoadSceneCommand : Command
{
    /// <summary>The scene's name or path.</summary>
    public string scene = "";

    /// <summary>The screen turns black first. The new scene clears it when it is ready.</summary>
    public bool shouldFade;

    /// <summary>Something that the player sees before he leaves.</summary>
    public Func<IEnumerator>? interlude;

    private bool isLoading;

    /// <summary>Asked for when the old scene is left.</summary>
    protected virtual string Target => scene;

    /// <summary>Asked again while it is at it, it does nothing.</summary>
    public override void Execute()
    {
        if (!isLoading)
        {
            ResumableSurrogate.StartResumable(ExecuteEnumerator());
        }
    }

    /// <summary>The screen is black now, if it should be, and the old scene still there.</summary>
    protected virtual void OnLeave()
    {
    }

    private IEnumerator ExecuteEnumerator()
    {
        isLoading = true;
        var old = Application.Scenes.Active;
        try
        {
            yield return interlude?.Invoke();
            if (shouldFade)
            {
                yield return BlackOverlayService.Instance.FadeInEnumerator();
            }

            if (Application.Scenes.Active != old)
            {
                // Something else has led the player away meanwhile.
                yield break;
            }

            OnLeave();
            var loading = Application.Scenes.Load(Target);
            // The player saw nothing that a click during the load could have meant.
            loading.Completed += Application.Input.DropPending;
            yield return loading;
        }
        finally
        {
            isLoading = false;
        }
    }
}
