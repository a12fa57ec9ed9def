using System.Collections;
using System.Globalization;
using System.Text;

namespace Korvelin.Core;

public static partial class Json
{
    internal sealed class Serializer
    {
        private readonly StringBuilder output = new();

        public override string ToString() => output.ToString();

        public void SerializeValue(object? value)
        {
            switch (value)
            {
                case null:
                    output.Append("null");
                    break;
                case string text:
                    SerializeString(text);
                    break;
                case bool flag:
                    output.Append(flag ? "true" : "false");
                    break;
                case IDictionary map:
                    SerializeObject(map);
                    break;
                case IList list:
                    SerializeArray(list);
                    break;
                default:
                    SerializeOther(value);
                    break;
            }
        }

        private void SerializeObject(IDictionary map)
        {
            output.Append('{');
            var isFirst = true;
            foreach (DictionaryEntry member in map)
            {
                if (!isFirst)
                {
                    output.Append(',');
                }

                isFirst = false;
                SerializeString($"{member.Key}");
                output.Append(':');
                SerializeValue(member.Value);
            }

            output.Append('}');
        }

        private void SerializeArray(IList list)
        {
            output.Append('[');
            for (var i = 0; i < list.Count; i++)
            {
                if (i > 0)
                {
                    output.Append(',');
                }

                SerializeValue(list[i]);
            }

            output.Append(']');
        }

        private void SerializeString(string text)
        {
            output.Append('"');
            foreach (var character in text)
            {
                if (character is >= ' ' and <= '~' and not ('"' or '\\'))
                {
                    output.Append(character);
                }
                else
                {
                    output.Append(Escape(character));
                }
            }

            output.Append('"');
        }

        private static string Escape(char character) => character switch
        {
            '"' => "\\\"",
            '\\' => "\\\\",
            '\b' => "\\b",
            '\f' => "\\f",
            '\n' => "\\n",
            '\r' => "\\r",
            '\t' => "\\t",
            _ => $"\\u{(int)character:x4}",
        };

        private void SerializeOther(object value)
        {
            switch (value)
            {
                case sbyte or byte or short or ushort or int or uint or long or ulong:
                    output.Append(((IFormattable)value).ToString(null, CultureInfo.InvariantCulture));
                    break;
                case double.NaN or double.PositiveInfinity or double.NegativeInfinity:
                case float.NaN or float.PositiveInfinity or float.NegativeInfinity:
                    // JSON has no word for them: one such number would make the whole text unreadable.
                    output.Append("null");
                    break;
                case float or double:
                    output.Append(((IFormattable)value).ToString("R", CultureInfo.InvariantCulture));
                    break;
                case decimal number:
                    output.Append(((double)number).ToString("R", CultureInfo.InvariantCulture));
                    break;
                default:
                    SerializeString($"{value}");
                    break;
            }
        }
    }
}
