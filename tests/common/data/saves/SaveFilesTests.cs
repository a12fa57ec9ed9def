/*
 * Checks what LocalPersistenceService leaves on disk when writes break off, files are damaged, the
 * disk is full or another thread is busy, and when it writes at all. Set and Read use two domains,
 * Wallet and Record, so that a state saved by halves shows as two different values. A new store on
 * the same folder stands for the next start of the game, and BreakingDisk makes chosen disk steps
 * fail.
 */
using Korvelin.Core;
using Korvelin.Persistence;
using Rackmoor;
using Rackmoor.Scenes;

namespace Tests.Common.Data;

public sealed class SaveFilesTests : IDisposable
{
    /// <summary>
    /// Stands for a ReadAll that failed, so that it can be compared like any pair of values.
    /// </summary>
    private static readonly (string, string) Refused = ("refused", "refused");

    private readonly HeadlessGame game = new();

    public SaveFilesTests() => game.Open();

    private string Saves => Path.Combine(game.Folder, "data", "kv1");

    /// <summary>
    /// Paths relative to the saves: a folder for each domain, and in it files named "u", the user,
    /// then "s" for the current save or "b" for the one before.
    /// </summary>
    private string[] Files => Directory.Exists(Saves) ? [.. Directory.GetFiles(Saves, "*", SearchOption.AllDirectories).Select(file => Path.GetRelativePath(Saves, file)).Order()] : [];

    public void Dispose() => game.Dispose();

    /// <summary>Each save is broken off before each of its steps in turn.</summary>
    [Theory]
    [InlineData("", "1", false)]
    [InlineData("", "1", true)]
    [InlineData("1", "2", false)]
    [InlineData("1", "2", true)]
    [InlineData("2", "", false)]
    [InlineData("2", "", true)]
    public void AWriteThatBreaksOffLeavesTheStateBeforeOrAfterIt(string before, string after, bool isKill)
    {
        // Each round breaks the write one step later than the last, until a round gets through
        // with nothing refused.
        for (var steps = 0; ; steps++)
        {
            if (Directory.Exists(Saves))
            {
                Directory.Delete(Saves, recursive: true);
            }

            // The earlier save of "0" leaves an older state behind, which must not turn up in
            // place of the one before the write.
            Set(new(), "0");
            Set(new(), before);
            var disk = new BreakingDisk(steps, isKill);
            var store = new LocalPersistenceService(disk);
            var isDone = Set(store, after);

            // A game that is killed while it goes on where the write broke off.
            Assert.Contains(Read(new(new BreakingDisk(1, isKill: true))), new[] { (before, before), (after, after), Refused });
            // Whatever the interrupted start did, a healthy one must find both domains in the same
            // state. Wallet and record from different saves would fail here.
            var found = Read(new());
            Assert.Contains(found, new[] { (before, before), (after, after) });
            if (isDone)
            {
                // Once WriteAll has reported success, the old state is no longer acceptable.
                Assert.Equal((after, after), found);
            }

            if (disk.IsWhole)
            {
                // Makes sure that the write really had at least four steps to break, so the loop
                // can't pass by testing next to nothing.
                Assert.True(steps > 3);
                return;
            }

            if (!isKill)
            {
                // After a single refused step the same store still knows the new values, and a
                // second try must write them.
                Assert.True(store.WriteAll());
                Assert.Equal((after, after), Read(new()));
            }
        }
    }

    [Fact]
    public void ADamagedWalletGivesWayToTheOneBeforeIt()
    {
        TestWallet.Fill();
        PersistenceService.WriteAll();
        // The older copy now holds 1000 coins and the current file 1500, so the amount tells which
        // of them was read.
        TestWallet.Credit(ProductIds.Coins, 500);
        PersistenceService.WriteAll();
        var file = Path.Combine(Saves, "Wallet", "u@s");
        var (whole, older) = (File.ReadAllBytes(file), File.ReadAllBytes(file[..^1] + "b"));

        // Does two kinds of damage at each position: the file cut to i bytes, which is empty for
        // 0, and one flipped bit. For byte 10 that is bit 2, a mask of 4.
        for (var i = 0; i < whole.Length; i++)
        {
            byte[] flipped = [.. whole];
            flipped[i] ^= (byte)(1 << (i % 8));
            foreach (var damaged in new[] { whole[..i], flipped })
            {
                foreach (var kept in Directory.GetFiles(Path.GetDirectoryName(file)!, "*damaged*"))
                {
                    File.Delete(kept);
                }

                // Both files are put back each time, because the store before has set the damaged
                // one aside.
                File.WriteAllBytes(file, damaged);
                File.WriteAllBytes(file[..^1] + "b", older);
                var troubles = new List<SaveTrouble>();
                var store = new LocalPersistenceService();
                store.Troubled += troubles.Add;

                // The form's version is told to developers alone.
                var isVersion = damaged.Length == whole.Length && i is 4 or 5;
                // A flipped bit in byte 4 or 5 is the exception: the current 1500 coins are still
                // read, no trouble is told and no damaged file is kept. A cut at 4 or 5 bytes
                // counts as damage like the others.
                var amounts = store.Get<Dictionary<string, byte[]>>("ProductAmountList", "Wallet", PersistenceScope.User, "@", null)!;
                Assert.Equal(isVersion ? 1500 : 1000, new EncryptedLong(amounts[ProductIds.Coins]).Value);
                Assert.Equal(isVersion ? [] : [SaveTrouble.OlderCopy], troubles);
                Assert.Equal(isVersion ? [] : [damaged], Directory.GetFiles(Path.GetDirectoryName(file)!, "*damaged*").Select(File.ReadAllBytes));

                // Told once, but the server's copy stays the better one until the save is changed.
                store = new();
                store.Troubled += troubles.Add;
                Assert.Equal(!isVersion, store.IsOutdated("Wallet", PersistenceScope.User, "@"));
                // The list is shared with the first store, so a count of 1 means that this one
                // told nothing new.
                Assert.Equal(isVersion ? 0 : 1, troubles.Count);
                Assert.Equal(["ProductAmountList"], store.GetDomainKeys("Wallet", PersistenceScope.User, "@"));
            }
        }
    }

    [Fact]
    public void WhatCannotBeReadAtAllIsKeptAndBeginsAnew()
    {
        Set(new(), "1");
        Set(new(), "2");
        File.WriteAllText(Path.Combine(Saves, "Wallet", "u@s"), "nonsense");
        File.WriteAllText(Path.Combine(Saves, "Wallet", "u@b"), "more of it");
        var troubles = new List<SaveTrouble>();
        var store = new LocalPersistenceService();
        store.Troubled += troubles.Add;

        // Only the wallet is lost; the record in its own domain still reads as "2".
        Assert.Equal(("", "2"), Read(store));
        Set(store, "3");

        Assert.Equal([SaveTrouble.Unreadable], troubles);
        Assert.Equal(("3", "3"), Read(new()));
        // Both unreadable files are kept with their content, even after a new save. Descending
        // order puts "nonsense" first.
        Assert.Equal(["nonsense", "more of it"], Files.Where(file => file.Contains("damaged")).Select(file => File.ReadAllText(Path.Combine(Saves, file))).OrderDescending());
    }

    /// <summary>Its last change comes with the game's end.</summary>
    [Fact]
    public void ValuesAreWrittenAMomentLaterAndAtTheLatestWhenTheGameEnds()
    {
        PersistenceService.Set("a", 1, "Shop");
        PersistenceService.Set("b", 2, "Shop");
        game.Step();
        Assert.Empty(Files);
        // One step writes nothing, but after 1.1 s both values are in a single file.
        game.Pass(1.1);
        Assert.Equal(["Shop/u_s"], Files);

        // A bulk save holds writing back however long it lasts. The delay is over by its end, so
        // the next step writes.
        PersistenceService.StartBulkSave();
        PersistenceService.Set("a", 3, "Shop", userId: "../x:y.");
        game.Pass(2);
        Assert.Single(Files);
        PersistenceService.StopBulkSave();
        game.Step();
        // The user's name can't lead out of the folder: slash, colon and the last dot are written
        // as percent codes, followed by the "s".
        Assert.Equal(["Shop/u..%2Fx%3Ay%2Es", "Shop/u_s"], Files);
        Assert.Equal(["../x:y.", "_"], new LocalPersistenceService().GetPersistedUserIds());

        PersistenceService.Set("a", 4, "Shop");
        PersistenceService.DeleteDomain("Shop", userId: "../x:y.");
        // Restarting before the delay is over must still write the change. Replacing Shop's file
        // makes the old one "u_b", and the deleted user leaves neither file behind.
        game.Restart();
        Assert.Equal((4, 2), (PersistenceService.Get<int>("a", "Shop"), PersistenceService.Get<int>("b", "Shop")));
        Assert.Equal(["Shop/u_b", "Shop/u_s"], Files);
    }

    /// <summary>After 1 s, 2, 4 and so on, since most troubles are over soon.</summary>
    [Fact]
    public void AFullDiskIsToldOnceAndTriedAgainAtLongerAndLongerTimes()
    {
        var disk = new BreakingDisk(0, isKill: true);
        var store = new LocalPersistenceService(disk);
        var (troubles, tries) = (new List<SaveTrouble>(), new List<double>());
        store.Troubled += troubles.Add;
        Assert.False(Set(store, "1"));
        // Listening begins after the first failure, so the list holds the retries alone, one log
        // entry for each.
        Application.Log.Written += entry => tries.Add(Math.Round(Application.Time.RealNow));
        game.Pass(250);
        // The waits between them are 2, 4, 8, 16 and 32 s, and from then on 60 s.
        Assert.Equal([1, 3, 7, 15, 31, 63, 123, 183, 243], tries);

        Assert.False(Set(store, "2"));
        Assert.Equal([SaveTrouble.NotWritten], troubles);
        disk.Repair();
        // 61 s is just more than the longest wait, so the store must write by itself, without
        // another Set.
        game.Pass(61);
        Assert.Equal(("2", "2"), Read(new()));
    }

    [Fact]
    public void NobodyWritesWhileAnotherThreadIsInTheMiddleOfSomething()
    {
        var store = new LocalPersistenceService();
        store.StartBulkSave();
        store.Set("amount", "1", "Wallet", PersistenceScope.User, "@");
        // The thread that began the bulk save would wait for itself, so it gets an exception.
        // Another thread waits until the bulk save stops.
        Assert.Throws<InvalidOperationException>(() => store.WriteAll());
        var writing = Application.Workers.Run(store.WriteAll);
        Assert.False(SpinWait.SpinUntil(() => writing.IsCompleted, 100));
        // Set while the other thread waits, so its write must hold the record along with the
        // wallet, not the wallet alone.
        store.Set("save", "1", "Record", PersistenceScope.User, "");
        store.StopBulkSave();
        game.StepUntil(() => writing.IsCompleted);
        Assert.Equal(("1", "1"), Read(new()));
    }

    /// <summary>
    /// A domain becomes a folder path, so an absolute path, a step upwards and an empty part are
    /// refused by Set itself, not by a later write.
    /// </summary>
    [Theory]
    [InlineData("/etc")]
    [InlineData("../other")]
    [InlineData("a//b")]
    public void NoDomainLiesOutsideTheSaves(string domain) =>
        Assert.Throws<ArgumentException>(() => PersistenceService.Set("k", 1, domain));

    [Fact]
    public void OthersOnTheMachineCannotReadThem()
    {
        Set(new(), "1");
        if (!OperatingSystem.IsWindows())
        {
            // Only the owner may enter the folder. Windows has no such file mode, hence the
            // condition.
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite | UnixFileMode.UserExecute, File.GetUnixFileMode(Saves));
        }
    }

    /// <summary>An empty text deletes it: the wallet first, then the record.</summary>
    private static bool Set(LocalPersistenceService store, string value)
    {
        // Null deletes the value, which Read then shows as an empty text again.
        store.Set("amount", value.Length > 0 ? value : null, "Wallet", PersistenceScope.User, "@");
        store.Set("save", value.Length > 0 ? value : null, "Record", PersistenceScope.User, "");
        return store.WriteAll();
    }

    private static (string Wallet, string Record) Read(LocalPersistenceService store) => !store.ReadAll() ? Refused :
        (store.Get("amount", "Wallet", PersistenceScope.User, "@", "")!, store.Get("save", "Record", PersistenceScope.User, "", "")!);

    /// <summary>Refuses a step: that one alone, or as if the power had failed all that would follow too.</summary>
    private sealed class BreakingDisk(int steps, bool isKill) : Disk
    {
        /// <summary>
        /// Counts refused steps too. With steps at 2 the third step fails; the fourth succeeds
        /// again unless isKill is set.
        /// </summary>
        private int done;
        private bool isRepaired;

        /// <summary>It has refused nothing.</summary>
        public bool IsWhole => done <= steps;

        public void Repair() => isRepaired = true;

        public override void Create(string path)
        {
            Step();
            base.Create(path);
        }

        public override void Fill(string path, byte[] bytes)
        {
            // The refused write leaves half of its bytes, 50 of 101 for example, as a real
            // interruption might. This must come before Step, which throws.
            if (done == steps)
            {
                base.Fill(path, bytes[..(bytes.Length / 2)]);
            }

            Step();
            base.Fill(path, bytes);
        }

        public override void Rename(string from, string to)
        {
            Step();
            base.Rename(from, to);
        }

        public override void Delete(string path)
        {
            Step();
            base.Delete(path);
        }

        public override void FlushFolder(string folder)
        {
            Step();
            base.FlushFolder(folder);
        }

        private void Step()
        {
            // Compared before counting, so 0 refuses the very first step.
            var isRefused = isKill ? done >= steps : done == steps;
            done++;
            if (isRefused && !isRepaired)
            {
                throw new IOException("The disk is full.");
            }
        }
    }
}
