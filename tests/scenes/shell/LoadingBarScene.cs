/*
 * Runs a made-up loading and watches the loading bar that is composed for it. The transition
 * object links both: the bar is built from it, and its enumerator is what gets started.
 */
using System.Collections;
using Korvelin.Core;

namespace Rackmoor.Scenes;

/// <summary>The loading scene's picture, with a loading that takes its time.</summary>
public sealed class LoadingBarScene : TestScene
{
    protected override void Build()
    {
        LoadGame();
        // Five pauses of half a second keep the loading from ending at once, so the half-full bar
        // can be seen before the full one.
        var steps = new SceneLoaderTransition { previousScene = new("A"), newScene = new("B"), operations = [.. Enumerable.Range(0, 5).Select(_ => new Pause())] };
        var bar = LoadingScene.Compose(steps).Single().Enter().GetComponentInChildren<LoadingBar>()!;
        Do("load something", () => ResumableSurrogate.StartResumable(steps.LoadEnumerator()));
        Until("a tip shows", () => bar.caption.Text.Length > 0);
        Until("the bar is half full", () => bar.bar.Value > 0.5f);
        Until("the bar is full", () => bar.bar.Value > 0.99f);
    }

    private sealed class Pause : LoadOperation
    {
        protected override IEnumerator LoadInternalEnumerator()
        {
            yield return new WaitForSeconds(0.5f);
        }
    }
}
