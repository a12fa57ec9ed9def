using System.Globalization;
using System.Text;

namespace Korvelin.Core;

public static partial class Json
{
    private enum Token
    {
        None,
        ObjectStart,
        ObjectEnd,
        ArrayStart,
        ArrayEnd,
        Colon,
        Comma,
        String,
        Number,
        True,
        False,
        Null,
    }

    internal sealed class Parser(string text)
    {
        /// <summary>Each level takes some of the thread's stack, and running out of it would end the game.</summary>
        private const int MaxDepth = 200;

        private int position;
        private int depth;

        public object? ParseValue() => ParseValue(NextToken());

        private Dictionary<string, object?>? ParseObject()
        {
            var members = new Dictionary<string, object?>();
            Read();
            while (true)
            {
                switch (NextToken())
                {
                    case Token.None:
                        return null;
                    case Token.Comma:
                        break;
                    case Token.ObjectEnd:
                        return members;
                    default:
                        var key = ParseString();
                        if (NextToken() != Token.Colon)
                        {
                            return null;
                        }

                        Read();
                        members[key] = ParseValue();
                        break;
                }
            }
        }

        private List<object?>? ParseArray()
        {
            var elements = new List<object?>();
            Read();
            while (true)
            {
                switch (NextToken())
                {
                    case Token.None:
                        return null;
                    case Token.Comma:
                        break;
                    case Token.ArrayEnd:
                        return elements;
                    case Token.Colon:
                        throw new FormatException($"There is a colon in a list, at character {position}.");
                    case var token:
                        elements.Add(ParseValue(token));
                        break;
                }
            }
        }

        private string ParseString()
        {
            var characters = new StringBuilder();
            Read();
            while (position < text.Length)
            {
                var character = Read();
                if (character == '"')
                {
                    break;
                }

                if (character != '\\')
                {
                    characters.Append(character);
                }
                else if (position < text.Length)
                {
                    ParseEscape(characters);
                }
            }

            return characters.ToString();
        }

        private static double ParseDouble(string word) =>
            double.TryParse(word, NumberStyles.Any, CultureInfo.InvariantCulture, out var number) ? number : 0;

        private object ParseNumber()
        {
            var word = ReadWord();
            if (word.Contains('.'))
            {
                return ParseDouble(word);
            }

            if (int.TryParse(word, NumberStyles.Any, CultureInfo.InvariantCulture, out var small))
            {
                return small;
            }

            if (long.TryParse(word, NumberStyles.Any, CultureInfo.InvariantCulture, out var large))
            {
                return large;
            }

            return ParseDouble(word);
        }

        private object? ParseValue(Token token)
        {
            if (++depth > MaxDepth)
            {
                throw new FormatException($"The text is nested more than {MaxDepth} levels deep.");
            }

            object? value = token switch
            {
                Token.String => ParseString(),
                Token.Number => ParseNumber(),
                Token.ObjectStart => ParseObject(),
                Token.ArrayStart => ParseArray(),
                Token.True => true,
                Token.False => false,
                _ => null,
            };
            depth--;
            return value;
        }

        private void ParseEscape(StringBuilder characters)
        {
            var character = Read();
            switch (character)
            {
                case '"' or '\\' or '/':
                    characters.Append(character);
                    break;
                case 'b':
                    characters.Append('\b');
                    break;
                case 'f':
                    characters.Append('\f');
                    break;
                case 'n':
                    characters.Append('\n');
                    break;
                case 'r':
                    characters.Append('\r');
                    break;
                case 't':
                    characters.Append('\t');
                    break;
                case 'u':
                    string digits = new([Read(), Read(), Read(), Read()]);
                    characters.Append((char)ushort.Parse(digits, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture));
                    break;
            }
        }

        /// <summary>Looks at what comes next. Commas and closing brackets are then done with; all else is still to be read.</summary>
        private Token NextToken()
        {
            while (char.IsWhiteSpace(Peek()))
            {
                position++;
            }

            switch (Peek())
            {
                case '{':
                    return Token.ObjectStart;
                case '[':
                    return Token.ArrayStart;
                case '}':
                    position++;
                    return Token.ObjectEnd;
                case ']':
                    position++;
                    return Token.ArrayEnd;
                case ',':
                    position++;
                    return Token.Comma;
                case ':':
                    return Token.Colon;
                case '"':
                    return Token.String;
                case '-' or (>= '0' and <= '9'):
                    return Token.Number;
                default:
                    return ReadWord() switch
                    {
                        "true" => Token.True,
                        "false" => Token.False,
                        "null" => Token.Null,
                        _ => Token.None,
                    };
            }
        }

        private string ReadWord()
        {
            var start = position;
            while (position < text.Length && !char.IsWhiteSpace(text[position]) && !"{}[],:\"".Contains(text[position]))
            {
                position++;
            }

            return text[start..position];
        }

        private char Peek() => position < text.Length ? text[position] : throw new FormatException("The text ends too early.");

        private char Read()
        {
            var character = Peek();
            position++;
            return character;
        }
    }
}
