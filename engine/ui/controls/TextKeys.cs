/*
 * Turns a key press into a call on the field or its editor. TextField runs Press inside its own
 * Change, which compares the text before and after, so the editing cases here neither redraw nor
 * tell listeners. Keys without a case do nothing.
 */
namespace Runa;

/// <summary>What the keys do in a text field.</summary>
internal static class TextKeys
{
    public static void Press(TextField field, InputEvent pressed)
    {
        var editor = field.Editor;
        switch (pressed.Key)
        {
            case KeyCode.Return or KeyCode.Tab:
                field.Stop(restores: false);
                break;
            case KeyCode.Escape:
                field.Stop(restores: true);
                break;
            case KeyCode.LeftArrow:
                editor.Step(-1, pressed.WithControl, pressed.WithShift);
                break;
            case KeyCode.RightArrow:
                editor.Step(1, pressed.WithControl, pressed.WithShift);
                break;
            case KeyCode.Home:
                editor.MoveTo(0, pressed.WithShift);
                break;
            case KeyCode.End:
                editor.MoveTo(editor.Text.Length, pressed.WithShift);
                break;
            case KeyCode.Backspace:
                // With a selection, only that goes, whatever Control says; otherwise one letter,
                // or one word with Control.
                editor.Delete(-1, pressed.WithControl);
                break;
            case KeyCode.Delete:
                editor.Delete(1, pressed.WithControl);
                break;
            case KeyCode.A when pressed.WithControl:
                editor.SelectAll();
                break;
            case KeyCode.C when pressed.WithControl:
                Copy(editor);
                break;
            case KeyCode.X when pressed.WithControl:
                Copy(editor);
                editor.DeleteSelection();
                break;
            case KeyCode.V when pressed.WithControl:
                foreach (var character in Application.Host.Clipboard.Text)
                {
                    // Goes through the field, not the editor, so that the limit and the validator
                    // see each character. Control characters are dropped: "a", a line break and
                    // "b" arrive as "ab".
                    field.Insert(character);
                }

                break;
        }
    }

    private static void Copy(TextEditor editor)
    {
        // With nothing selected, the clipboard keeps what it had.
        if (editor.Selection.Length > 0)
        {
            Application.Host.Clipboard.Text = editor.Selection;
        }
    }
}
