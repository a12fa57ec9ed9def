using System.Collections;

namespace Rackmoor;

/// <summary>Leaves the loading scene behind its own picture, which blends into the next one.</summary>
public sealed class OpenFirstSceneOperation : LoadSceneOperation
{
    public required SceneIdentifier levelScene;

    /// <summary>The first start leads straight into a match of this level. Counts from 0.</summary>
    public int? firstLevel;

    public required ContentUpdateCheckOperation contentUpdateCheck;

    private SceneIdentifier? otherwise;

    protected override IEnumerator LoadInternalEnumerator()
    {
        if (contentUpdateCheck.HasLeft)
        {
            // The start comes here again when the new content is in place.
            yield break;
        }

        otherwise ??= scene;
        scene = firstLevel is null ? otherwise : levelScene;
        if (firstLevel is { } number)
        {
            firstLevel = null;
            JumpToLevelCommand.MoveTo(WorldLayoutService.Instance.WorldLayoutData!.GetLevel(number)!);
        }
        else if (FTUETracker.FtueTutorialTracker.LevelInPlaceOfMap is { } first)
        {
            ResumableSurrogate.StartResumable(LevelTable.Prepare(first));
        }
        else
        {
            SagaMap.PaintAhead();
        }

        var loading = Application.Scenes.FindNode(LoadingScene.Name)!;
        yield return loading.GetComponent<LoadingBar>()!.RunFull();
        LoadingPicture.Keep(loading);
        yield return base.LoadInternalEnumerator();

        // The player saw nothing that a click during the load could have meant.
        Application.Input.DropPending();
    }
}
