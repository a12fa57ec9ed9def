namespace Runa;

/// <summary>What a routine can yield to go on only when it is over. Yielding null waits for the next frame.</summary>
public interface IWaitInstruction
{
    bool keepWaiting { get; }
}

/// <summary>Waits so many seconds of game time; none means until the next frame.</summary>
public sealed record WaitForSeconds(float Seconds);

/// <summary>Waits so many seconds of real time, whatever the game's time scale is.</summary>
public sealed record WaitForRealSeconds(float Seconds);

/// <summary>Waits for the next fixed step.</summary>
public sealed record WaitForFixedStep;

/// <summary>Waits until the frame has been drawn.</summary>
public sealed record WaitForEndOfFrame;

/// <summary>Waits until the condition holds; it is asked once a frame.</summary>
public sealed class WaitUntil(Func<bool> condition) : IWaitInstruction
{
    public bool keepWaiting => !condition();
}

/// <summary>Waits as long as the condition holds.</summary>
public sealed class WaitWhile(Func<bool> condition) : IWaitInstruction
{
    public bool keepWaiting => condition();
}
