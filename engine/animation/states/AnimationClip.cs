using System.Collections;

namespace Runa;

/// <summary>
/// A movement that is written down: numbers that follow curves, and events at their times. It belongs to no object: an
/// <see cref="Animator"/>, a <see cref="ClipPlayer"/> or a timeline plays it on one. It is composed as
/// <c>new AnimationClip("Pop") { { "Icon", Animated.Scale, curve }, { 0.3f, "OnPopped" } }</c>.
/// </summary>
public sealed class AnimationClip : IEnumerable
{
    private readonly List<ClipTrack> tracks = [];
    private readonly List<ClipEvent> events = [];

    /// <param name="name">What plays it by name calls it so.</param>
    /// <param name="length">Seconds. A clip is at least as long as its last key or event needs.</param>
    /// <param name="loops">Starts again when it has ended.</param>
    public AnimationClip(string name, float length = 0, bool loops = false)
    {
        Finite.Require(length, nameof(Length), name);
        Name = name;
        Loops = loops;

        // A pose still stands for a moment: states that follow each other then always take some time.
        Length = Math.Max(length, 1 / 60f);
    }

    public string Name { get; }

    public bool Loops { get; }

    public float Length { get; private set; }

    internal List<ClipTrack> Tracks => tracks;

    /// <summary>In the order of time.</summary>
    internal List<ClipEvent> Events => events;

    /// <summary>Drives a number of the object that plays the clip.</summary>
    public void Add(Animated number, AnimationCurve curve) => Add("", number, curve);

    /// <param name="path">The names of the children on the way down to the object, such as "Lock/Icon".</param>
    public void Add(string path, Animated number, AnimationCurve curve)
    {
        tracks.Add(new(path, number, curve));
        Length = Math.Max(Length, curve.LastTime);
    }

    /// <summary>Calls what is given under this name to whatever plays the clip.</summary>
    public void Add(float time, string eventName)
    {
        Finite.Require(time, "An event's time", Name);
        var next = events.FindIndex(other => other.Time > time);
        events.Insert(next < 0 ? events.Count : next, new(time, eventName));
        Length = Math.Max(Length, time);
    }

    public override string ToString() => Name;

    IEnumerator IEnumerable.GetEnumerator() => tracks.GetEnumerator();
}
