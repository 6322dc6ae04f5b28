using System.Diagnostics;
using BrickVolley.Bench;
using BrickVolley.Tools;

// Measures every figure, or those named on the command line; the exit code counts the missed ones.
// dotnet run -c Release --project tools/Bench [-- BattleFrame ...]
if (args is [BareWindow.Argument])
{
    BareWindow.Show();
    return 0;
}
var all = typeof(Figure).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Figure)) && !type.IsAbstract).OrderBy(type => type.Name).ToList();
if (args.FirstOrDefault(name => !all.Exists(type => Fits(type, name))) is { } unknown)
{
    Console.Error.WriteLine($"No figure is called {unknown}. There are: {string.Join(", ", all.Select(type => type.Name))}");
    return 1;
}
// The game's window grows with the display.
if (Repository.RunInVirtualDisplay("1920x1080") is { } code)
    return code;
if (Environment.GetEnvironmentVariable(Measuring) is not null)
    return ((Figure)Activator.CreateInstance(all.Find(type => Fits(type, args[0]))!)!).Check() ? 0 : 1;
// A busy machine may spoil one measurement, hardly two.
return all.Where(type => args.Length == 0 || args.Any(name => Fits(type, name))).Count(type => !(Measure(type.Name) ?? Measure(type.Name) ?? false));

// Null where it is worth another try. In a process of its own, since the game can start only once in each. Its sounds are
// mixed for a device that nobody hears.
static bool? Measure(string name)
{
    using var process = Process.Start(new ProcessStartInfo(Repository.Program, [.. Repository.FirstArguments, name])
    {
        Environment = { [Measuring] = "1", ["ALSOFT_DRIVERS"] = "null" },
    })!;
    if (!process.WaitForExit(patience))
    {
        process.Kill(entireProcessTree: true);
        process.WaitForExit();
        Console.WriteLine($"FAILED {name}: no answer within {patience.TotalMinutes} minutes");
        return false;
    }
    if (process.ExitCode is not (0 or 1))
        Console.WriteLine($"FAILED {name}");
    return process.ExitCode == 0 ? true : null;
}

static bool Fits(Type type, string name) => type.Name.Equals(name, StringComparison.OrdinalIgnoreCase);

partial class Program
{
    const string Measuring = "BENCH_MEASURING";

    /// <summary>For one figure, the building of the game included; most take some seconds.</summary>
    static readonly TimeSpan patience = TimeSpan.FromMinutes(5);
}
