/*
 * Holds the JSON rules that content reading shares and turns the serializer's errors into short
 * messages for the file's writer. Unknown names, missing constructor parameters and forbidden
 * nulls raise a JsonException, which Explain shortens.
 */
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.RegularExpressions;

namespace Runa;

/// <summary>How content files are written: names as in the code, comments and trailing commas allowed.</summary>
public static class ContentJson
{
    public static JsonSerializerOptions Options { get; } = new()
    {
        PropertyNameCaseInsensitive = true,
        IncludeFields = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
        Converters = { new JsonStringEnumConverter(allowIntegerValues: false), new Vector2Converter(), new ColorConverter() },
    };

    /// <summary>What is wrong with a file, for who has written it.</summary>
    public static string Explain(JsonException error)
    {
        var what = error.Message.Split(" Path: ")[0].TrimEnd('.');
        // The patterns rely on the serializer's English wording; a message that fits none is
        // passed on as it is. For a wrong value the last part of the path is named:
        // "$.colors.shaft" gives "shaft".
        what = Regex.Match(what, "^The JSON property '(.*)' could not be mapped") is { Success: true } unknown ? $"there is no word \"{unknown.Groups[1]}\""
            : Regex.Match(what, "missing required properties including: (.*)") is { Success: true } missing ? $"it lacks {missing.Groups[1].Value.Replace('\'', '"')}"
            : what.StartsWith("The JSON value could not be converted", StringComparison.Ordinal) ? $"\"{error.Path?.Split('.')[^1]}\" can't have this value"
            : what;
        // The serializer counts lines from 0, editors from 1.
        return error.LineNumber is { } line ? $"line {line + 1}: {what}" : what;
    }
}
