using Rackmoor.Start;

return args switch
{
    ["picture", .. var rest] => PictureCommand.Run(rest),
    _ => Usage.Show(),
};
