/*
 * Builds a box over the whole screen with one text field, waits for the end of the edit and
 * returns what was typed. The text comes back as it is, neither trimmed nor checked.
 */
namespace Rackmoor;

/// <summary>Asks a developer from which server the content comes. The start waits until he has pressed Enter.</summary>
internal static class ContentServerBox
{
    public static async Task<string> Ask(string address)
    {
        var answer = new TaskCompletionSource<string>();
        var field = new TextField { Label = new() { Style = TextStyles.Body with { Size = 32 }, Align = TextAlign.Left }, Text = address };
        // Turns the event into a task that can be awaited. The first end of an edit counts;
        // TrySetResult ignores a later one, where SetResult would throw.
        field.EditEnded += text => answer.TrySetResult(text);
        var box = new SceneNode("Content server", Place.Fill())
        {
            new Canvas { SortingOrder = 1 },
            new KVCanvasScaler(),
            Dimmer.Create(),
            Panel.Create("Content server", null, Place.Centre(860, 240), new SceneNode("Field", Place.Centre(740, 64, 0, -20))
            {
                new Image { Picture = new GlassPlate() }, new RectMask(), field,
                new SceneNode("Text", Place.Fill(20, 0, 20)) { field.Label },
            }),
        }.Enter();
        field.StartEditing();
        try
        {
            // The await has to stay inside the try: returning the task itself would run the
            // finally at once and destroy the box before anybody has typed.
            return await answer.Task;
        }
        finally
        {
            box.Destroy();
        }
    }
}
