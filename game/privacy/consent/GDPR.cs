namespace Korvelin.Privacy;

/// <summary>What is kept of the player's answer about advertisements.</summary>
public static class GDPR
{
    public enum ConsentType
    {
        PrivacyPolicy = 0,
        TargetedAds = 1,
    }

    public enum ConsentState
    {
        /// <summary>Nothing is known yet.</summary>
        Unavailable = 0,

        /// <summary>No law asks for his consent.</summary>
        NotRelevant = 1,

        NotSeen = 2,
        Answered = 3,
    }

    public enum ConsentPopupType
    {
        Unknown = 0,

        /// <summary>The game's own.</summary>
        Kc = 1,

        /// <summary>The form of the consent service.</summary>
        Iab = 2,
    }

    /// <summary>Its fields are named as they are stored.</summary>
    public record struct ConsentData
    {
        public ConsentType type;
        public ConsentState state;

        /// <summary>The game's own question comes with the start, until he has answered.</summary>
        public bool shouldAskConsent;

        /// <summary>His answer, or what counts without one.</summary>
        public bool consentIsGiven;

        public bool readOnly;
        public ConsentPopupType consentPopupType;
    }
}
