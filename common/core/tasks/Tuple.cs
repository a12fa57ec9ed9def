/*
 * Holds two values set once; equality is by reference, unlike System.Tuple.
 */
namespace Korvelin.Core;

public sealed class Tuple<A, B>(A first, B second)
{
    public A First { get; } = first;

    public B Second { get; } = second;
}
