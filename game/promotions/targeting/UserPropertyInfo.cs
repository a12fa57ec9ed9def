namespace Korvelin.PromoSystem;

/// <summary>A condition that an answer meets or not.</summary>
public abstract record UserPropertyInfo
{
    public abstract bool Check(object value);
}

public sealed record IntUserPropertyInfo(int Min, int Max) : UserPropertyInfo
{
    public override bool Check(object value) => (int)value >= Min && (int)value <= Max;
}

/// <summary>Numbers count to two decimals.</summary>
public sealed record FloatUserPropertyInfo(float Min, float Max) : UserPropertyInfo
{
    public override bool Check(object value) => Round((float)value) >= Round(Min) && Round((float)value) <= Round(Max);

    private static double Round(float number) => Math.Round(number * 100.0, MidpointRounding.ToEven) / 100;
}

public sealed record BoolUserPropertyInfo(bool Expected) : UserPropertyInfo
{
    public override bool Check(object value) => (bool)value == Expected;
}

public sealed record StringUserPropertyInfo(string Expected) : UserPropertyInfo
{
    public override bool Check(object value) => value is string text && text == Expected;
}

/// <param name="StartDate">In seconds since 1970, as the clock on the wall shows them.</param>
/// <param name="EndDate">As well.</param>
public sealed record DateTimeUserPropertyInfo(long StartDate, long EndDate) : UserPropertyInfo
{
    public override bool Check(object value) => WallClock.ToTimestamp((DateTime)value) is var date && date >= StartDate && date <= EndDate;
}
