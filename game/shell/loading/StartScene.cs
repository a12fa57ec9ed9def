using System.Collections;

namespace Rackmoor;

/// <summary>The first scene: loads what every screen needs, and goes on to a level.</summary>
public static class StartScene
{
    public const string Name = "Start";

    /// <param name="levelNumber">Counts from 0.</param>
    public static SceneTemplate CreateTemplate(int levelNumber) => new(Name, () => [new("Loading") { new Loading(levelNumber) }]);

    private sealed class Loading(int levelNumber) : SceneComponent
    {
        protected override void OnStart()
        {
            BlackOverlayService.Instance.FadeIn(animated: false);
            StartRoutine(Load());
        }

        private IEnumerator Load()
        {
            yield return GameLoading.LoadAsync();
            new EnterLevelCommand(() => levelNumber).Execute();
        }
    }
}
