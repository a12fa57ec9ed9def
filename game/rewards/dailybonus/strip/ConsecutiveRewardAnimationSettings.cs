namespace Rackmoor;

/// <summary>The days that the player sees after his daily chest.</summary>
/// <param name="TodayBoxSprite">The chest that he has opened.</param>
/// <param name="TomorrowBoxSprite">The one that comes next.</param>
/// <param name="Streak">So many days in a row he has come. 0 when he has missed some.</param>
/// <param name="SkipIntro">He wants to see them: they don't move, and stay until he closes them.</param>
public sealed record ConsecutiveRewardAnimationSettings(Sprite? TodayBoxSprite, Sprite? TomorrowBoxSprite, int Streak, bool SkipIntro);
