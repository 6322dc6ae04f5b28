using System.Reflection;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace BrickVolley.Tests.LooseEnds;

/// <summary>Messages go by name, so a wrong letter is no error: the brick just doesn't act.</summary>
public partial class MessageTests
{
    const BindingFlags own = BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>Handlers are private, so nothing but their message can reach them.</summary>
    [Fact]
    public void EveryMessageHandlerIsCalledBySomebody()
    {
        var words = SourceCode.Find(Word()).CountBy(word => word.Name).ToDictionary();
        var idle =
            from type in typeof(UIManager).Assembly.GetTypes()
            where typeof(Component).IsAssignableFrom(type)
            from method in type.GetMethods(own)
            where !method.IsSpecialName && !method.IsVirtual && !method.IsDefined(typeof(CompilerGeneratedAttribute))
            // A state machine puts the names of its methods together.
            where words.GetValueOrDefault(method.Name) == 1 && !method.Name.Contains('_')
            select $"{type.Name}.{method.Name} is called by nobody: no such message is sent";
        Faults.AssertNone(idle);
    }

    /// <summary>Brick templates set the flags of those messages that some component takes.</summary>
    [Fact]
    public void EveryMessageToBricksIsLookedForInTheirTemplates()
    {
        var sent = SourceCode.Find(Sent()).Where(message => message.By.StartsWith("BrickBase.")).Select(message => message.Name);
        var lookedFor = SourceCode.Find(Taken()).Select(message => message.Name).Where(name => name != "RecyleInPool");
        Assert.Equal(sent.Order(), lookedFor.Order());
    }

    [GeneratedRegex(@"\b([A-Za-z_]\w+)\b")]
    private static partial Regex Word();

    [GeneratedRegex("""(?:Relay|Send)\([^"\n]*"(\w+)["]""")]
    private static partial Regex Sent();

    [GeneratedRegex("""Root\.Takes\("(\w+)["]""")]
    private static partial Regex Taken();
}
