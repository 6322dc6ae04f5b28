/*
 * Serves a version file, a hash, a pack list and the packs themselves from a local HttpListener.
 * Offer replaces the whole set of answers, Instead swaps the answer for one pack, and Serve looks
 * up each request by its raw path. The test and the serving loop run on different threads, so the
 * answers are used under a lock. Fetched records which packs were requested, whether or not they
 * could be delivered.
 */
using System.IO.Compression;
using System.Net;
using System.Security.Cryptography;
using System.Text;

namespace BrickVolley.Tests.Features.LevelPacks;

/// <summary>A web server on this machine that offers levels, soundly or not.</summary>
sealed class LevelHost : IDisposable
{
    readonly HttpListener listener;
    readonly Dictionary<string, Action<HttpListenerResponse>> answers = [];

    public LevelHost()
    {
        listener = WebServer.Start(out var address);
        Address = address;
        // Nobody awaits the loop; it runs until Dispose closes the listener.
        _ = Serve();
    }

    public string Address { get; }

    /// <summary>The names of the packs asked for.</summary>
    public List<string> Fetched { get; } = [];

    /// <summary>Offers packs with those levels as the newest version.</summary>
    public void Offer(string version, int lastLevel, params (string Name, byte[] Pack)[] packs)
    {
        // Each line holds a pack's name and the MD5 of its bytes, so a pack spoilt before Offer
        // still matches its entry.
        var list = string.Concat(packs.Select(pack => $"{pack.Name},{Convert.ToHexStringLower(MD5.HashData(pack.Pack))}\n"));
        lock (answers)
        {
            answers.Clear();
            Add("/ver.txt", $"{version},{lastLevel}\r\n");
            // The double slash is part of the key, because RawUrl is compared as it was sent.
            Add($"//v_{version}/{App.Version}.hash", Convert.ToHexString(MD5.HashData(Encoding.ASCII.GetBytes(list))));
            Add($"//v_{version}/{App.Version}.list", list);
            foreach (var (name, pack) in packs)
                answers[$"//v_{version}/{name}"] = response => response.Close(pack, false);
        }
        Fetched.Clear();
    }

    /// <summary>Something else happens when that pack is asked for.</summary>
    public void Instead(string name, Action<HttpListenerResponse> answer)
    {
        // Call this after Offer, which clears all answers; First throws if no path ends with the
        // name.
        lock (answers)
            answers[answers.Keys.First(path => path.EndsWith(name))] = answer;
    }

    public static byte[] Zip(params (string Name, byte[] Content)[] files)
    {
        using var pack = new MemoryStream();
        using (var archive = new ZipArchive(pack, ZipArchiveMode.Create))
            foreach (var (name, content) in files)
            {
                var entry = archive.CreateEntry(name);
                // The same levels make the same pack.
                entry.LastWriteTime = new DateTime(2021, 4, 1);
                using var stream = entry.Open();
                stream.Write(content);
            }
        // The archive must be disposed before this, as it writes its directory at the end of the
        // pack only then.
        return pack.ToArray();
    }

    public void Dispose() => listener.Close();

    void Add(string path, string text) => answers[path] = response => response.Close(Encoding.UTF8.GetBytes(text), false);

    async Task Serve()
    {
        while (listener.IsListening)
        {
            var context = await listener.GetContextAsync();
            var path = context.Request.RawUrl!;
            Action<HttpListenerResponse>? answer;
            lock (answers)
            {
                answer = answers.GetValueOrDefault(path);
                // Whatever is not the version, hash or list file counts as a pack and is noted by
                // its bare name.
                if (!path.EndsWith(".txt") && !path.EndsWith(".hash") && !path.EndsWith(".list"))
                    Fetched.Add(path[(path.LastIndexOf('/') + 1)..]);
            }
            // Each answer gets its own task, so a slow or blocked one does not hold up other
            // requests.
            _ = Task.Run(() =>
            {
                try
                {
                    if (answer is not null)
                        answer(context.Response);
                    else
                        context.Response.StatusCode = 404;
                    // Sends answers that only set a status code.
                    context.Response.Close();
                }
                catch (Exception exception) when (exception is HttpListenerException or ObjectDisposedException or InvalidOperationException)
                {
                    // The game has hung up.
                }
            });
        }
    }
}
