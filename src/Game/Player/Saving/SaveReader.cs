using System.Formats.Nrbf;

namespace BrickVolley;

/// <summary>
/// Reads a record back. What the file calls a class is only compared with the expected name,
/// so nothing is ever made but the types that our own records ask for. What a newer version added is passed over.
/// </summary>
sealed class SaveReader : SaveMembers
{
    readonly Dictionary<SerializationRecordId, object> made;

    /// <summary>An array can claim any length at no cost if it ends in a run of nothings.</summary>
    readonly int longestArray;

    readonly ClassRecord? current;

    SaveReader(ClassRecord? current, Dictionary<SerializationRecordId, object> made, int longestArray) =>
        (this.current, this.made, this.longestArray) = (current, made, longestArray);

    /// <summary>The file's record, or nothing if it is a record of another class.</summary>
    public static T? Read<T>(byte[] file) where T : class, ISaved, new()
    {
        if (!SaveSeal.Holds(file))
            throw new InvalidDataException("it was changed after it was written");
        using var stream = new MemoryStream(file);
        var root = NrbfDecoder.Decode(stream, leaveOpen: true);
        if (stream.Position != stream.Length)
            throw new InvalidDataException("something follows its end");
        if (SavedKinds.WithoutElements(root.TypeName) != SavedKind<T>.Known.ClassName)
            return null;
        return SavedKind<T>.Known.Read(new SaveReader(null, [], file.Length), root);
    }

    public override T Of<T>(string name, T value) =>
        current!.HasMember(name) && current.GetRawValue(name) is { } stored ? SavedKind<T>.Known.Read(this, stored) : default!;

    public TBody ReadClass<TBody>(SavedKind kind, object stored) where TBody : ISaved, new()
    {
        var record = (ClassRecord)stored;
        if (SavedKinds.WithoutElements(record.TypeName) != kind.ClassName)
            throw new InvalidDataException($"it holds a {record.TypeName.FullName} in place of a {kind.ClassName}");
        var body = new TBody();
        body.Members(new SaveReader(record, made, longestArray));
        return body;
    }

    public T[] ReadArray<T>(SavedKind<T> element, object stored)
    {
        if (((ArrayRecord)stored).Lengths is not [var length] || length > longestArray)
            throw new InvalidDataException("it holds an impossible array");
        if (stored is SZArrayRecord<T> numbers)
            return numbers.GetArray()!;
        return [.. ((SZArrayRecord<SerializationRecord>)stored).GetArray().Select(entry => entry is null ? default! : element.Read(this, entry))];
    }

    /// <summary>An object that several others refer to is made once.</summary>
    public T Once<T>(object stored, Func<T> make) where T : class
    {
        var id = ((SerializationRecord)stored).Id;
        if (!made.TryGetValue(id, out var value))
            made[id] = value = make();
        return (T)value;
    }
}
