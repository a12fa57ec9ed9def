using Rackmoor;

namespace Korvelin.Privacy;

/// <summary>Sees to it that the player is asked what may be done with his data, as the law of his country wants it, and that his answers count.</summary>
public sealed class PrivacyManager : BootstrapServiceBase<PrivacyManager>
{
    private Task? fetching;

    public ServerlessGdprManager GdprManager { get; } = new();

    public IPemmixSdkFacade Form { get; init; } = new ConsentForm();

    /// <summary>He is asked about advertisements, or can refuse them.</summary>
    public bool HasCountryConsentLegislation => ConsentManager.HasCountryConsentLegislation;

    /// <summary>The form of the consent service asks him.</summary>
    public bool IsIabCountry => ConsentManager.IsPopupConsentTypeIabCertified;

    /// <summary>He has said so of this very server, at this start or an earlier one.</summary>
    public bool HasAllowedReports => ServerlessGdprManager.KnowsMachine && Form.GetConsentMode().AnalyticsStorage;

    private ServerlessConsentManager ConsentManager => GdprManager.ConsentManager;

    public override void Initialize()
    {
    }

    /// <summary>Ends when it is known by which law he is asked.</summary>
    public Task FindLaw()
    {
        if (fetching is null && !ServerlessGdprManager.KnowsMachine)
        {
            ConsentManager.Forget();
            Form.Forget();
        }

        return fetching ??= GdprManager.FetchCurrentConsentsAndPolicies();
    }

    /// <summary>Ends when he has answered what he has to. What he has answered before counts.</summary>
    public async Task StartPrivacyFlowAsync()
    {
        await FindLaw();
        if (IsIabCountry)
        {
            await Form.RequestConsentIfRequired();
            FollowForm();
        }
        else if (HasCountryConsentLegislation && ConsentManager.ShouldAskKorvelinConsent)
        {
            SetTargetedAdsConsent(await TargetedAdsPopup.Ask<PrivacyPolicyTargetedAdsPopup>(StateIdentifier.PrivacyPolicyTargetedAdsState, closingMeansNo: true) is true);
        }
    }

    public async Task GetOnConsentManageOptions()
    {
        await Form.ManageConsent();
        FollowForm();
    }

    /// <summary>Asks whoever wants to change his answer. Without a new one the old one stays.</summary>
    /// <param name="isRevoke">He wants to forbid what he has allowed.</param>
    /// <returns>What counts now.</returns>
    public async Task<bool> OpenTargetedAdsFromSettings(bool isRevoke)
    {
        var answer = isRevoke
            ? await TargetedAdsPopup.Ask<RevokeTargetedAdsPopup>(StateIdentifier.RevokeTargetedAdsState, closingMeansNo: false)
            : await TargetedAdsPopup.Ask<PrivacyPolicyTargetedAdsPopup>(StateIdentifier.PrivacyPolicyTargetedAdsState, closingMeansNo: false);
        if (answer is { } isGiven)
        {
            SetTargetedAdsConsent(isGiven);
        }

        return ConsentManager.GetTargetedAdsConsent();
    }

    /// <summary>The next start asks everything anew.</summary>
    public void ForgetAnswers()
    {
        ConsentManager.Forget();
        Form.Forget();
        PlayerDataService.Instance.PlayerData.Advertising.SetAnsweredPrivacyPolicyConsent(false);
    }

    /// <summary>Only who has answered the form leads another machine to reports.</summary>
    private void FollowForm()
    {
        var mode = Form.GetConsentMode();
        SetTargetedAdsConsent(mode.AdPersonalization);
        StartUp.Instance.reports.SetConsent(mode.AnalyticsStorage);
    }

    private void SetTargetedAdsConsent(bool isGiven)
    {
        var advertising = PlayerDataService.Instance.PlayerData.Advertising;
        if (ConsentManager.HasAnswered && advertising.AnsweredTargetedAdConsent && advertising.TargetedAdConsent == isGiven)
        {
            return;
        }

        ConsentManager.SetUserAnswer(isGiven);
        advertising.SetAnsweredTargetedAdConsent(true);
        advertising.SetTargetAdConsent(isGiven);
    }
}
