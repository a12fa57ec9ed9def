using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Microsoft.Extensions.DependencyInjection;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Reports;

/// <summary>Collects what games report of how they are played, and deals the players into the groups of tests.</summary>
public static class ReportsService
{
    public static void AddReports(this IServiceCollection services) =>
        services.AddSingleton<ReportDatabase>().AddSingleton<Allowance>().AddSingleton<ReportEndpoint>().AddHostedService<OldReports>();

    public static void MapReports(this IEndpointRouteBuilder routes) =>
        routes.MapPost("", (HttpRequest request, ReportEndpoint reports) => reports.Take(request)).AddEndpointFilter(RequestErrors.Answer);
}
