using Rackmoor.Services.Accounts;
using Rackmoor.Services.Content;
using Rackmoor.Services.Host;

return args switch
{
    ["message", .. var rest] => MessageCommand.Run(rest),
    ["publish", .. var rest] => PublishCommand.Run(rest),
    _ => ServeCommand.Run(args),
};
