using System.Net;

namespace Rackmoor;

/// <summary>Writes the address that opens a mail with a log in it.</summary>
public static class LogMail
{
    /// <summary>Systems cut longer addresses off, or refuse them.</summary>
    public const int LongestAddress = 2000;

    /// <summary>The mail gets the newest lines that fit.</summary>
    public static string Write(string recipient, string subject, IReadOnlyList<string> log)
    {
        var start = $"mailto:{recipient}?subject={EscapeURL(subject)}&body=";
        var room = LongestAddress - start.Length - EscapeURL(Frame("")).Length;
        var first = log.Count;
        while (first > 0 && EscapeURL($"{log[first - 1]}\n").Length is var length && length <= room)
        {
            room -= length;
            first--;
        }

        return start + EscapeURL(Frame(string.Join('\n', log.Skip(first))));
    }

    /// <summary>As in a form, but with a blank that every mail program reads as one.</summary>
    public static string EscapeURL(string text) => WebUtility.UrlEncode(text).Replace("+", "%20");

    private static string Frame(string log) =>
        $"\n\n\n-----------------LOG------------------\n\n\n{log}\n\n-------------END OF LOG------------------\n";
}
