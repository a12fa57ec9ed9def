using Microsoft.AspNetCore.Builder;
using Microsoft.AspNetCore.Http;
using Microsoft.AspNetCore.Routing;
using Microsoft.Extensions.DependencyInjection;
using Microsoft.Extensions.FileProviders;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Content;

/// <summary>Hands out files: the published versions of the game's content, and notices for builds that are too old.</summary>
public static class ContentService
{
    public static string GetFolder(ServeOptions options) => Path.Combine(options.Data, "content");

    public static void MapContent(this IEndpointRouteBuilder routes)
    {
        var folder = Directory.CreateDirectory(GetFolder(routes.ServiceProvider.GetRequiredService<ServeOptions>()));
        var files = new PhysicalFileProvider(folder.FullName);
        routes.MapGet("/{**path}", (string? path) =>
            path is null ? Results.Ok()
            : files.GetFileInfo(path) is { Exists: true, PhysicalPath: { } file } ? Results.File(file, "application/octet-stream")
            : Results.NotFound());
    }
}
