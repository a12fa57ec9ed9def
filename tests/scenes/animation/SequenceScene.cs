/*
 * Plays a panel, its stars and its button as one sequence that reports each stage through a
 * callback. Build makes the nodes first, then the sequence, which runs without a step to start it.
 * The callback writes to the label and to a list, and the checks compare that list with the
 * expected order, once after a full run and once after a skip.
 */
using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>A won level as one sequence: the panel comes, three stars pop one after the other, the button wiggles.</summary>
public sealed class SequenceScene : TestScene
{
    private readonly List<string> told = [];
    private readonly SceneNode[] stars = new SceneNode[3];

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        var label = new Label { Style = TextStyles.Body };
        var next = GameButton.Create("NEXT", ButtonColor.Green, place: Place.Centre(240, 92, 0, -190));
        for (var i = 0; i < stars.Length; i++)
        {
            // The middle star is larger and sits 30 higher than its neighbours, which stand 165 to
            // either side.
            var size = i == 1 ? 190 : 150;
            stars[i] = new SceneNode($"Star {i + 1}", Place.Centre(size, size, (i - 1) * 165, i == 1 ? 85 : 55)) { new Image { Picture = Icons.Star } };
        }

        var panel = Add(Panel.Create("LEVEL 12", null, Place.Centre(640, 560), [.. stars, new SceneNode("Told", Place.Centre(560, 60, 0, -85)) { label }, next]));
        var sequence = CreateSequence(panel, next, text =>
        {
            told.Add(text);
            label.Text = text;
        });

        Until("it is over", () => !sequence.IsActive);
        Check("everything was told in its order", () => told.SequenceEqual(["panel", "star 1", "star 2", "star 3", "done"]));
        Do("play it again", () =>
        {
            // Without this the reports of the second run would follow the first five, and the next
            // check would fail.
            told.Clear();
            sequence.Restart();
        });
        // Comes after the restart, so reports that are still due must be made by the jump to the
        // end.
        Do("skip to its end", sequence.Complete);
        Check("still everything was told", () => told.SequenceEqual(["panel", "star 1", "star 2", "star 3", "done"]));
        Check("all stars have their size", () => stars.All(star => star.Transform.LocalScale == Vector3.One));
    }

    private Sequence CreateSequence(SceneNode panel, SceneNode button, Action<string> tell)
    {
        var sequence = new Sequence().LinkedTo(panel)
            .Append(panel.Rect.AnchoredMoveToY(0, 0.5f).From(800).WithEase(Ease.OutBack).Then(() => tell("panel")));
        foreach (var star in stars)
        {
            // Join lets the fade run along with the scaling, and the punch of the panel follows. A
            // star takes 0.35 + 0.15 = 0.5 seconds, so the three take 1.5. The report is the
            // node's name in small letters, which the checks rely on.
            sequence
                .Append(star.Transform.ScaleTo(1, 0.35f).From(new(2.5f)).WithEase(Ease.InQuad).Then(() => tell(star.name.ToLowerInvariant())))
                .Join(star.GetComponent<Image>()!.FadeTo(1, 0.15f).From(0))
                .Append(panel.Transform.PunchScale(-0.02f, 0.15f));
        }

        // This Then belongs to the whole sequence, so "done" comes after the wiggle.
        return sequence
            .Append(button.Transform.PunchScale(0.12f, 0.6f, vibrato: 4))
            .Then(() => tell("done"));
    }
}
