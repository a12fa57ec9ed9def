/*
 * Runs a table of tweens side by side, each on a plate of its own. An entry holds a name, a
 * picture and a function that starts the tween on the node AddMove returns for it. The table, the
 * nodes and their places share one index, and the checks use it as a plain number, so whoever
 * reorders the entries must change the checks too. The started tweens are kept in a list, for the
 * wait and for the restart.
 */
using System.Numerics;

namespace Rackmoor.Scenes;

/// <summary>Each kind of tween that scene objects have, on a picture of its own.</summary>
public sealed class MovesScene : TestScene
{
    private const int Columns = 4;
    private const float Time = 1.2f;

    private readonly List<Tween> running = [];

    protected override void Build()
    {
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Purple } });
        // Start is a function because the nodes don't exist yet, and because nothing may move
        // before the first step.
        var moves = new (string Name, Picture Picture, Func<SceneNode, Tween> Start)[]
        {
            ("Move", Icons.Coin, n => n.Rect.AnchoredMoveTo(new(80, 30), Time).From(new(-80, 0)).WithEase(Ease.InOutSine)),
            ("Scale", Icons.Heart, n => n.Transform.ScaleTo(1, Time).From(Vector3.Zero).WithEase(Ease.OutBack)),
            ("Turn", Icons.Star, n => n.Transform.TurnBy(-360, Time).WithEase(Ease.Linear)),
            ("Fade", Chest.Blue, n => n.GetComponent<Image>()!.FadeTo(1, Time).From(0)),
            ("Colour", Icons.Star, n => n.GetComponent<Image>()!.ColorTo(Color.Hex("#FF5A5A"), Time / 2).BackAndForth(2)),
            ("Jump", Icons.Coin, n => n.Transform.JumpTo(n.Transform.LocalPosition + new Vector3(80, 0, 0), 60, 2, Time).WithEase(Ease.Linear)),
            ("Punch", Chest.Blue, n => n.Transform.PunchScale(0.4f, Time)),
            ("Shake", Icons.Heart, n => n.Transform.ShakePosition(Time, 22, vibrato: 20)),
        };
        var things = moves.Select((move, i) => AddMove(move.Name, move.Picture, i)).ToArray();
        // Taken before a tween runs, so that the shaken picture can be compared with where it
        // stood.
        var places = things.Select(thing => thing.Transform.LocalPosition).ToArray();

        Do("start them all", () => running.AddRange(moves.Select((move, i) => move.Start(things[i]))));
        // An empty list would pass at once, so the step that fills it has to come first.
        Until("all have ended", () => running.TrueForAll(tween => !tween.IsActive));
        // 6 is the punch and 7 the shake. Both must end exactly where they began, as the
        // comparison allows no tolerance.
        Check("what was punched and shaken is back", () => things[6].Transform.LocalScale == Vector3.One && things[7].Transform.LocalPosition == places[7]);
        Check("the others have arrived", () => things[0].Rect.AnchoredPosition == new Vector2(80, 30) && things[1].Transform.LocalScale == Vector3.One);
        // Plays the same tweens again after they have ended, and makes no new ones.
        Do("start them all again", () => running.ForEach(tween => tween.Restart()));
    }

    private SceneNode AddMove(string name, Picture picture, int index)
    {
        var thing = new SceneNode(name, Place.Centre(96, 96)) { new Image { Picture = picture } };
        // Four plates in each row, centred on zero: index 5 is column 1 of the lower row, at x =
        // (1 - 1.5) * 310 = -155 and y = -210.
        var centre = new Vector2((index % Columns - 1.5f) * 310, index < Columns ? 210 : -210);
        Add(new SceneNode("Plate", Place.Centre(290, 380, centre.X, centre.Y))
        {
            new Image { Picture = new GlassPlate() },
            new SceneNode("Name", Place.Top(60)) { new Label { Text = name, Style = TextStyles.Amount } },
            thing,
        });
        return thing;
    }
}
