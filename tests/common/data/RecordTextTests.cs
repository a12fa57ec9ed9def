/*
 * Checks how RecordText writes a PlayerData tree and reads it back into an existing one, including
 * shared lists, class names, refused texts and parts that stay unread until opened. The round-trip
 * test names no fields: Fill, Grow and Another call one another to change what reflection finds,
 * and Describe flattens the result into comparable lines. A new field is therefore covered as soon
 * as its type is one that Another can make.
 */
using System.Collections;
using System.Reflection;
using Korvelin.Core;
using Korvelin.Economy.Lives;

namespace Tests.Common.Data;

public sealed class RecordTextTests : IDisposable
{
    /// <summary>
    /// DeclaredOnly keeps inherited fields out, because FieldsOf visits each base class itself;
    /// without it they would be listed twice.
    /// </summary>
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private readonly HeadlessGame game = new();
    /// <summary>
    /// Goes up with each call of Another, so that two numbers or texts in the tree differ and a
    /// mix-up between fields shows.
    /// </summary>
    private int last;

    public RecordTextTests() => game.Open(new PlayerDataService());

    public void Dispose() => game.Dispose();

    /// <summary>A field that a record forgets to name comes back with its default.</summary>
    [Fact]
    public void EveryFieldOfThePlayersRecordComesBack()
    {
        var record = new PlayerData();
        Fill(record);

        var read = new PlayerData();
        RecordText.Read(RecordText.Write(record), read);

        // Guards the test itself: a field that Fill left at its default would look right even if
        // the text had lost it.
        Assert.Empty(Describe(record).Intersect(Describe(new PlayerData())));
        Assert.Equal(Describe(record), Describe(read));
        // The texts also hold the class names of modifiers, which Describe leaves out.
        Assert.Equal(RecordText.Write(record), RecordText.Write(read));
    }

    [Fact]
    public void ANewPlayersRecordHasItsMembersInOrder()
    {
        var text = RecordText.Write(new PlayerData());

        Assert.StartsWith("{\"profile\":{\"currentCueProductID\":\"cue:beginner\",", text);
        Assert.EndsWith("\"rentalCues\":[],\"vandrelUserID\":\"\",\"vandrelProgressID\":\"\",\"userSegment\":\"_NET_\",\"hasSegmentAttributed\":false}", text);
        // Comparing the keys as a sequence checks their order as well as their names.
        Assert.Equal(
            ["profile", "sagamap", "options", "metaGame", "ftue", "advertising", "loginRewards", "rentalCues", "vandrelUserID", "vandrelProgressID", "userSegment", "hasSegmentAttributed"],
            ((Dictionary<string, object?>)Json.Deserialize(text)!).Keys);
        Assert.Contains("\"levelToHighscores\":[]", text);
        Assert.Contains("\"firstPlayedSession\":\"0001-01-01T00:00:00.0000000\"", text);
    }

    [Fact]
    public void OnlyWhatTheTextHoldsChanges()
    {
        var record = new PlayerData();
        record.Profile.SetTotalStars(3);
        record.Profile.SetSessionCount(2);
        record.Profile.AddCueToFavorites("a");
        record.Profile.AddCueToFavorites("b");
        record.RentalCues.Add(new() { ProductId = "cue:a" });
        record.RentalCues.Add(new() { ProductId = "cue:b" });

        RecordText.Read("{}", record);
        // The session count is not in the text and stays 2, and the unknown name is passed over.
        // Of the favourites a is gone while b stays beside c, whereas the rental cues end up as
        // the text's single one.
        RecordText.Read("{\"profile\":{\"totalStars\":5,\"ofANewerGame\":[1],\"favoriteCuesProductIDsVariable\":[\"c\"]},\"rentalCues\":[{\"ProductId\":\"cue:c\"}]}", record);

        Assert.Equal((5, 2), (record.Profile.TotalStars, record.Profile.SessionCount));
        Assert.Equal((false, true, true), (record.Profile.IsFavoriteCue("a"), record.Profile.IsFavoriteCue("b"), record.Profile.IsFavoriteCue("c")));
        Assert.Equal("cue:c", Assert.Single(record.RentalCues).ProductId);

        // Empties the favourites but leaves the rental cues alone.
        PlayerData.ResetCollections(record);
        Assert.False(record.Profile.IsFavoriteCue("c"));
        Assert.Single(record.RentalCues);
    }

    [Fact]
    public void OneListForSeveralDaysIsWrittenOnceAndStaysOne()
    {
        var record = new PlayerData();
        // The shared list is one object used for three of the four days. It is written in full
        // with an $id the first time and as a $ref after that, while the coins list, used once,
        // gets no $id.
        List<RewardInfo> coins = [new("coin", 50, null)], shared = [new("coin", 100, "coin 100")];
        foreach (var day in new[] { shared, coins, shared, shared })
        {
            record.LoginRewards.AddNextRewards(day);
        }

        var text = RecordText.Write(record);
        var read = new PlayerData();
        RecordText.Read(text, read);

        Assert.Contains("[{\"$id\":1,\"$content\":[{\"id\":\"coin\",\"amount\":100,\"qelBundleKey\":\"coin 100\"}]},[{", text);
        Assert.Contains(",{\"$ref\":1},{\"$ref\":1}]", text);
        Assert.Equal([100, 50, 100, 100], read.LoginRewards.NextPeriodRewards.Select(day => day[0].Amount));
        // Equal amounts would not show whether the days were copied, so the objects themselves are
        // compared.
        Assert.Same(read.LoginRewards.NextPeriodRewards[0], read.LoginRewards.NextPeriodRewards[3]);
    }

    /// <summary>
    /// A name that does not fit the list gives the list's own element class, and the duration is
    /// still read. Here $type comes after the duration, so the class can't depend on being named
    /// first.
    /// </summary>
    [Theory]
    [InlineData("Korvelin.Economy.Lives.InfiniteLivesModifier", typeof(InfiniteLivesModifier))]
    [InlineData("Korvelin.Rackmoor.PlayerData", typeof(LivesSystemTimeBasedModifier))]
    [InlineData("System.IO.FileInfo", typeof(LivesSystemTimeBasedModifier))]
    public void TheTextCreatesOnlyClassesThatBelongThere(string name, Type created)
    {
        var record = new PlayerData();
        RecordText.Read($"{{\"metaGame\":{{\"livesServiceData\":{{\"activeModifiers\":[{{\"duration\":60,\"$type\":\"{name}\"}}]}}}}}}", record);

        var modifier = Assert.Single(record.MetaGame.LivesServiceData.ActiveModifiers);
        Assert.IsType(created, modifier);
        Assert.Equal(60, modifier.Duration);
    }

    /// <summary>
    /// In turn: no text, a list in place of the record, a missing closing brace, null for a part, a
    /// word for a number, a word for a date, and a $ref to an $id that was never given.
    /// </summary>
    [Theory]
    [InlineData("")]
    [InlineData("[]")]
    [InlineData("{\"profile\":{\"totalStars\":5}")]
    [InlineData("{\"profile\":null}")]
    [InlineData("{\"profile\":{\"totalStars\":\"many\"}}")]
    [InlineData("{\"profile\":{\"firstPlayedSession\":\"yesterday\"}}")]
    [InlineData("{\"metaGame\":{\"toursData\":{\"tours\":{\"$ref\":1}}}}")]
    public void WhatIsNoRecordIsRefused(string text) =>
        Assert.Throws<FormatException>(() => RecordText.Read(text, new PlayerData()));

    /// <summary>
    /// The second case lies beyond the range of an int and must still arrive as a float. The last
    /// three hold no usable record, so opening them gives null.
    /// </summary>
    [Theory]
    [InlineData("{\"duration\":60,\"$type\":\"Korvelin.Economy.Lives.InfiniteLivesModifier\"}", 60f)]
    [InlineData("{\"duration\":3000000000,\"$type\":\"Korvelin.Economy.Lives.InfiniteLivesModifier\"}", 3e9f)]
    [InlineData("{\"duration\":\"long\"}", null)]
    [InlineData("[]", null)]
    [InlineData("null", null)]
    public void APartThatNobodyHasOpenedStaysAsItWasAndAFaultInItCostsNothingElse(string part, float? duration)
    {
        var (record, text) = (new PlayerData(), $"{{\"metaGame\":{{\"tournamentsPersistentData\":{part}}},\"userSegment\":\"a\"}}");
        RecordText.Read(text, record);
        // Before it is opened, the part is written back word for word, even when its content is
        // faulty.
        Assert.Contains($"\"tournamentsPersistentData\":{part}", RecordText.Write(record));
        Assert.Equal("a", record.UserSegment);

        Assert.Equal(duration, record.MetaGame.TournamentsPersistentData.Open<LivesSystemTimeBasedModifier>()?.Duration);

        // Reading again brings the unopened text back, so the null below comes from
        // ResetCollections, in the two good cases too.
        RecordText.Read(text, record);
        PlayerData.ResetCollections(record);
        Assert.Null(record.MetaGame.TournamentsPersistentData.Open<LivesSystemTimeBasedModifier>());
    }

    /// <summary>Gives every field that holds a value another one than before, and every collection an element.</summary>
    private void Fill(object record)
    {
        // Collections and nested records are changed in place. A record that is a struct arrives
        // here as a boxed copy, and filling that would leave the field as it was, so it goes to
        // the last branch, where a new one is made and stored. Fields that are null go there as
        // well.
        foreach (var field in FieldsOf(record.GetType()))
        {
            var value = field.GetValue(record);
            if (value is IList or IDictionary)
            {
                Grow(value);
            }
            else if (value is IRecord and not ValueType)
            {
                Fill(value);
            }
            else if (value is SealedRecord part)
            {
                part.Set((LivesSystemTimeBasedModifier)Another(typeof(LivesSystemTimeBasedModifier)));
            }
            else
            {
                // A bool is flipped, since its default may already be true. For a nullable field
                // the type inside is used.
                field.SetValue(record, value is bool flag ? !flag : Another(Nullable.GetUnderlyingType(field.FieldType) ?? field.FieldType));
            }
        }
    }

    private void Grow(object collection)
    {
        // A list's type gives its element type, a dictionary's its key and value types.
        var types = collection.GetType().GetGenericArguments();
        if (collection is IDictionary map)
        {
            map.Add(Another(types[0]), Another(types[1]));
        }
        else
        {
            ((IList)collection).Add(Another(types[0]));
            ((IList)collection).Add(Another(types[0]));
        }
    }

    private object Another(Type type)
    {
        last++;
        if (type.IsEnum)
        {
            // Takes the last value, as the first is likely to be the default.
            return Enum.GetValues(type).GetValue(Enum.GetValues(type).Length - 1)!;
        }

        if (typeof(IRecord).IsAssignableFrom(type) || typeof(IList).IsAssignableFrom(type))
        {
            // A plain modifier is replaced by its subclass, so that the round trip also depends on
            // $type. Constructors that are not public are accepted.
            var made = Activator.CreateInstance(type == typeof(LivesSystemTimeBasedModifier) ? typeof(InfiniteLivesModifier) : type, nonPublic: true)!;
            if (made is IList)
            {
                Grow(made);
            }
            else
            {
                Fill(made);
            }

            return made;
        }

        // With last at 3, an int becomes 1003 and a float 3.1. The string has an umlaut and quotes
        // to test escaping, and the date differs by single ticks, so its text must keep all seven
        // decimals. An unknown type throws, so that a new kind of field can't go untested.
        return Type.GetTypeCode(type) switch
        {
            TypeCode.Int32 => last + 1000,
            TypeCode.Single => last + 0.1f,
            TypeCode.Boolean => true,
            TypeCode.String => $"Ünder \"{last}\"",
            TypeCode.DateTime => new DateTime(2026, 1, 1, 0, 0, 0, DateTimeKind.Utc).AddTicks(last),
            _ => throw new NotSupportedException($"The test has no value for {type}."),
        };
    }

    /// <summary>A line for each value in the tree.</summary>
    private static IEnumerable<string> Describe(object? value, string path = "")
    {
        // The ticks are added because a date's usual text drops fractions of a second. An empty
        // collection gives no line, so elements lost in reading show up as missing lines.
        return value switch
        {
            IRecord => FieldsOf(value.GetType()).SelectMany(field => Describe(field.GetValue(value), $"{path}.{field.Name}")),
            SealedRecord part => Describe(part.Open<LivesSystemTimeBasedModifier>(), path),
            IDictionary map => map.Keys.Cast<object>().SelectMany(key => Describe(map[key], $"{path}[{key}]")),
            IList list => list.Cast<object>().SelectMany((element, i) => Describe(element, $"{path}[{i}]")),
            _ => [$"{path} = {value ?? "null"}{(value as DateTime?)?.Ticks}"],
        };
    }

    /// <summary>
    /// Delegates are left out, as Another has no value for them. The recursion ends at object.
    /// </summary>
    private static IEnumerable<FieldInfo> FieldsOf(Type? type) => type is null || type == typeof(object)
        ? []
        : type.GetFields(Own).Where(field => !typeof(Delegate).IsAssignableFrom(field.FieldType)).Concat(FieldsOf(type.BaseType));
}
