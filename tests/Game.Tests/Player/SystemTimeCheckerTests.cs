/*
 * Checks how the game's clock is set by a time service, which a small local web server plays with
 * one prepared answer. StartCheckTime sends the request, and Host.Step is called until
 * Manager.SpCheckLock opens, which has to happen after a bad answer too. The offset and the flag
 * in GameHelper are static, so they are reset around the test.
 */
using System.Net;
using System.Text;

namespace BrickVolley.Tests.Player;

public class SystemTimeCheckerTests : PlayerGame
{
    /// <summary>
    /// 1617278500 is 12:01:40 on 1 April 2021 in UTC, 100 seconds ahead of the device. Numbers far
    /// outside the present, such as the same time in milliseconds or 12, are refused like a page
    /// that is no JSON; null makes the server answer with status 500.
    /// </summary>
    [Theory]
    [InlineData("{\"unixtime\":1617278500}", 100, true)] // the device says 12:00, the service 100 seconds more
    [InlineData("<html>Sign in to this network</html>", 0, false)]
    [InlineData("{}", 0, false)]
    [InlineData("{\"unixtime\":1617278500000}", 0, false)]
    [InlineData("{\"unixtime\":9007199254740991}", 0, false)]
    [InlineData("{\"unixtime\":12}", 0, false)]
    [InlineData(null, 0, false)]
    public void The_clock_follows_the_time_service(string? answer, int ahead, bool received)
    {
        Start(clockIsTrusted: false);
        GameHelper.HaveReceiveTimeResult = false;
        using var server = WebServer.Start(out var address);
        _ = Answer(server, answer);
        var checker = new SystemTimeChecker { TimeServiceUrl = address };
        World.Scene.Add(new Node("clock", checker));
        // Waiting takes real time, but the game's clock must not move on with the steps.
        Host.FrameTime = 0;

        checker.StartCheckTime();
        for (var tries = 0; Manager.SpCheckLock && tries < 500; tries++)
        {
            Thread.Sleep(10);
            Host.Step();
        }

        Assert.False(Manager.SpCheckLock);
        Assert.Equal((ahead, received), ((int)GameHelper.ServerTimeOffset, GameHelper.HaveReceiveTimeResult));
        Assert.Equal(20210401, Player.firstLoginTime);

        // On the way home from a battle there is a new one.
        World.Scene.Add(new Node("clock", new SystemTimeChecker()));
        // The offset already found has to outlast a new checker entering the scene.
        Assert.Equal(ahead, (int)GameHelper.ServerTimeOffset);
    }

    static async Task Answer(HttpListener server, string? text)
    {
        var context = await server.GetContextAsync();
        context.Response.StatusCode = text is null ? 500 : 200;
        context.Response.Close(Encoding.UTF8.GetBytes(text ?? "down"), false);
    }

    public override void Dispose()
    {
        GameHelper.ServerTimeOffset = 0;
        base.Dispose();
    }
}
