namespace Tests.Engine.Drawing;

/// <summary>Sees what a window would be given to show.</summary>
internal sealed class Eye : IDisplay
{
    public DrawList Frame { get; private set; } = new();

    /// <summary>The names of the materials in the order in which they are drawn, pass by pass.</summary>
    public string Materials
    {
        get
        {
            var passes = new List<string>();
            foreach (var pass in Frame.Passes)
            {
                var names = new List<string>();
                foreach (var command in Frame.Commands.Slice(pass.FirstCommand, pass.CommandCount))
                {
                    names.Add(command.Material?.name ?? "plain");
                }

                passes.Add(string.Join(" ", names));
            }

            return string.Join(" | ", passes);
        }
    }

    public void Show(DrawList frame) => Frame = frame;
}
