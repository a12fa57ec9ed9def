namespace Korvelin.Core;

public static class IListExtensions
{
    public static T PickRandom<T>(this IReadOnlyList<T> list) => list[Application.Random.Next(list.Count)];

    /// <summary>An item of twice the weight comes twice as often; none from an empty list.</summary>
    public static T? PickRandomWithWeights<T>(this IReadOnlyList<T> list, Func<T, float> weightSelector)
    {
        double left = Application.Random.Range(0, list.Sum(weightSelector));
        foreach (var item in list)
        {
            var weight = weightSelector(item);
            if (left <= weight)
            {
                return item;
            }

            left -= weight;
        }

        return default;
    }

    /// <summary>
    /// Rolls for each item, anew each time the result is walked. The chance is that of staying out: 0 always passes.
    /// </summary>
    public static IEnumerable<T> PickRandomsWithChances<T>(this IEnumerable<T> list, Func<T, float> chanceSelector) =>
        list.Where(item => chanceSelector(item) <= Application.Random.Unit());
}
