using BrickVolley.Demo;
using BrickVolley.Engine;

WindowHost.Run(new HostSettings { Title = "Brick Volley" }, DemoScene.Start);
