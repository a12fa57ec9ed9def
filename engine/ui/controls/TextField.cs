using System.Numerics;

namespace Runa;

/// <summary>One line of text that the player types.</summary>
public class TextField : Control, IKeyHandler, IPointerClick, IBeginDrag, IDrag
{
    /// <summary>Keeps a space at the end from being cut off: the caret would stand before it.</summary>
    private const string End = "\u200B";

    private TextCaret? caret;
    private string textBefore = "";
    private string draft = "";
    private float moved;

    /// <summary>The player or the game changed the text.</summary>
    public event Action<string>? Changed;

    /// <summary>The player is done: pressed Enter, or went elsewhere. Esc gives the old text back first.</summary>
    public event Action<string>? EditEnded;

    /// <summary>Shows the text.</summary>
    public required Label Label { get; init; }

    /// <summary>Shows while the text is empty.</summary>
    public Label? Placeholder { get; init; }

    /// <summary>The most characters it takes; 0 is any number.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>
    /// Asked for each character that is typed or pasted, with the text so far and its place there: returns the character to
    /// take, another one instead, or '\0' to refuse it.
    /// </summary>
    public Func<string, int, char, char>? Validator { get; set; }

    public string Text
    {
        get => Editor.Text;
        set
        {
            if (Text != value)
            {
                SetWithoutNotify(value);
                Changed?.Invoke(value);
            }
        }
    }

    public bool IsEditing { get; private set; }

    /// <summary>Where the player types, in the window's pixels.</summary>
    public Rect CaretInWindow
    {
        get
        {
            var (area, toPixels) = (CaretArea, Label.Node.Rect.LocalToWorld * (Label.Canvas?.WorldToPixels ?? Matrix4x4.Identity));
            return Rect.Between(Vector2.Transform(area.Min, toPixels), Vector2.Transform(area.Max, toPixels));
        }
    }

    /// <summary>It shows a word that an input method has not finished.</summary>
    public bool HasDraft => draft.Length > 0;

    internal TextEditor Editor { get; } = new();

    internal Rect CaretArea => GetCaretArea(Editor.Caret + draft.Length);

    /// <summary>As <see cref="Text"/>, but the listeners are not told.</summary>
    public void SetWithoutNotify(string value)
    {
        Editor.SetText(value);
        Show();
    }

    /// <summary>The player can type at once, with all of the text selected.</summary>
    public void StartEditing()
    {
        EventSystem.Current?.Select(this);
        Editor.SelectAll();
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        MoveCaret(pointer, selects: false);
    }

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Clicks > 1)
        {
            Editor.SelectAll();
        }
    }

    public void OnBeginDrag(PointerEvent pointer)
    {
    }

    public void OnDrag(PointerEvent pointer) => MoveCaret(pointer, selects: true);

    public bool OnKey(InputEvent happened)
    {
        if (happened.Kind == InputKind.Text)
        {
            Change(() => Insert(happened.Character));
            return true;
        }

        if (happened.Kind == InputKind.Draft)
        {
            draft = happened.Draft;
            if (HasDraft)
            {
                Change(Editor.DeleteSelection);
            }

            Show();
            return true;
        }

        // The window's own keys are not for typing.
        if (happened.Kind is not (InputKind.KeyDown or InputKind.KeyRepeat) || happened.Key is >= KeyCode.F1 and <= KeyCode.F12)
        {
            return false;
        }

        Change(() => TextKeys.Press(this, happened));
        return true;
    }

    internal void Stop(bool restores)
    {
        if (restores)
        {
            draft = "";
            Text = textBefore;
        }

        EventSystem.Current?.Select(null);
    }

    internal void Insert(char character)
    {
        // A rare character comes in two halves: neither is taken alone.
        var length = Text.Length - Editor.Selection.Length + (char.IsHighSurrogate(character) ? 2 : 1);
        var isSecondHalf = Editor.SelectionStart > 0 && char.IsHighSurrogate(Text[Editor.SelectionStart - 1]);
        if (char.IsControl(character) || (CharacterLimit > 0 && length > CharacterLimit) || (char.IsLowSurrogate(character) && !isSecondHalf))
        {
            return;
        }

        var taken = Validator is null ? character : Validator(Text, Editor.SelectionStart, character);
        if (taken != '\0')
        {
            Editor.Insert(taken);
        }
    }

    /// <summary>Where the caret stands before this character, in the label's space: somewhat higher than a capital letter.</summary>
    internal Rect GetCaretArea(int index)
    {
        var letter = Label.GetCharacterArea(index);
        return new(letter.X, letter.Y - letter.Height * 0.35f, 0, letter.Height * 1.7f);
    }

    protected internal override void OnWake()
    {
        Label.HasMarkup = false;
        caret = new(this, Label) { IsHitTarget = false };
        Label.Node.Add(caret);
        Show();
    }

    protected internal override void OnSelect()
    {
        base.OnSelect();
        IsEditing = true;
        textBefore = Text;
        caret?.ShowNow();
    }

    protected internal override void OnDeselect()
    {
        base.OnDeselect();
        IsEditing = false;
        Change(TakeDraft);
        Editor.MoveTo(0, selects: false);
        Show();
        EditEnded?.Invoke(Text);
    }

    /// <summary>In Korean the last syllable is always open: whoever clicks on has written it all the same.</summary>
    private void TakeDraft()
    {
        var word = draft;
        draft = "";
        foreach (var character in word)
        {
            Insert(character);
        }
    }

    private void Change(Action edit)
    {
        var before = Text;
        edit();
        caret?.ShowNow();
        if (Text != before)
        {
            Show();
            Changed?.Invoke(Text);
        }
        else
        {
            KeepCaretInSight();
        }
    }

    private void Show()
    {
        Label.Text = Text.Insert(Editor.Caret, draft) + End;
        if (Placeholder is not null)
        {
            Placeholder.Enabled = Text.Length + draft.Length == 0;
        }

        KeepCaretInSight();
    }

    private void MoveCaret(PointerEvent pointer, bool selects)
    {
        if (!IsEditing || HasDraft || pointer.Button != InputEvent.LeftButton)
        {
            return;
        }

        var x = Label.Node.Rect.ScreenToLocal(pointer.Position, pointer.PressCamera).X;
        var nearest = 0;
        for (var i = 1; i <= Text.Length; i++)
        {
            nearest = Math.Abs(GetCaretArea(i).X - x) < Math.Abs(GetCaretArea(nearest).X - x) ? i : nearest;
        }

        Editor.MoveTo(nearest, selects);
        caret?.ShowNow();
        KeepCaretInSight();
    }

    /// <summary>Text that is longer than the field moves with the caret.</summary>
    private void KeepCaretInSight()
    {
        if (!Label.IsActiveAndEnabled)
        {
            return;
        }

        var (room, start, end) = (Label.Node.Rect.Rect, GetCaretArea(0).X, GetCaretArea(Text.Length + draft.Length).X);
        var place = CaretArea.X;
        var wanted = Math.Clamp(moved, room.X - place, room.Right - place);
        wanted = end - start <= room.Width ? 0 : Math.Clamp(wanted, room.Right - end, room.X - start);
        Label.Node.Rect.AnchoredPosition += new Vector2(wanted - moved, 0);
        moved = wanted;
    }
}
