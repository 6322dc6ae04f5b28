/*
 * Turns a record and what it refers to into bytes: header, library, root, queued objects, seal,
 * end mark. Each record's Members calls Of, which finds the SavedKind of the member's type; that
 * kind writes to Output or calls back WriteText, WriteReference, WriteClass or WriteArray. A
 * reference puts only a number into the stream and queues the body, so circular records come to an
 * end. The numbers, the classes already described and Output are shared state, so one instance
 * serves one stream.
 */
namespace BrickVolley;

/// <summary>Writes a record and all it reaches in the binary object format MS-NRBF.</summary>
sealed class SaveWriter : SaveMembers
{
    public const string Library = "BrickVolley";
    public const int LibraryId = 2;
    const int rootId = 1;

    public enum Record : byte
    {
        Header = 0, ClassWithId = 1, SystemClass = 4, Class = 5, Text = 6, Array = 7, Reference = 9, Null = 10, End = 11,
        Library = 12, NumberArray = 15,
    }

    /// <summary>
    /// Compared by reference, so two records with equal content stay two objects.
    /// </summary>
    readonly Dictionary<object, int> ids = new(ReferenceEqualityComparer.Instance);
    /// <summary>
    /// By class name, the number of the object that carries the class's member list.
    /// </summary>
    readonly Dictionary<string, int> firstOfClass = [];
    readonly Queue<Action> reached = [];
    /// <summary>
    /// Collects the members of the class being described; null while a class already described is
    /// written, so that Of notes nothing.
    /// </summary>
    List<(string Name, SavedKind Kind)>? layout;
    /// <summary>
    /// Numbers 1 and 2 belong to the root and the library, so the first NextId gives 3.
    /// </summary>
    int lastId = LibraryId;

    SaveWriter() { }

    public BinaryWriter Output { get; private set; } = new(new MemoryStream());

    public static byte[] Write<T>(T root) where T : class, ISaved
    {
        var writer = new SaveWriter();
        writer.WriteAll(root);
        return ((MemoryStream)writer.Output.BaseStream).ToArray();
    }

    /// <summary>Writes one of everything, so that no later save is the first to need its part of the program.</summary>
    public static void Prepare()
    {
        var writer = new SaveWriter();
        foreach (var kind in SavedKinds.All)
            kind.WriteExample(writer);
        // The examples of shared kinds have only queued their bodies so far.
        writer.WriteReached();
    }

    void WriteAll<T>(T root) where T : class, ISaved
    {
        Begin(Record.Header, rootId);
        Output.Write(-1);
        Output.Write(1);
        Output.Write(0);
        Begin(Record.Library, LibraryId);
        Output.Write(Library);
        // Noted before its members run, so that a reference back to the root gives 1 and queues no
        // second copy.
        ids[root] = rootId;
        WriteClass(SavedKind<T>.Known, rootId, root);
        WriteReached();
        // The seal hashes all bytes so far, so the queue must be empty by now; only the end byte
        // may follow.
        WriteSeal();
        Output.Write((byte)Record.End);
    }

    void WriteReached()
    {
        while (reached.TryDequeue(out var write))
            write();
    }

    public override T Of<T>(string name, T value)
    {
        var kind = SavedKind<T>.Known;
        layout?.Add((name, kind));
        kind.Write(this, value);
        return value;
    }

    public int NextId() => ++lastId;

    public void WriteText(string? text)
    {
        if (text is null)
        {
            Output.Write((byte)Record.Null);
            return;
        }
        Begin(Record.Text, NextId());
        Output.Write(text);
    }

    /// <summary>Refers to an object by its number; the object itself follows later, once.</summary>
    public void WriteReference(object? value, Action<int> write)
    {
        if (value is null)
        {
            Output.Write((byte)Record.Null);
            return;
        }
        if (!ids.TryGetValue(value, out var id))
        {
            ids[value] = id = NextId();
            reached.Enqueue(() => write(id));
        }
        Begin(Record.Reference, id);
    }

    /// <summary>The first object of a class carries the names and types of its members; the others point to it.</summary>
    public void WriteClass<T>(SavedKind kind, int id, T record) where T : ISaved
    {
        var (outerOutput, outerLayout) = (Output, layout);
        if (firstOfClass.TryGetValue(kind.Name, out var first))
        {
            Begin(Record.ClassWithId, id);
            Output.Write(first);
            // A value record can stand inside a class that is still being described; its members
            // must not join that one's list.
            layout = null;
            record.Members(this);
            layout = outerLayout;
            return;
        }

        firstOfClass[kind.Name] = id;
        // Names and types stand before the values but are known only once Members has run, so the
        // values wait in a buffer.
        var values = new MemoryStream();
        Output = new BinaryWriter(values);
        var members = layout = [];
        record.Members(this);
        (Output, layout) = (outerOutput, outerLayout);

        Begin(kind.IsSystem ? Record.SystemClass : Record.Class, id);
        Output.Write(kind.Name);
        Output.Write(members.Count);
        foreach (var member in members)
            Output.Write(member.Name);
        foreach (var member in members)
            Output.Write((byte)member.Kind.Type);
        foreach (var member in members)
            member.Kind.WriteDetail(Output);
        if (!kind.IsSystem)
            Output.Write(LibraryId);
        values.WriteTo(Output.BaseStream);
    }

    public void WriteArray<T>(SavedKind<T> element, int id, T[] entries)
    {
        if (element.Type == SavedKind.Format.Number)
        {
            Begin(Record.NumberArray, id);
            Output.Write(entries.Length);
        }
        else
        {
            const byte oneRow = 0;
            Begin(Record.Array, id);
            Output.Write(oneRow);
            Output.Write(1);
            Output.Write(entries.Length);
            Output.Write((byte)element.Type);
        }
        element.WriteDetail(Output);
        foreach (var entry in entries)
            element.Write(this, entry);
    }

    void Begin(Record record, int id)
    {
        Output.Write((byte)record);
        Output.Write(id);
    }

    void WriteSeal()
    {
        Begin(Record.Text, NextId());
        // 64 fits into one length byte. The hash below covers this head of the seal too, as
        // SaveSeal.Holds expects.
        Output.Write((byte)SaveSeal.Length);
        var written = ((MemoryStream)Output.BaseStream).GetBuffer().AsSpan(0, (int)Output.BaseStream.Position);
        Output.Write(SaveSeal.Of(written));
    }
}
