using System.Net;

namespace BrickVolley.Tests;

static class WebServer
{
    /// <summary>Listens where nobody else does: on this machine, at a port that was free.</summary>
    public static HttpListener Start(out string address)
    {
        for (var tries = 0; ; tries++)
        {
            var listener = new HttpListener();
            // From 32768 on, the system hands out ports itself.
            address = $"http://127.0.0.1:{Random.Shared.Next(20000, 32768)}/";
            listener.Prefixes.Add(address);
            try
            {
                listener.Start();
                return listener;
            }
            catch (HttpListenerException) when (tries < 100)
            {
                // Somebody has that one.
            }
        }
    }
}
