using System.Net.Http.Headers;
using System.Net.NetworkInformation;
using System.Text;

namespace BrickVolley.Engine;

/// <summary>A question to a server, on its way or answered.</summary>
[NotCopied]
public sealed class WebRequest : Waitable, IDisposable
{
    /// <summary>Bytes; more is no answer to a question.</summary>
    const long longestText = 16_000_000;

    static readonly HttpClient client = new() { Timeout = Timeout.InfiniteTimeSpan };

    readonly CancellationTokenSource cancel;
    readonly Task work;
    readonly long most;

    WebRequest(HttpRequestMessage message, float timeout, string? intoFile, long most)
    {
        this.most = most;
        cancel = timeout > 0 ? new CancellationTokenSource(TimeSpan.FromSeconds(timeout)) : new CancellationTokenSource();
        work = Task.Run(() => Ask(message, intoFile));
    }

    /// <summary>In place of what the system says.</summary>
    internal static bool? HasNetwork;

    /// <summary>Whether the system says that there is a network.</summary>
    public static bool IsReachable => HasNetwork ?? NetworkInterface.GetIsNetworkAvailable();

    public override bool IsDone => work.IsCompleted;

    /// <summary>No answer: no network, no such server, too late, broken off.</summary>
    public bool HasNetworkError { get; private set; }

    /// <summary>An answer that says no.</summary>
    public bool HasHttpError => Status >= 400;

    /// <summary>The answer is there, and it is one.</summary>
    public bool HasAnswer => IsDone && !HasNetworkError && !HasHttpError;

    public int Status { get; private set; }

    public string Error { get; private set; } = "";

    public byte[] Bytes { get; private set; } = [];

    public string Text => Encoding.UTF8.GetString(Bytes);

    /// <param name="timeout">Seconds; 0 waits for ever.</param>
    public static WebRequest Get(string address, float timeout = 0) => Send(new(HttpMethod.Get, AsUri(address)), timeout);

    /// <summary>Streams the answer into a file; what came of a broken download is removed.</summary>
    /// <param name="most">Bytes; a server that sends more is broken off.</param>
    public static WebRequest Download(string address, string file, float timeout = 0, long most = long.MaxValue) =>
        Send(new(HttpMethod.Get, AsUri(address)), timeout, file, most);

    /// <summary>Posts a form with text fields and one file.</summary>
    public static WebRequest PostForm(string address, IEnumerable<KeyValuePair<string, string>> fields,
        string fileField, string fileName, byte[] file, float timeout = 0)
    {
        var form = new MultipartFormDataContent();
        foreach (var (name, value) in fields)
            form.Add(new StringContent(value), name);
        var content = new ByteArrayContent(file);
        content.Headers.ContentType = new MediaTypeHeaderValue("application/octet-stream");
        form.Add(content, fileField, fileName);
        return Send(new(HttpMethod.Post, AsUri(address)) { Content = form }, timeout);
    }

    /// <summary>Breaks it off if it still runs.</summary>
    public void Dispose() => cancel.Cancel();

    static WebRequest Send(HttpRequestMessage message, float timeout, string? file = null, long most = longestText) =>
        new(message, timeout, file, most);

    static Uri? AsUri(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri) ? uri : null;

    async Task Ask(HttpRequestMessage message, string? file)
    {
        try
        {
            if (message.RequestUri is not { Scheme: "http" or "https" })
                throw new HttpRequestException("this is no web address");
            using var answer = await client.SendAsync(message, HttpCompletionOption.ResponseHeadersRead, cancel.Token);
            Status = (int)answer.StatusCode;
            if (file is null || HasHttpError)
            {
                await answer.Content.LoadIntoBufferAsync(Math.Min(most, longestText), cancel.Token);
                Bytes = await answer.Content.ReadAsByteArrayAsync(cancel.Token);
            }
            else
                await Save(answer, file);
        }
        catch (Exception exception) when (exception is HttpRequestException or OperationCanceledException or IOException or UnauthorizedAccessException)
        {
            HasNetworkError = true;
            Error = exception.Message;
        }
        finally
        {
            message.Dispose();
        }
    }

    async Task Save(HttpResponseMessage answer, string file)
    {
        // Before a byte of it takes the place of something else.
        if (answer.Content.Headers.ContentLength > most)
            throw TooLong();
        try
        {
            await using var stream = File.Create(file);
            await using var content = await answer.Content.ReadAsStreamAsync(cancel.Token);
            var part = new byte[81920];
            for (int length; (length = await content.ReadAsync(part, cancel.Token)) > 0;)
            {
                if (stream.Length + length > most)
                    throw TooLong();
                await stream.WriteAsync(part.AsMemory(0, length), cancel.Token);
            }
        }
        catch
        {
            File.Delete(file);
            throw;
        }
    }

    IOException TooLong() => new($"the answer is longer than {most} bytes");
}
