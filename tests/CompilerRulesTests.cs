using System.Diagnostics.CodeAnalysis;
using HouseRules;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Text;

namespace Tests;

/// <summary>Rules of the house that the compiler checks: here on a small game of two fields, where the match knows one popup.</summary>
public sealed class CompilerRulesTests
{
    private const string Known = "match/Known.cs Popup";

    private static readonly (string File, string Code)[] Game =
    [
        ("economy/Wallet.cs", """
            class BaseVariable { public int Value { get; set; } }
            class WalletVariables { public static WalletVariables Instance = new(); public BaseVariable coins = new(); }
            """),
        ("ads/Popup.cs", "class Popup { public static System.Threading.Tasks.Task Show() => null; }"),
        ("match/Known.cs", "class Known { Popup popup; }"),
    ];

    [Theory]
    [InlineData("economy", "WalletVariables.Instance.coins.Value = 1", null)]
    [InlineData("debug", "WalletVariables.Instance.coins.Value = 1", null)]
    [InlineData("match", "WalletVariables.Instance.coins.Value = 1", "HOUSE1: coins is written in game/economy alone")]
    [InlineData("match", "_ = WalletVariables.Instance.coins.Value", null)]
    [InlineData("match", "_ = Popup.Show()", "HOUSE2: match/New.cs names Popup of ads")]
    [InlineData("debug", "_ = Popup.Show()", null)]
    [InlineData("debug", "await Popup.Show()", null)]
    [InlineData("debug", "Popup.Show()", "HOUSE3: Nobody would hear of this task's errors")]
    public async Task TheCompilerRefusesWhatTheHouseForbids(string field, string statement, string? refusal)
    {
        var found = await Check([.. Game, ($"{field}/New.cs", $"class New {{ async void Do() {{ {statement}; }} }}")]);

        Assert.Equal(refusal is null ? 0 : 1, found.Length);
        Assert.StartsWith(refusal ?? "", found.FirstOrDefault() ?? "", StringComparison.Ordinal);
    }

    [Fact]
    public async Task TheListOfKnownLeavesOnlyShrinks() =>
        Assert.Equal([$"HOUSE2: Take this line out of KnownLeaves.txt: {Known}"], await Check(Game[..^1]));

    private static async Task<string[]> Check((string File, string Code)[] files)
    {
        var compilation = CSharpCompilation.Create(
            "Game",
            files.Select(file => CSharpSyntaxTree.ParseText(file.Code, path: "/game/" + file.File)),
            [MetadataReference.CreateFromFile(typeof(object).Assembly.Location)],
            new(OutputKind.DynamicallyLinkedLibrary));
        Assert.DoesNotContain(compilation.GetDiagnostics(), message => message.Severity == DiagnosticSeverity.Error);
        var found = await compilation
            .WithAnalyzers([new SharedValueRule(), new HeartRule(), new ForgottenTaskRule()], new AnalyzerOptions([new KnownLeaves()], new Project()))
            .GetAnalyzerDiagnosticsAsync();
        return [.. found.Select(message => $"{message.Id}: {message.GetMessage()}")];
    }

    private sealed class KnownLeaves : AdditionalText
    {
        public override string Path => "/game/KnownLeaves.txt";

        public override SourceText GetText(CancellationToken cancellationToken = default) => SourceText.From(Known);
    }

    private sealed class Project : AnalyzerConfigOptionsProvider
    {
        public override AnalyzerConfigOptions GlobalOptions { get; } = new Folder();

        public override AnalyzerConfigOptions GetOptions(SyntaxTree tree) => GlobalOptions;

        public override AnalyzerConfigOptions GetOptions(AdditionalText textFile) => GlobalOptions;

        private sealed class Folder : AnalyzerConfigOptions
        {
            public override bool TryGetValue(string key, [NotNullWhen(true)] out string? value) =>
                (value = key == "build_property.ProjectDir" ? "/game/" : null) is not null;
        }
    }
}
