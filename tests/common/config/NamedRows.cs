using System.Reflection;
using System.Reflection.Emit;
using Korvelin.Configuration;
using Rackmoor;

namespace Tests.Common.Config;

/// <summary>
/// The rows that code asks for by a name of its own. They are read from the compiled methods: a list kept by hand would miss what
/// the next feature needs.
/// </summary>
internal static class NamedRows
{
    private const BindingFlags All = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic;

    public static IEnumerable<(Type Table, string Key)> FindAll() =>
        from assembly in new[] { typeof(ConfigurationService).Assembly, typeof(GameStart).Assembly }
        from type in assembly.GetTypes()
        from method in type.GetMethods(All).Concat<MethodBase>(type.GetConstructors(All))
        from row in FindIn(method)
        select row;

    public static bool IsThere((Type Table, string Key) row)
    {
        var table = ConfigurationCheck.GetTable(row.Table);
        return table.Contains(row.Key);
    }

    /// <summary>A text that is loaded right after a new observer, or after a table, is its key.</summary>
    private static IEnumerable<(Type Table, string Key)> FindIn(MethodBase method)
    {
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (var i = 0; i + 10 < code.Length; i++)
        {
            var text = code[i + 5] == OpCodes.Dup.Value ? i + 6 : i + 5;
            if (text + 5 <= code.Length && code[text] == OpCodes.Ldstr.Value && FindTable(method, code, i) is { } table)
            {
                yield return (table, method.Module.ResolveString(BitConverter.ToInt32(code, text + 1)));
            }
        }
    }

    private static Type? FindTable(MethodBase method, byte[] code, int at)
    {
        if (code[at] != OpCodes.Newobj.Value && code[at] != OpCodes.Call.Value)
        {
            return null;
        }

        try
        {
            var called = method.Module.ResolveMethod(BitConverter.ToInt32(code, at + 1), method.DeclaringType!.GetGenericArguments(), method is MethodInfo { IsGenericMethod: true } ? method.GetGenericArguments() : []);
            return called is MethodInfo { Name: nameof(ConfigurationService.Get) } get && get.DeclaringType == typeof(ConfigurationService) ? get.ReturnType
                : called is ConstructorInfo { DeclaringType.BaseType: { IsGenericType: true } observer } && observer.GetGenericTypeDefinition() == typeof(EntityObserver<,,>) ? observer.GetGenericArguments()[0]
                : null;
        }
        catch (ArgumentException)
        {
            // These bytes are no call but a part of something else.
            return null;
        }
    }
}
