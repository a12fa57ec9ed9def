namespace Korvelin.Core;

public static class ArrayExtensions
{
    public static T Random<T>(this T[] array) => array[Application.Random.Next(array.Length)];
}
