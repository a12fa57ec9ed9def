using System.Collections;

namespace Rackmoor;

/// <summary>Loads the cues, then sees to it that the player still has the one that he rented.</summary>
public sealed class LoadCuesOperation : LoadOperation
{
    protected override IEnumerator LoadInternalEnumerator()
    {
        yield return CuesService.Instance.LoadCuesAsync().AsResumable();
        yield return RentalCuesService.Instance.InitializationValidation().AsResumable();
    }
}
