using BrickVolley.Bench;
using BrickVolley.Demo;

// Measures every figure, or those named on the command line; the exit code counts the missed ones.
// dotnet run -c Release --project tools/Bench [-- FixedStep ...]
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
if (Repository.RunInVirtualDisplay() is { } code)
    return code;
return all.Where(type => args.Length == 0 || args.Any(name => Fits(type, name)))
    .Count(type => !((Figure)Activator.CreateInstance(type)!).Check());

static bool Fits(Type type, string name) => type.Name.Equals(name, StringComparison.OrdinalIgnoreCase);
