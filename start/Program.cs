using Rackmoor.Start;

return args switch
{
    ["picture", .. var rest] => PictureCommand.Run(rest),
    ["bench", "frames", .. var rest] => FramesBench.Run(rest),
    _ => Usage.Show(),
};
