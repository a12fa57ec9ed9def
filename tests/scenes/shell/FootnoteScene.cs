/*
 * Shows footnotes one after another and follows each until it is in place, has ended or is
 * refused. Show puts the newest note into a shared variable that the waiting steps read, and its
 * callback raises a shared counter.
 */
namespace Rackmoor.Scenes;

/// <summary>Notes at the lower edge: one that stays its time, and one that makes way when the player is out of turns.</summary>
public sealed class FootnoteScene : TestScene
{
    protected override void Build()
    {
        var ended = 0;
        FootnoteNotification? note = null;
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Navy } });

        Do("show a note", () => Show("Pot the balls in their order"));
        Until("it has slid in", IsIn);
        Until("it has gone by itself", () => ended == 1 && !note.Exists());
        Do("show another", () => Show("-1 turn: the cue ball was potted"));
        Until("it is in", IsIn);
        Do("run out of turns", StateIdentifier.OutOfTurnsState.Enter);
        // The counter is 2 because a note that is cut short must report its end too, as the first
        // did.
        Until("it makes way", () => ended == 2 && !note.Exists());
        Do("show a note now", () => Show("Nobody reads this"));
        Check("none comes", () => !note.Exists());
        Do("go on", () => StateIdentifier.OutOfTurnsState.Exit());
        // Notes are refused while this state is open, so the next one has to wait for its end.
        Until("the offer is gone", () => !StateIdentifier.OutOfTurnsState.IsOpen());
        Do("show a long one", () => Show("A turn is lost when the cue ball falls into a pocket, whatever else has fallen before it"));
        Until("it fits the screen", IsIn);

        void Show(string message)
        {
            note = FootnoteNotification.Create();
            note.TriggerNotification(message, () => ended++);
        }

        // Reads the note's own node, so a note must exist; a Y of 0 is its resting place.
        bool IsIn() => note!.Node.FindChild("Note")!.Rect.AnchoredPosition.Y == 0;
    }
}
