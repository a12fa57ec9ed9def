using System.Numerics;
using Korvelin.Localization;

namespace Rackmoor;

/// <summary>How the <see cref="WinPopup"/> is composed.</summary>
public static class WinPanel
{
    public const string EmptyStar = "Form";

    public static SceneNode Compose()
    {
        // The way to the next level leads over the map.
        var (next, again) = (LevelCommands.Instance.leave, LevelCommands.Instance.again);
        var nextStar = new Label { Style = TextStyles.Body, MinSize = 18 };
        var (praise, score) = (new Label { Style = TextStyles.Headline with { Size = 58 }, MinSize = 28 }, new Label { Style = TextStyles.Heading(54, Color.White, Color.Hex("#244B92")) with { HasEvenDigits = true } });
        var hard = new Image { Picture = new RibbonBand(ButtonColor.Purple), Enabled = false, IsHitTarget = false };
        var panel = Panel.Create("", null, Place.Centre(620, 676, 0, -18));
        panel.FindChild("Ribbon")!.Add(hard);

        // A hard level's heading says how hard it was.
        var number = new Label { Style = TextStyles.Body with { Size = 24 }, MinSize = 18 };

        var light = new WinLight(182);
        var animation = new SignalReceiver();
        var director = new TrackPlayer();
        var sounds = new WinSoundController();
        var popup = new WinPopup
        {
            scoreLabel = score,
            subtitleLabel = Panel.GetTitle(panel),
            numberLabel = number,
            outerMessageText = praise,
            nextStarLabel = nextStar,
            difficultyBackground = hard,
            light = light,
            director = director,
            popupTimelineData = WinTimeline.CreateData(),
        };
        var frame = new MatchStatePopupFrame { popup = popup };
        var sheet = new SceneNode("Result", Place.Fill()) { animation, director, sounds, frame };
        panel.FindChild("Paper")!.Add([light.OnPaper, sheet]);
        AddStars(sheet, animation, [sounds.PlayStar1, sounds.PlayStar2, sounds.PlayStar3]);
        sheet.Add(new SceneNode("Number", Place.At(0.5f, 1, 300, 32, 0, -21)) { number });
        sheet.Add(new SceneNode("Praise", Place.Centre(540, 100, 0, 42)) { praise });
        sheet.Add(Card.Create(Place.Centre(500, 128, 0, -80),
            new SceneNode("Word", Place.Top(44, -10)) { new Label { Text = LocalizationKeys.WIN_POPUP_SCORE.Localize(), Style = TextStyles.Body } },
            new SceneNode("Score", Place.Top(78, -42)) { score },
            new SceneNode("Next star", Place.Bottom(40, 10)) { nextStar }));
        var (againButton, nextButton) = (CreateButton("Again", LocalizationKeys.WIN_POPUP_REPLAY, ButtonColor.Blue, again, -140), CreateButton("Next", LocalizationKeys.WIN_POPUP_NEXT, ButtonColor.Green, next, 140));
        sheet.Add([againButton, nextButton]);
        sheet.Add(GameButton.EqualizeWords(againButton, nextButton));
        sheet.Add(new EscapeAction(StateIdentifier.WinState, next.Execute));

        animation.On(WinTimeline.CountScore, frame.OnFrameEnter);
        animation.On(WinTimeline.Applause, sounds.PlayApplause);
        animation.On(WinTimeline.Applause, light.ThrowPaper);
        foreach (var timeline in new[] { popup.popupTimelineData.timelineDefault, popup.popupTimelineData.timelineSkip })
        {
            director.Bind(timeline.Tracks[0].Outputs[0].SourceObject, animation);
        }

        return PopupScreen.Create(popup, light.Behind, panel);
    }

    private static void AddStars(SceneNode sheet, SignalReceiver animation, ReadOnlySpan<Action> sounds)
    {
        ReadOnlySpan<(Vector2 Place, float Size)> spots = [(new(-165, 164), 156), (new(0, 190), 206), (new(165, 164), 156)];
        var forms = new List<SceneNode>();
        foreach (var (place, size) in spots)
        {
            forms.Add(new(EmptyStar, Place.Centre(size, size, place.X, place.Y)) { new Image { Picture = Icons.EmptyStar } });
        }

        var stars = new PopupStars { starsOff = forms };
        sheet.Add(stars);
        sheet.Add(forms);
        for (var i = 0; i < spots.Length; i++)
        {
            var (place, size) = spots[i];
            var (sparks, count) = (StarSparks.Create(size), i + 1);
            sheet.Add(new SceneNode(WinTimeline.NameOfStar(i), Place.Centre(size, size, place.X, place.Y)) { new CanvasGroup { Alpha = 0 }, new Image { Picture = Icons.Star }, sparks, WinLight.CreateGlint(size, i) });
            animation.On(WinTimeline.NameOfStar(i), () => stars.ShowStars(count));
            animation.On(WinTimeline.NameOfStar(i), () => sparks.GetComponent<ParticleSystem>()!.Play());
            animation.On(WinTimeline.NameOfStar(i), sounds[i]);
        }
    }

    private static SceneNode CreateButton(string name, LocalizedKey text, Color color, Command command, float x)
    {
        // What grows is the holder: the button itself grows under the pointer.
        return new(name, Place.Centre(258, 92, x, -232)) { GameButton.Create(text, color, command.Execute, Place.Centre(258, 92)) };
    }
}
