/*
 * Checks how long a component goes on hearing a variable it follows. What it began in OnEnable
 * ends when it is disabled, and what it began in OnWake lasts until it is destroyed. Follower does
 * one of each and writes down what it hears.
 */
using Korvelin.Core;

namespace Tests.Common.Core;

public sealed class FollowingTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly IntVariable turns = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void WhatAComponentFollowsEndsWithTheHookThatBeganIt()
    {
        DataAsset.Load(turns);
        var follower = new Follower(turns);
        game.Show(new SceneNode("Follower") { follower });

        Set(1);
        Assert.Equal(["enabled 1", "woken 1"], follower.Heard);
        follower.Enabled = false;
        // Disabled, it hears only through what OnWake began.
        Set(2);
        Assert.Equal(["woken 2"], follower.Heard);
        follower.Enabled = true;
        Set(3);
        Assert.Equal(["enabled 3", "woken 3"], follower.Heard);

        // Same value: one hears of assignments, the other of changes.
        Set(3);
        Assert.Equal(["enabled 3"], follower.Heard);
        follower.Heard.Clear();
        follower.Node.Destroy();
        game.Step();
        turns.Value = 5;
        // The -1 was written while the node was being destroyed; the 5 that came after it is no
        // longer heard.
        Assert.Equal(["woken -1"], follower.Heard);

        void Set(int value)
        {
            follower.Heard.Clear();
            turns.Value = value;
        }
    }

    private sealed class Follower(IntVariable turns) : SceneComponent
    {
        public List<string> Heard { get; } = [];

        protected override void OnWake() => this.FollowChanges(turns, value => Heard.Add($"woken {value}"));

        protected override void OnEnable() => this.Follow(turns, value => Heard.Add($"enabled {value}"));

        // By then it no longer follows what it began when it was enabled.
        protected override void OnDisable()
        {
            // Destroying the node gets here with Enabled still true, so the write takes place and
            // shows which of the two still listens.
            if (Enabled)
            {
                turns.Value = -1;
            }
        }
    }
}
