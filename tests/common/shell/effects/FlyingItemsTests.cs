/*
 * Checks the animation that sends items from a start to an end position with a pause on the way.
 * The constructor builds a canvas with both places and the flight, whose items are its child nodes
 * while they fly. Tests start it with callbacks for the end, for departures and for arrivals, most
 * of which write to the shared list, and step the game until the expected entries are there.
 */
using System.Numerics;
using Rackmoor;

namespace Tests.Common.Shell;

public sealed class FlyingItemsTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> told = [];
    private readonly SceneNode start = new("Start", Place.Centre(10, 10, -300));
    private readonly SceneNode end = new("End", Place.Centre(10, 10, 300));
    private readonly Canvas canvas = new();
    private readonly ItemsMoveWithEmphasisAnimation flight;

    public FlyingItemsTests()
    {
        flight = new()
        {
            itemBlueprint = new("Item", () => new("Item", Place.Centre(10, 10)) { new Image(), new ItemMoveWithEmphasis() }),
            startPosition = start.Rect,
            endPosition = end.Rect,
            midPositionRandomRadius = Vector2.One,
        };
        game.Show(new SceneNode("Screen", Place.Fill()) { canvas, start, end, new SceneNode("Flight", Place.Centre(10, 10)) { flight } });
    }

    private int Flying => flight.Node.Children.Count;

    public void Dispose() => game.Dispose();

    [Fact]
    public void ItemsLeaveOneAfterTheOtherAndTheEndComesAfterTheLast()
    {
        var began = Application.Time.Now;
        var departures = new List<double>();
        flight.StartAnimation(5, () => told.Add($"end with {Flying}"), () => departures.Add(Application.Time.Now - began), () => told.Add("in"));
        // A start during a running flight is dropped whole: its three items would add arrivals,
        // and its callback would add "ignored".
        flight.StartAnimation(3, () => told.Add("ignored"));
        game.StepUntil(() => told.Count == 6);

        Assert.Equal(["in", "in", "in", "in", "in"], told[..5]);
        // Item i is due i times 0.1 seconds after the start, the fourth at 0.3 for example, and
        // may be up to two frames late.
        Assert.All(departures.Select((time, i) => time - i * 0.1), late => Assert.InRange(late, 0, 2 * HeadlessGame.Frame));
        game.Step();
        Assert.Equal(0, Flying);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2.4f)]
    public void TheyPauseAtTheSamePlaceInAWindowOfAnySize(float scale)
    {
        canvas.ScaleFactor = scale;
        flight.midPositionOffsetRelativeToStartPosition = new(0, 200, 0);
        flight.StartAnimation(1, () => told.Add("end"));
        var highest = 0f;
        game.StepUntil(() =>
        {
            // Appending the previous maximum keeps the highest value so far, and keeps Max from
            // failing when no item is flying.
            highest = flight.Node.Children.Select(item => item.Rect.AnchoredPosition.Y).Append(highest).Max();
            return told.Count > 0;
        });
        // The pause lies 200 above the start in canvas units, whatever the scale. The random
        // radius of 1 can lift it to 201.
        Assert.InRange(highest, 190, 201);
    }

    [Fact]
    public void WhatCannotFlyIsFinishedAtOnce()
    {
        flight.StartAnimation(0, () => told.Add("no items"));
        // A radius with no width leaves no area to choose a place in, so the flight is skipped and
        // its end is still reported.
        flight.midPositionRandomRadius = new(0, 5);
        flight.StartAnimation(1, () => told.Add("no room to pause"));
        flight.midPositionRandomRadius = Vector2.One;
        flight.StartAnimation(1, () => told.Add("flown"));
        // No frame has passed, so the first two callbacks ran within their calls. Neither call may
        // count as a running flight, or the third would be ignored.
        Assert.Equal(["no items", "no room to pause"], told);
        game.StepUntil(() => told.Contains("flown"));
    }

    [Fact]
    public void ACoinTurnsOverSoonAfterItHasLeft()
    {
        var turning = new Animator { { "Still", new("Still") }, { "Turning", new("Turning") }, new Transition("Still", "Turning") { When = "Rotate" } };
        flight.itemBlueprint = new("Coin", () => new("Coin", Place.Centre(10, 10)) { new Image(), turning, new RotateCoinAnimationWithEmphasis { animator = turning } });
        // If the item never left, this would still be NaN and fail the range check below.
        var left = double.NaN;
        flight.StartAnimation(1, null, onItemDeparture: () => left = Application.Time.Now);
        game.StepUntil(() => turning.Layers[0].Current?.Name == "Turning");

        Assert.InRange(Application.Time.Now - left, 0.15, 0.2);
    }

    /// <summary>Also when an item would have left or arrived in that very frame.</summary>
    [Fact]
    public void AStoppedFlightLeavesNothingBehind()
    {
        // Each round stops the flight two frames later than the last, beginning with the very
        // frame of the start, until one gets as far as an arrival. That covers stops before,
        // during and after departures.
        for (var frames = 0; !told.Contains("in"); frames += 2)
        {
            flight.StartAnimation(2, () => told.Add("end"), () => told.Add("out"), () => told.Add("in"));
            game.Step(frames);
            var before = told.Count;
            flight.StopAnimation(callOnFinished: false);
            game.Step(2);
            // After the stop no callback may come, not even the one for the end, and no item may
            // remain.
            Assert.Equal((before, 0), (told.Count, Flying));
        }
    }
}
