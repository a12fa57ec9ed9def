namespace Rackmoor.Start;

/// <summary>The "--name value" pairs of a command line.</summary>
internal sealed class Options(string[] args)
{
    public string Get(string name, string otherwise)
    {
        var index = Array.IndexOf(args, name);
        return index >= 0 && index + 1 < args.Length ? args[index + 1] : otherwise;
    }
}
