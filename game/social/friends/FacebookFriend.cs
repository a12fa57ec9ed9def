using System.Globalization;
using Korvelin.Localization;
using Rackmoor;

namespace Korvelin.Rackmoor.Social;

/// <summary>Another player, as far as he shows himself.</summary>
/// <param name="name">What he calls himself; empty for nothing.</param>
/// <param name="id">Always the same, whatever he calls himself.</param>
/// <param name="publicProgression">How far he is, and what he has done.</param>
public sealed class FacebookFriend(string name, string id, PublicProgress publicProgression)
{
    private const int LongestName = 20;
    private const int LongestId = 64;
    private const double LargestNumber = 1e9;

    private string givenName = name;

    public FacebookFriend(string name, string facebookID, int maxUnlockedLevel)
        : this(name, facebookID, new PublicProgress { MaximumUnlockedLevel = maxUnlockedLevel })
    {
    }

    public string Name => givenName.Length > 0 ? givenName : LocalizationKeys.DEFAULT_PROFILE_NAME.Localize();

    public string ID => id;

    public PublicProgress PublicProgression { get; private set; } = publicProgression;

    public Picture ProfilePicture => Animals.OfFriend(id);

    public void UpdateData(FacebookFriend other) => (givenName, PublicProgression) = (other.givenName, other.PublicProgression);

    /// <summary>Nothing that comes from elsewhere is believed. Whoever can't be read, or has not played yet, is passed over.</summary>
    /// <exception cref="FormatException">The text is no list of friends at all.</exception>
    public static IEnumerable<FacebookFriend> ReadAll(string json) =>
        (Json.Deserialize(json) as List<object?> ?? throw new FormatException("These are no friends.")).Select(Read).OfType<FacebookFriend>();

    public static string WriteAll(IEnumerable<FacebookFriend> friends) => Json.Serialize(friends
        .Select(friend => (object?)new Dictionary<string, object?>
        {
            ["name"] = friend.givenName,
            ["id"] = friend.ID,
            ["public_progression"] = Json.Deserialize(RecordText.Write(friend.PublicProgression)),
        })
        .ToList());

    private static FacebookFriend? Read(object? told) =>
        told is Dictionary<string, object?> friend
        && friend.GetValueOrDefault("id") is string { Length: > 0 and <= LongestId } id
        && friend.GetValueOrDefault("public_progression") is Dictionary<string, object?> { Count: > 0 } progress
        && ReadProgress(progress) is { } read
            ? new(ReadName(friend.GetValueOrDefault("name") as string ?? ""), id, read)
            : null;

    private static string ReadName(string told)
    {
        var letters = new StringInfo(string.Concat(told.Take(LongestId).Where(IsLetter)).Trim());
        return letters.LengthInTextElements > LongestName ? letters.SubstringByTextElements(0, LongestName) : letters.String;
    }

    /// <summary>Others break lines, or turn the way in which all that follows is written.</summary>
    private static bool IsLetter(char letter) => char.GetUnicodeCategory(letter)
        is not (UnicodeCategory.Control or UnicodeCategory.Format or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator);

    private static PublicProgress? ReadProgress(Dictionary<string, object?> told)
    {
        var progress = new PublicProgress();
        try
        {
            RecordText.Read(Json.Serialize(told.ToDictionary(entry => entry.Key, entry => Bound(entry.Value))), progress);
        }
        catch (FormatException)
        {
            return null;
        }

        progress.TotalAccuracy = Math.Min(progress.TotalAccuracy, 100);
        return progress;
    }

    private static object? Bound(object? value)
    {
        if (value is not (int or long or double))
        {
            return value;
        }

        var number = Math.Clamp(Convert.ToDouble(value, CultureInfo.InvariantCulture), 0, LargestNumber);
        return number == Math.Floor(number) ? (int)number : number;
    }
}
