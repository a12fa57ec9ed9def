/*
 * Plays 500 rounds of random changes on one headless game and checks that the hooks of its
 * components come in a legal order. Act makes one random change, and the components built by
 * Compose may call it again from inside their own hooks through ActInHook. Each Mortal follows its
 * own state and keeps its first fault instead of throwing; Check reads these after every outer
 * change. The choices come from a Random seeded anew for each round, and the seed stands in the
 * failure message.
 */
using System.Collections;

namespace Tests.Engine.Scene;

/// <summary>Objects that switch, move, create and destroy each other from inside their hooks.</summary>
public sealed class RandomLifeTests : IDisposable
{
    /// <summary>
    /// Destroyed nodes count too, since the list is emptied only between rounds.
    /// </summary>
    private const int MostNodes = 60;
    /// <summary>
    /// Bounds how far changes nest within hooks. Setting depth to this value also silences the
    /// hooks for the clean-up of a round.
    /// </summary>
    private const int DeepestHook = 4;

    private readonly HeadlessGame game = new();
    private readonly List<SceneNode> nodes = [];
    private readonly List<Mortal> mortals = [];
    private Random random = new(0);
    private int depth;

    public void Dispose() => game.Dispose();

    [Fact]
    public void HooksComeInTheirOrderWhateverHappensInsideThem()
    {
        game.Open();
        for (var seed = 0; seed < 500; seed++)
        {
            random = new(seed);
            nodes.Clear();
            mortals.Clear();
            depth = 0;
            for (var i = 0; i < 60; i++)
            {
                Act();
                Check(seed);
            }

            // The rest goes without doing anything more.
            depth = DeepestHook;
            nodes.ForEach(node => node.Destroy());
            game.Step();
            Check(seed);
            // Asleep is allowed here: a component that never woke has no destruction to hear of.
            Assert.DoesNotContain(mortals, mortal => mortal.State is State.On or State.Off);
        }
    }

    private void Check(int seed)
    {
        foreach (var mortal in mortals)
        {
            Assert.True(mortal.Fault is null, $"Seed {seed}: {mortal.Node.name} {mortal.Fault}");
            // Compares two truths, so it fails both for a component that is On without being
            // active and for an active one that never heard OnEnable.
            Assert.True(
                mortal.State == State.On == (mortal.Exists() && mortal.IsActiveAndEnabled),
                $"Seed {seed}: {mortal.Node.name} is {mortal.State}");
        }
    }

    private void ActInHook()
    {
        if (depth < DeepestHook && random.Next(6) == 0)
        {
            depth++;
            Act();
            depth--;
        }
    }

    private void Act()
    {
        // Nodes that Compose has built but that have not entered a scene are left out.
        var living = nodes.FindAll(node => node.Exists() && node.Scene is not null);
        var one = living.Count > 0 ? living[random.Next(living.Count)] : null;
        var other = living.Count > 0 ? living[random.Next(living.Count)] : null;
        var gone = nodes.Find(node => !node.Exists());
        switch (random.Next(10))
        {
            case 0 when nodes.Count < MostNodes:
                Compose().Enter(random.Next(2) == 0 ? one : null);
                break;
            case 1 or 2 when one is not null:
                one.IsActive = !one.IsActive;
                break;
            case 3 when one?.GetComponent<Mortal>() is { } mortal:
                mortal.Enabled = !mortal.Enabled;
                break;
            // A parent that lies within the node itself is refused, or the tree would close into a
            // ring.
            case 4 when one is not null && !other!.IsWithin(one):
                one.SetParent(other);
                break;
            case 5 when depth == 0:
                game.Step();
                break;
            // Immediate destruction is tried only outside hooks, and then half the time. Otherwise
            // the next case takes the same number and calls Destroy.
            case 6 when depth == 0 && random.Next(2) == 0:
                one?.DestroyNow();
                break;
            case 6:
                one?.Destroy();
                break;
            case 7 when nodes.Count < MostNodes:
                // Enters below a node that is already destroyed, or below none while nothing has
                // died.
                Compose().Enter(gone);
                break;
            case 8 when one?.GetComponent<Mortal>() is { IsActiveAndEnabled: true } mortal:
                mortal.StartRoutine(mortal.Work());
                break;
            case 9 when depth == 0 && random.Next(5) == 0:
                Application.Scenes.Load("Test");
                break;
        }
    }

    private SceneNode Compose()
    {
        var node = new SceneNode($"node {nodes.Count}") { IsActive = random.Next(5) > 0 };
        nodes.Add(node);
        // Counts down to zero inclusive, which gives one to three components.
        for (var i = random.Next(3); i >= 0; i--)
        {
            var mortal = new Mortal(ActInHook) { Enabled = random.Next(5) > 0 };
            mortals.Add(mortal);
            node.Add(mortal);
        }

        if (nodes.Count < MostNodes && random.Next(3) == 0)
        {
            node.Add(Compose());
        }

        return node;
    }

    /// <summary>
    /// The legal way is Asleep, Off, On and back to Off as often as needed, then Gone. Gone is
    /// reached only from Off, so a disable must come before the destruction.
    /// </summary>
    private enum State
    {
        Asleep,
        Off,
        On,
        Gone,
    }

    private sealed class Mortal(Action act) : SceneComponent
    {
        private bool hasStarted;

        public State State { get; private set; }

        public string? Fault { get; private set; }

        public IEnumerator Work()
        {
            for (var i = 0; i < 3; i++)
            {
                act();
                yield return null;
                // After each pause the routine must still have a living, active node. Enabled is
                // not asked, so switching off the component alone is no fault.
                Fault ??= this.Exists() && Node.IsActiveInScene ? null : $"works on while {State}";
            }
        }

        protected override void OnWake() => Pass("woke", State.Asleep, State.Off);

        protected override void OnEnable() => Pass("was enabled", State.Off, State.On);

        protected override void OnStart()
        {
            // Never reset, so switching off and on again must not bring a second start.
            Fault ??= hasStarted ? "started twice" : null;
            hasStarted = true;
            Pass("started", State.On, State.On);
        }

        protected override void OnUpdate()
        {
            Fault ??= hasStarted ? null : "was updated before its start";
            Pass("was updated", State.On, State.On);
        }

        protected override void OnDisable() => Pass("was disabled", State.On, State.Off);

        protected override void OnDestroy() => Pass("was destroyed", State.Off, State.Gone);

        /// <summary>
        /// State changes before act runs, because act may set off further hooks of this same
        /// component. If it disables the node during OnEnable, OnDisable must already find On.
        /// </summary>
        private void Pass(string what, State from, State to)
        {
            Fault ??= State == from ? null : $"{what} while {State}";
            State = to;
            act();
        }
    }
}
