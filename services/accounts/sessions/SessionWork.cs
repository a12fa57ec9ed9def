using Microsoft.AspNetCore.Http;
using Rackmoor.Services.Host;

namespace Rackmoor.Services.Accounts;

/// <summary>What somebody who has signed in asks for.</summary>
internal delegate IResult SessionWork(Records records, Session session);
