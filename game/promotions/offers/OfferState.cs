namespace Korvelin.PromoSystem;

public enum OfferState
{
    /// <summary>Its start date lies ahead.</summary>
    NotStarted = 0,

    /// <summary>It waits for what begins it.</summary>
    WaitStartTrigger = 1,

    /// <summary>The player can have it.</summary>
    Active = 2,

    /// <summary>It rests.</summary>
    WaitWakeUpTrigger = 3,

    /// <summary>It never comes again.</summary>
    Killed = 4,
}
