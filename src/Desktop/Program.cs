/*
 * Reads the settings, lets --developer switch developer mode on before the log level is chosen
 * from it, then runs the game in a window.
 */
using BrickVolley;
using BrickVolley.Desktop;
using BrickVolley.Engine;

var settings = RuntimeSettings.Read();
if (args.Contains("--developer"))
    settings = settings with { IsForDevelopers = true };
Log.Least = settings.IsForDevelopers ? LogLevel.Debug : LogLevel.Info;
var host = new HostSettings { Title = "Brick Volley", Icon = "Assets/Art/app_icon.png", FirstPicture = "Art/Scenes/first_picture.jpg" };
WindowHost.Run(host, () => GameStart.Open(settings));
