using Microsoft.Xna.Framework;

namespace Runa.Desktop;

/// <summary>
/// What the player writes, also with the system's help for Chinese, Japanese and Korean. That works only while he types:
/// else it would take the keys that he plays with.
/// </summary>
internal sealed class InputMethod
{
    private TextField? field;
    private Rectangle caret;
    private string draft = "";
    private string taken = "";

    public InputMethod() => Sdl.StopTextInput();

    /// <summary>A word is half written, and the keys belong to it.</summary>
    public bool HasDraft => draft.Length > 0;

    public void Write(string text)
    {
        // Korean ones still hand in a word that the field has already taken half written.
        if (text != taken)
        {
            foreach (var character in text)
            {
                Application.Input.Feed(new(InputKind.Text, Character: character));
            }
        }

        taken = "";
    }

    public void Show(string word)
    {
        draft = word;
        taken = HasDraft ? "" : taken;
        Application.Input.Feed(new(InputKind.Draft) { Draft = word });
    }

    /// <param name="typing">Where the player types now, if anywhere.</param>
    public void Follow(TextField? typing)
    {
        if (field != typing || (HasDraft && typing is not { HasDraft: true }))
        {
            field = typing;
            (taken, draft) = (draft, "");
            Sdl.StopTextInput();
            if (typing is not null)
            {
                Sdl.StartTextInput();
            }
        }

        if (typing?.CaretInWindow is { } area)
        {
            var place = new Rectangle((int)area.X, (int)(Application.Screen.Height - area.Top), Math.Max(1, (int)area.Width), (int)area.Height);
            if (caret != place)
            {
                caret = place;
                Sdl.PlaceTextInput(place);
            }
        }
    }
}
