using Rackmoor.Services.Accounts;
using Rackmoor.Services.Content;
using Rackmoor.Services.Host;

return args switch
{
    ["message", .. var rest] => MessageCommand.Run(rest),
    ["publish", .. var rest] => PublishCommand.Run(rest),
    ["bench"] => await ServerBench.Run().ConfigureAwait(false),
    _ => ServeCommand.Run(args),
};
