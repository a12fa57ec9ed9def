using System.Numerics;
using Korvelin.Localization;
using Rackmoor;
using Rackmoor.Levels;
using Rackmoor.Scenes;

namespace Tests;

/// <summary>Somebody presses whatever there is, in any order: he neither breaks the game nor gets stuck in it.</summary>
public sealed class RandomPlayTests : IDisposable
{
    private readonly HeadlessGame game = new();

    private static bool IsShotDue => StateIdentifier.GameplayState.IsFocused() && GameplayService.Instance.CurrentMatch is { IsReadyToPlay: true };

    private static Button[] Buttons => [.. Application.Scenes.FindAll<Button>().Where(button => button.IsOperable && button.Node.IsActiveInScene)];

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(7)]
    [InlineData(11)]
    [InlineData(16)]
    [InlineData(5, true)]
    [InlineData(10, true)]
    public void TheGameStaysUsable(int levelNumber, bool hasLessons = false)
    {
        TestVideos.Allow();
        GameStart.Play(levelNumber);
        if (hasLessons)
        {
            new SetAllLessonsCommand().Execute();
        }

        PlayOn(new(levelNumber));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ANewPlayerGetsNoMoreStuck(bool hasNewControls)
    {
        GameStart.Play();
        var options = PlayerDataService.Instance.PlayerData.Options;
        options.SetControlsTypeSetByUser(true);
        options.SetNewControlsSetByUser(hasNewControls);
        PlayOn(new(1));
    }

    private void PlayOn(Random random)
    {
        for (var i = 0; i < 300; i++)
        {
            Act(random);
            game.Pass(random.Next(4) * 0.1);
        }

        game.Pass(25);
        Assert.False(BlackOverlayService.Instance.IsBlockingInput);
        Assert.NotEmpty(Buttons);
        Assert.True(IsShotDue || !StateIdentifier.GameplayState.IsFocused(), "The match waits for nothing.");
        var forgotten = Leftovers.FindListeners();
        Assert.True(forgotten.Count == 0, "These should have stopped listening:\n" + string.Join('\n', forgotten));
    }

    private void Act(Random random)
    {
        switch (random.Next(12))
        {
            case 0:
                Player.Tap(KeyCode.Escape);
                break;
            case 1:
                Application.Screen.Resize(random.Next(800, 2000), random.Next(600, 1100));
                break;
            case 2:
                var from = new Vector2(random.Next(1600), random.Next(900));
                Player.Press(from);
                game.Step();
                Player.Move(from + new Vector2(random.Next(-300, 300), random.Next(-300, 300)));
                game.Step();
                Player.Release(from);
                break;
            case 3 or 4 or 5 when IsShotDue:
                // Well enough to win now and then.
                var (direction, force) = new LevelPlayer(random.Next()).ChooseShot();
                CueHand.Strike(TableVariables.Instance.cueBall.Value!.Position + direction, force);
                game.Pass(random.Next(2) * 12);
                break;
            case 6:
                game.Pass(random.Next(4));
                break;
            case 7:
                game.SetPaused(true);
                game.SetPaused(false);
                game.SetFocus(random.Next(2) == 0);
                break;
            case 8:
                LocalizationService.Implementation.ChangeLanguageAsync(random.Next(2) == 0 ? "de" : "en").ReportErrors(this);
                break;
            default:
                if (Buttons is { Length: > 0 } buttons)
                {
                    Player.Click(buttons[random.Next(buttons.Length)].Node);
                }

                break;
        }
    }
}
