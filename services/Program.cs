using Rackmoor.Services.Content;
using Rackmoor.Services.Host;

return args switch
{
    ["publish", .. var rest] => PublishCommand.Run(rest),
    _ => ServeCommand.Run(args),
};
