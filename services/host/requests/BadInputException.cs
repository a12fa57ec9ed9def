using Microsoft.AspNetCore.Http;

namespace Rackmoor.Services.Host;

/// <summary>The client has sent what no client should; it is told so, and nothing changes.</summary>
public sealed class BadInputException(string message, int status = StatusCodes.Status400BadRequest) : Exception(message)
{
    public int Status => status;
}
