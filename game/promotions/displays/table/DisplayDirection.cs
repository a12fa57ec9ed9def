namespace Korvelin.PromoSystem;

/// <summary>Where the next display comes from.</summary>
public enum DisplayDirection
{
    FromTop = 0,
    FromBottom = 10,
    FromLeft = 20,
    FromRight = 30,
}
