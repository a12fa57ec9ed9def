using System.Collections;

namespace Rackmoor;

/// <summary>The first scene: loads what every screen needs, and goes on to the levels.</summary>
public static class StartScene
{
    private const string Name = "Start";

    /// <summary>Starts the game as players get it.</summary>
    /// <param name="levelNumber">Begins with a match of this level, whether the player has come that far or not. Counts from 0.</param>
    public static void Run(int? levelNumber = null)
    {
        Application.Scenes.Register(new(Name, () => [new("Loading") { new Loading(levelNumber) }]));
        Application.Scenes.Register(JourneyScene.CreateTemplate());
        Application.Scenes.Register(GameplayScene.CreateTemplate());
        GameStart.Run(Name, new());
    }

    private sealed class Loading(int? levelNumber) : SceneComponent
    {
        protected override void OnStart()
        {
            BlackOverlayService.Instance.FadeIn(animated: false);
            StartRoutine(Load());
        }

        private IEnumerator Load()
        {
            yield return GameLoading.LoadAsync();
            if (levelNumber is { } number)
            {
                JumpToLevelCommand.MoveTo(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(number)!);
            }

            new LoadSceneCommand { scene = levelNumber is null ? JourneyScene.Name : GameplayScene.Name }.Execute();
        }
    }
}
