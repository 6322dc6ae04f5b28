namespace BrickVolley;

/// <summary>The first scene, and the one to which every battle leads back.</summary>
static class MainMenuScene
{
    [Template("Scenes/MainMenu")]
    static Node Build() => new Node("MainMenu", new Camera(), new MusicStarter { startKey = "bg" }).With(
        new Node("GameStart", new SystemTimeChecker(), new GameStart()));
}
