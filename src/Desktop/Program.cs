using BrickVolley;
using BrickVolley.Desktop;
using BrickVolley.Engine;

var settings = RuntimeSettings.Read();
if (args.Contains("--developer"))
    settings = settings with { IsForDevelopers = true };
WindowHost.Run(new HostSettings { Title = "Brick Volley" }, () => GameStart.Open(settings));
