namespace Runa;

/// <summary>One line of text that the player types.</summary>
public class TextField : Control
{
    private string text = "";

    public event Action<string>? Changed;

    /// <summary>The player finished: with Enter, or by going elsewhere.</summary>
    public event Action<string>? EditEnded;

    /// <summary>Shows the text.</summary>
    public Label? Label { get; set; }

    /// <summary>Shows while the text is empty.</summary>
    public Label? Placeholder { get; set; }

    /// <summary>The most characters it takes; 0 is any number.</summary>
    public int CharacterLimit { get; set; }

    /// <summary>
    /// Asked for each character, with the text before it and its place there: returns the character to take, another one
    /// instead, or '\0' to refuse it.
    /// </summary>
    public Func<string, int, char, char>? Validator { get; set; }

    public string Text
    {
        get => text;
        set
        {
            if (text != value)
            {
                SetWithoutNotify(value);
                Changed?.Invoke(value);
            }
        }
    }

    public void SetWithoutNotify(string value)
    {
        text = value;
        if (Label is not null)
        {
            Label.Text = value;
        }
    }

    protected void EndEdit() => EditEnded?.Invoke(text);
}
