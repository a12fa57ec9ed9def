using Korvelin.Configuration;
using Korvelin.FetchableAssets;
using Rackmoor;

namespace Tests.Common.Config;

public sealed class FetchableTests : IDisposable
{
    private readonly HeadlessGame game = new();

    public FetchableTests() => game.Open();

    public void Dispose() => game.Dispose();

    [Fact]
    public void ContentIsFoundByNameAddressAndFolder()
    {
        Assert.Equal("standard", Wait(KVFetchables.LoadAssetAsync<LevelLayout>("Level_01 Layout")).Result!.Table);
        Assert.StartsWith("[", Wait(KVFetchables.LoadAssetAsync<TextAsset>("Configurations/table_classicTablesABTest.json")).Result!.Text);
        Assert.Equal(384, Wait(KVFetchables.LoadAssetAsync<Sprite>("coin")).Result!.Size.X);
        Assert.Equal("coin", Wait(KVFetchables.LoadAssetAsync<AudioClip>("coin")).Result!.name);

        var heard = new List<string>();
        var all = Wait(KVFetchables.LoadAssetsAsync<TextAsset>("texts", text => heard.Add(text.name)));
        Assert.Equal(ConfigurationService.Get<Languages>().Keys.Select(code => $"{code}_text").Order(), heard);
        Assert.Equal(heard.Count, all.Result!.Count);
    }

    [Fact]
    public void WhatIsMissingOrBrokenFailsWithoutAnError()
    {
        Assert.False(KVFetchables.KeyExists("nowhere"));
        foreach (var failed in new FetchOperation[]
        {
            KVFetchables.LoadAssetAsync<TextAsset>("nowhere"),
            KVFetchables.LoadAssetAsync<AudioClip>("en_text"),
            KVFetchables.LoadAssetAsync<LevelLayout>("en_text"),
            KVFetchables.LoadAssetsAsync<TextAsset>("nowhere"),
            KVFetchables.InstantiateAsync("nowhere"),
        })
        {
            game.StepUntil(() => failed.IsDone);
            Assert.Equal(FetchStatus.Failed, failed.Status);
        }
    }

    [Fact]
    public void ReleasingATemplatesCopyDestroysIt()
    {
        FetchableBlueprints.Instance.Items = [new("Prize", () => new("Prize"))];
        var parent = SceneNode.Create("Road");
        var prize = Wait(KVFetchables.InstantiateAsync("Prize", parent));
        Assert.Same(parent, prize.Result!.Parent);

        KVFetchables.Release(prize);
        game.Step();
        Assert.Empty(parent.Children);
    }

    private T Wait<T>(T operation) where T : FetchOperation
    {
        game.StepUntil(() => operation.IsDone);
        Assert.Equal(FetchStatus.Succeeded, operation.Status);
        return operation;
    }
}
