using Rackmoor;

namespace Korvelin.PromoSystem;

public enum ActionResult
{
    Success,

    /// <summary>The answer comes later: see <see cref="ActionDelegate.OnPurchaseComplete"/>.</summary>
    Delayed,
    Fail,
}

public sealed record ActionParameters(Offer Offer, string ActionConfigParameter);

/// <summary>Does what offers ask for. The game sells and leads to other screens in a way of its own.</summary>
public class ActionDelegate
{
    private readonly Dictionary<string, Func<ActionParameters, ActionResult>> methods = [];

    public ActionDelegate()
    {
        methods["Purchase"] = parameters => Purchase(parameters);
        methods["RedirectToTarget"] = parameters => RedirectToTarget(parameters);
        methods["OpenURL"] = OpenURL;
        methods["Dismiss"] = Dismiss;
    }

    public virtual ActionResult Purchase(ActionParameters parameters) => ActionResult.Fail;

    /// <summary>Shows the offer in another place.</summary>
    public virtual ActionResult RedirectToTarget(ActionParameters parameters) =>
        PromoManager.ShowOfferForDisplayType(parameters.ActionConfigParameter, parameters.Offer) ? ActionResult.Success : ActionResult.Fail;

    /// <summary>The player can do it now: else its button takes no click.</summary>
    public virtual bool IsActionValid(ActionConfig actionConfig) => methods.ContainsKey(actionConfig.MethodName);

    public ActionResult Execute(string methodName, ActionParameters parameters) => methods[methodName](parameters);

    /// <summary>Ends a purchase that was delayed.</summary>
    public void OnPurchaseComplete(string transactionId, bool success) => ActionManager.NotifySuccess("Purchase", transactionId, success);

    /// <summary>What reports call it.</summary>
    public static string MapActionTypeName(string methodName) => methodName switch
    {
        "RedirectToTarget" => "redirect",
        "Purchase" => "purchase",
        "OpenURL" => "url",
        "Dismiss" => "dismiss",
        _ => methodName,
    };

    private static ActionResult OpenURL(ActionParameters parameters)
    {
        var opening = UrlOpener.Open(parameters.ActionConfigParameter);
        if (opening.IsCompletedSuccessfully)
        {
            return opening.Result ? ActionResult.Success : ActionResult.Fail;
        }

        Tell().ReportErrors(parameters.Offer);
        return ActionResult.Delayed;

        async Task Tell() => ActionManager.NotifySuccess("OpenURL", parameters.ActionConfigParameter, await opening);
    }

    /// <summary>The action's configuration closes the display.</summary>
    private static ActionResult Dismiss(ActionParameters parameters) => ActionResult.Success;
}
