/*
 * Makes awarding the starting wallet a loading step, with its task run as an enumerator.
 */
using System.Collections;

namespace Rackmoor;

public sealed class LoadStartingWalletOperation : LoadOperation
{
    protected override IEnumerator LoadInternalEnumerator() => StartingWalletAwarder.AwardStartingWallet().AsResumable();
}
