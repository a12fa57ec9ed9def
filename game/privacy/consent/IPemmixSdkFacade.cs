namespace Korvelin.Privacy;

/// <summary>The service that asks the player what may be done with his data, and keeps his answers. It always has one.</summary>
public interface IPemmixSdkFacade
{
    ConsentMode GetConsentMode();

    /// <summary>Ends at once when he has answered before.</summary>
    Task RequestConsentIfRequired();

    /// <summary>Lets him change his answers.</summary>
    Task ManageConsent();

    void Forget();
}

/// <summary>What the player allows.</summary>
/// <param name="AnalyticsStorage">Reports of how he plays.</param>
/// <param name="AdStorage">Advertisements keep something on his machine.</param>
/// <param name="AdUserData">They use what is known of him.</param>
/// <param name="AdPersonalization">They suit him.</param>
public sealed record ConsentMode(bool AnalyticsStorage, bool AdStorage = false, bool AdUserData = false, bool AdPersonalization = false);
