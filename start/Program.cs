using Rackmoor.Scenes;
using Rackmoor.Start;

return args switch
{
    [] => PlayCommand.Run(),
    [var number] when int.TryParse(number, out var level) && level > 0 => PlayCommand.Run(level),
    ["scenes" or "picture", var scene, ..] when !AllScenes.Has(scene) => Usage.ShowNoScene(scene),
    ["bench", "scene", var scene, ..] when !AllScenes.Has(scene) => Usage.ShowNoScene(scene),
    ["picture"] => Usage.ShowNoScene(null),
    ["scenes", .. var rest] => ScenesCommand.Run(rest),
    ["picture", .. var rest] => PictureCommand.Run(rest),
    ["bench", "boxes"] => BoxesBench.Run(),
    ["bench", "frames"] => FramesBench.Run(),
    ["bench", "idle"] => IdleBench.Run(),
    ["bench", "lessons"] => LessonsBench.Run(),
    ["bench", "lessons", var name] => LessonsBench.Run(name),
    ["bench", "levels", .. var rest] => LevelsBench.Run(rest),
    ["bench", "scene", .. var rest] => SceneBench.Run(rest),
    ["bench", "next"] => NextLevelBench.Run(),
    ["bench", "match"] => MatchBench.Run(),
    ["bench", "match", var number] when int.TryParse(number, out var level) && level > 0 => MatchBench.Run(level),
    ["bench", "memory"] => MemoryBench.Run(),
    ["bench", "physics"] => PhysicsBench.Run(),
    ["bench", "save"] => SaveBench.Run(),
    ["bench", "save", SaveBench.Load, var folder] => SaveBench.RunLoad(folder),
    ["bench", "soak"] => SoakBench.Run(),
    ["bench", "tournaments"] => TournamentsBench.Run(),
    ["bench", "start"] => StartBench.Run(),
    ["bench", "start", StartBench.Once] => StartBench.RunOnce(),
    ["bench", "start", StartBench.Taught] => StartBench.RunOnce(isTaught: true),
    ["bench", "start", StartBench.Silent, var server] => StartBench.RunOnce(server: server),
    _ => Usage.Show(),
};
