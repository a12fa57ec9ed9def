/*
 * Shares a text; the constructor replaces the null that initialValue would otherwise start with.
 */
namespace Korvelin.Core;

public class StringVariable : Variable<string>
{
    public StringVariable() => initialValue = "";
}
