using System.Collections;

namespace Rackmoor;

/// <summary>Brings the level into the scene.</summary>
public sealed partial class Match
{
    private IEnumerator Load()
    {
        variables.currentPockets.Clear();
        variables.currentBalls.Clear();
        if (WorldLayoutService.Instance.WorldLayoutData is null)
        {
            // Nobody came by the map, which loads the world.
            yield return WorldLayoutService.Instance.LoadWorldLayoutAsync();
        }

        variables.currentLevel.Value ??= WorldLayoutService.Instance.CurrentLevel;
        yield return CurrentLevel.LoadLayoutRoutine(layout => LevelLayout = layout);
        if (LevelLayout is null)
        {
            BlackOverlayService.Instance.FadeOut();
            LevelMissingPanel.CreateBlueprint(leaveCommand ?? new ReplayLevelCommand { scene = Node.Scene!.Name, shouldFade = true }).Open();
            yield break;
        }

        var template = LevelTable.Get(CurrentLevel, LevelLayout);
        // Nobody should see balls without a table.
        yield return template.Prepare();
        PlaceTable(template);
        PlaceBalls(LevelLayout, template.Look);
        variables.currentRuleset.Value = new(CurrentLevel.RulesetIndexer!, RulesDatabase.Instance);
        variables.onRulesSetted.Trigger();
        Service.OnCurrentMatchStateChanged += OnCurrentMatchStateChanged;
        SetupMatch();
    }

    private void PlaceTable(TableTemplate template)
    {
        tableProperties = template.Create(Node);
        variables.currentPockets.SetValues([.. tableProperties.Node.GetComponentsInChildren<VisualPocket>()]);
    }

    private void PlaceBalls(LevelLayout layout, TableLook tableLook)
    {
        var balls = BallTemplate.ComposeAll(layout, tableLook.GetColors().Cloth.Plain).Enter(Node);
        variables.currentBalls.SetValues([.. balls.GetComponentsInChildren<Ball>()]);
        var assets = MatchAssets.Instance;
        foreach (var ball in variables.currentBalls.Values)
        {
            if (ball.Type == BallType.Cue)
            {
                variables.cueBall.Value = ball;
                variables.cueBallTransform.Value = ball.Transform;
            }

            ball.Initialize(assets.ballStateInPlay, assets.ballStateInPocket);
        }
    }
}
