namespace Rackmoor;

/// <summary>For a part of a state's scene object that depends on the state's place among the open ones.</summary>
public interface IOnStateHandleOrderChanged
{
    /// <param name="order">0 is the lowest.</param>
    void OnOrderChanged(int order);
}
