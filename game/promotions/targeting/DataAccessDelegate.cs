/*
 * Keeps a table from question number to a function that takes boxed parameters and returns a boxed
 * answer. The constructor fills it through the virtual Register, so an override runs before its
 * own constructor's body.
 */
namespace Korvelin.PromoSystem;

/// <summary>Answers what offers ask about the player and his game, by the question's number.</summary>
public class DataAccessDelegate
{
    private readonly Dictionary<int, Func<object[], object>> methods = [];

    public DataAccessDelegate() => Register();

    /// <returns>Null when nobody answers it.</returns>
    public object? Execute(int methodId, params object[] parameters) => methods.TryGetValue(methodId, out var method) ? method(parameters) : null;

    protected virtual void Register()
    {
        RegisterMethod(40, _ => GetVersionPart(0));
        RegisterMethod(50, _ => GetVersionPart(1));
        RegisterMethod(60, _ => GetVersionPart(2));
        RegisterMethod(100, _ => OperatingSystem.IsWindows() ? "Windows" : OperatingSystem.IsMacOS() ? "OSX" : "Linux");
        // Next leaves its upper bound out, hence the + 1: bounds 1 and 6 draw from 1 to 6.
        RegisterMethod(210, bounds => Application.Random.Next((int)bounds[0], (int)bounds[1] + 1));
    }

    /// <summary>
    /// Add throws on a number already taken, so a subclass can't replace an answer of its base.
    /// </summary>
    protected void RegisterMethod(int id, Func<object[], object> method) => methods.Add(id, method);

    /// <summary>
    /// Version "1.4" has no third part and gives "0" for it.
    /// </summary>
    private static string GetVersionPart(int place) => VandrelDefaults.ClientGameVersion.Split('.').ElementAtOrDefault(place) ?? "0";
}
