using Microsoft.AspNetCore.Builder;

namespace Rackmoor.Services.Host;

/// <summary>Lets testers see how the game does with a server that is slow or ill.</summary>
internal static class Disturbances
{
    public static void UseDisturbances(this WebApplication app, ServeOptions options)
    {
        if (options.Delay > TimeSpan.Zero)
        {
            app.Use((context, next) =>
            {
                // What was asked is done at once, only the answer is late: that is the harder case for the one who asks.
                context.Response.OnStarting(() => Task.Delay(options.Delay, TimeProvider.System));
                return next(context);
            });
        }

        if (options.Fail is { } status)
        {
            app.Run(context =>
            {
                context.Response.StatusCode = status;
                return Task.CompletedTask;
            });
        }
    }
}
