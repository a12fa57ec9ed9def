using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

[assembly: TestFramework("Tests.SideBySide", "Tests")]

namespace Tests;

/// <summary>
/// Runs the tests of a class side by side, too, and each row of a theory: otherwise the classes that grow with the levels
/// and scenes would still run while all other cores sleep.
/// </summary>
public sealed class SideBySide(IMessageSink messages) : XunitTestFramework(messages)
{
    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assemblyName) => new Executor(assemblyName, SourceInformationProvider, DiagnosticMessageSink);

    private sealed class Executor(AssemblyName assembly, ISourceInformationProvider sources, IMessageSink messages) : XunitTestFrameworkExecutor(assembly, sources, messages)
    {
        protected override void RunTestCases(IEnumerable<IXunitTestCase> testCases, IMessageSink executionMessageSink, ITestFrameworkExecutionOptions executionOptions) =>
            base.RunTestCases([.. testCases.Select(SetApart)], executionMessageSink, executionOptions);

        /// <summary>The runner takes as one what belongs to the same collection, and has no other way to tell it so.</summary>
        private IXunitTestCase SetApart(IXunitTestCase test)
        {
            var (method, type) = (test.TestMethod, test.TestMethod.TestClass);
            // Long rows of a theory have the same short name, and the runner takes no name twice.
            var collection = new TestCollection(TestAssembly, type.TestCollection.CollectionDefinition, $"{test.DisplayName} {test.UniqueID}");
            typeof(TestMethodTestCase).GetProperty(nameof(TestMethodTestCase.TestMethod))!.SetValue(test, new TestMethod(new TestClass(collection, type.Class), method.Method));
            return test;
        }
    }
}
