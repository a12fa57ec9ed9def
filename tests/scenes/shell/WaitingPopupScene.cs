/*
 * Enters an animation state, asks for a popup that may not open during it, and expects the popup
 * to queue until that state is left.
 */
namespace Rackmoor.Scenes;

/// <summary>A popup that waits until an animation is over.</summary>
public sealed class WaitingPopupScene : TestScene
{
    protected override void Build()
    {
        var animation = StateIdentifier.TimelineState;
        var popup = SamplePopup.Create("NEWS", "I have waited politely.", requirements: new()
        {
            parentStates = [animation],
            parentStatesCheck = ParentStatesRequirements.NoneOfTheStatesAreOpen,
        });
        Add(new SceneNode("Floor", Place.Fill()) { new Image { Picture = DiamondCarpet.Blue } });
        var star = Add(new SceneNode("Star", Place.Centre(220, 220)) { new Image { Picture = Icons.Star } });
        // The turning loops without end and is just a picture; what holds the popup back is the
        // state, until animation.Exit.
        star.Transform.TurnBy(360, 2).Looping();

        Do("begin the animation", animation.Enter);
        // Must come after the animation has begun, or nothing would make the popup wait.
        Do("ask for the popup", popup.Enter);
        Check("it waits", () => popup.IsQueued());
        Do("end the animation", () =>
        {
            star.IsActive = false;
            animation.Exit();
        });
        Until("the popup comes", () => SamplePopup.IsReady(popup));
    }
}
