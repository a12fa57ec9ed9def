using System.Collections.Immutable;
using System.Text;

namespace Rackmoor;

/// <summary>The faces of players. Nobody uploads a picture of himself.</summary>
public static class Animals
{
    private static readonly ImmutableArray<string> OfFriends = ["bear", "cat", "dog", "frog", "koala", "lion", "monkey", "owl", "panda", "rabbit", "raccoon", "tiger"];

    public static IEnumerable<Sprite> CreateAll() => [Create("fox", Icons.Fox), .. OfFriends.Select(name => Create(name, Get(name)))];

    /// <summary>The same friend is always the same animal, on every computer.</summary>
    /// <param name="id">The friend's.</param>
    public static ImageFile OfFriend(string id)
    {
        var sum = 0u;
        foreach (var letter in Encoding.UTF8.GetBytes(id))
        {
            sum = sum * 10 + letter;
        }

        return Get(OfFriends[(int)(sum % (uint)OfFriends.Length)]);
    }

    public static ImageFile Get(string name) => new($"icons/animals/{name}.webp");

    internal static Sprite Create(string name, ImageFile face) => new(face, new(256)) { name = name };
}
