/*
 * Checks variables that hold several values, and components that enter a camera into a variable
 * while their object lives. Array variables hand out a new array for each change, list variables
 * tell of each call, and a searchable array also finds its items by a key. The small nested
 * classes only close the generic types, apart from Index, which supplies the key. The list heard
 * collects what the listeners were told.
 */
using Korvelin.Core;
using Rackmoor;

namespace Tests.Common.Core;

public sealed class CollectionVariableTests : IDisposable
{
    private readonly HeadlessGame game = new();
    private readonly List<string> heard = [];

    public void Dispose() => game.Dispose();

    [Fact]
    public void AnArrayThatWasHandedOutNeverChanges()
    {
        var letters = new Letters();
        var handedOut = new List<string[]>();
        letters.OnValuesChanged += handedOut.Add;

        letters.AddValue("a");
        letters.AddValue("b");
        letters.AddValue("a");
        // Only the first of the two equal letters goes, so b and the later a remain.
        letters.RemoveValue("a");
        letters.Clear();

        // Compared after the last change: had one array been altered in place, the earlier entries
        // would no longer show their old contents.
        Assert.Equal<string[]>([["a"], ["a", "b"], ["a", "b", "a"], ["b", "a"], []], handedOut);
    }

    [Fact]
    public void RemovingWhatIsNotThereIsSilentInAnArrayAndToldByAList()
    {
        var letters = new Letters { values = ["a"] };
        letters.OnUntypedValueSet += _ => heard.Add("array");
        letters.RemoveValue("x");
        Assert.Empty(heard);

        var words = DataAsset.Load(new StringListVariable { initialValue = ["one"] });
        words.OnValueSet += list => heard.Add(string.Join(" ", list));
        words.Remove("x");
        words.Add("two");
        // The first entry comes from removing x, which isn't there: the list tells its listeners
        // although nothing changed.
        Assert.Equal(["one", "one two"], heard);

        words.ResetVariable();
        Assert.Equal(["one"], words.Value);
    }

    [Fact]
    public void LoadingEmptiesThePlacesOfAnArray()
    {
        var letters = DataAsset.Load(new Letters { values = ["a", "b", "c"] });
        // The length survives loading while the contents don't, so whoever reads the array must
        // expect null in its places.
        Assert.Equal<string?[]>([null, null, null], letters.Values);

        // Groups of balls are made anew by each match: empty places would stand for groups that are missing.
        var groups = new BallVariablesArrayVariable { values = [new(), new()] };
        groups.OnValuesChanged += left => heard.Add($"{left.Length} groups");
        Assert.Empty(DataAsset.Load(groups).Values);
        Assert.Equal(["0 groups"], heard);
    }

    [Fact]
    public void AKeyFindsOnlyWhatTheArrayHolds()
    {
        var words = new Index { values = ["ape"] };
        // The value was put straight into the field, past SetValues and AddValue, so removal
        // doesn't find it and the array stays as it was.
        words.RemoveValue("ape");
        Assert.Equal(["ape"], words.Values);

        words.SetValues(["ant", "bee"]);
        words.AddValue("cat");
        words.RemoveValue("ant");

        Assert.Equal((null, "bee", "cat"), (words.GetValueForKey('a'), words.GetValueForKey('b'), words.GetValueForKey('c')));
        // The key is the first letter, and c already belongs to cat. The refused value must not
        // get into the array either.
        Assert.Throws<ArgumentException>(() => words.AddValue("cow"));
        Assert.Equal(["bee", "cat"], words.Values);
    }

    [Fact]
    public void ADestroyedObjectTakesItselfOutOfTheVariableUnlessAnotherTookItsPlace()
    {
        var camera = DataAsset.Load(new CameraVariable());
        var first = game.Show(Registered("first"));
        var second = Registered("second").Enter();
        Assert.Same(second.GetComponent<Camera>(), camera.Value);

        // The variable now holds the second camera, so the end of the first must not clear it.
        // Only the end of the camera it holds sets it to null.
        first.Destroy();
        game.Step();
        Assert.Same(second.GetComponent<Camera>(), camera.Value);

        second.Destroy();
        game.Step();
        Assert.Null(camera.Value);

        SceneNode Registered(string name) => new(name) { new Camera(), new RegisterCameraVariable { componentVariable = camera } };
    }

    [Fact]
    public void AnArrayListsEachLivingObjectOnceInWakingOrder()
    {
        var cameras = new Cameras();
        var tree = game.Show(new SceneNode("tree") { Registered("a"), Registered("b") });
        // A second component registers the same camera, which must still be listed once.
        tree.FindChild("a")!.Add(new RegisterCameras { componentVariable = cameras });
        Assert.Equal(["a", "b"], Names());

        tree.FindChild("a")!.Destroy();
        game.Step();
        Assert.Equal(["b"], Names());

        IEnumerable<string> Names() => cameras.Values.Select(camera => camera.Node.name);
        SceneNode Registered(string name) => new(name) { new Camera(), new RegisterCameras { componentVariable = cameras } };
    }

    private sealed class Letters : ArrayVariable<string>;

    private sealed class Cameras : ArrayVariable<Camera>;

    private sealed class RegisterCameras : RegisterArrayVariable<Camera, Cameras>;

    private sealed class Index : SearchableArrayVariable<char, string>
    {
        /// <summary>
        /// Needs an item of at least one character, since an empty string has no first one.
        /// </summary>
        protected override char KeyForComponent(string item) => item[0];
    }
}
