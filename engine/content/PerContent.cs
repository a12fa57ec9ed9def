namespace Runa;

/// <summary>What was made of the game's files. When others take their place, it is made anew.</summary>
public sealed class PerContent<T>(Func<T> create)
{
    private readonly PerGame<Made?> made = new(() => null);

    public T Value
    {
        get
        {
            var now = Application.Content.Edition;
            var known = made.Value;
            if (known?.Of != now)
            {
                made.Value = known = new(now, create());
            }

            return known.Value;
        }
    }

    private sealed record Made(int Of, T Value);
}
