/*
 * Pairs each storable type with the way it is declared, written and read. SavedKind holds what a
 * declaration needs; SavedKind<T> adds the values, and its Known is what SaveWriter.Of and
 * SaveReader.Of go through. Numbers, texts, enumerations and value records are written in place,
 * while record classes, arrays and collections become a reference whose body SaveWriter writes
 * later. Reading those goes through SaveReader.Once, so that what was shared in the file is one
 * object again.
 */
namespace BrickVolley;

/// <summary>How the values of one type stand in a save file.</summary>
abstract class SavedKind
{
    /// <summary>
    /// These numbers go into the file as single bytes.
    /// </summary>
    public enum Format : byte { Number = 0, Text = 1, SystemClass = 3, Class = 4, NumberArray = 7 }

    protected SavedKind(string name, Format type) => (Name, Type) = (name, type);

    /// <summary>With the element types in brackets, if it is a standard collection.</summary>
    public string Name { get; }

    public Format Type { get; }

    /// <summary>
    /// Numbers and texts count as system types too, so their FullName ends in mscorlib.
    /// </summary>
    public bool IsSystem => Type != Format.Class;

    /// <summary>
    /// A list of int gives "System.Collections.Generic.List`1"; "Robot[]" has single brackets only
    /// and stays whole.
    /// </summary>
    public string ClassName => Name.Split("[[")[0];

    /// <summary>
    /// Used inside the brackets of collection names, as in "System.Int32, mscorlib" or "Robot,
    /// BrickVolley".
    /// </summary>
    public string FullName => $"{Name}, {(IsSystem ? "mscorlib" : SaveWriter.Library)}";

    /// <summary>What follows the type's number where a member or an array is declared.</summary>
    public virtual void WriteDetail(BinaryWriter output)
    {
        output.Write(Name);
        if (!IsSystem)
            output.Write(SaveWriter.LibraryId);
    }

    public abstract void WriteExample(SaveWriter writer);
}

abstract class SavedKind<T>(string name, SavedKind.Format type) : SavedKind(name, type)
{
    /// <summary>Types outside the closed list have none.</summary>
    public static readonly SavedKind<T> Known = SavedKinds.Find<T>();

    protected abstract T Example { get; }

    public override void WriteExample(SaveWriter writer) => Write(writer, Example);

    public abstract void Write(SaveWriter writer, T value);

    /// <param name="stored">A number, a text or a record of the file; never nothing.</param>
    public abstract T Read(SaveReader reader, object stored);
}

/// <summary>
/// The mending applies to reading only; writing stores the value as it is. The cast in Read needs
/// the exact type: an int stored where a long is expected throws, and Parse in SaveFile then takes
/// the file as unreadable.
/// </summary>
sealed class NumberKind<T>(byte code, Action<BinaryWriter, T> write, Func<T, T>? mend) : SavedKind<T>(typeof(T).FullName!, Format.Number)
    where T : struct
{
    public override void WriteDetail(BinaryWriter output) => output.Write(code);

    protected override T Example => default;

    public override void Write(SaveWriter writer, T value) => write(writer.Output, value);

    public override T Read(SaveReader reader, object stored) => mend is null ? (T)stored : mend((T)stored);
}

sealed class TextKind() : SavedKind<string>(typeof(string).FullName!, Format.Text)
{
    public override void WriteDetail(BinaryWriter output) { }

    protected override string Example => "";

    public override void Write(SaveWriter writer, string value) => writer.WriteText(value);

    public override string Read(SaveReader reader, object stored) => (string)stored;
}

/// <summary>An enumeration is a class with one number.</summary>
sealed class EnumKind<T>(string name) : SavedKind<T>(name, Format.Class) where T : struct, Enum
{
    struct Body : ISaved
    {
        public int Number;

        /// <summary>
        /// The runtime's own name for the number inside an enumeration.
        /// </summary>
        public void Members(SaveMembers members) => Number = members.Of("value__", Number);
    }

    protected override T Example => default;

    /// <summary>
    /// Convert.ToInt32 throws if the value lies beyond the range of int.
    /// </summary>
    public override void Write(SaveWriter writer, T value) =>
        writer.WriteClass(this, writer.NextId(), new Body { Number = Convert.ToInt32(value) });

    /// <summary>
    /// Takes a bare number as well as the class form. Enum.ToObject doesn't ask whether T has a
    /// name for the number, so an unknown one comes through unchanged.
    /// </summary>
    public override T Read(SaveReader reader, object stored) =>
        (T)Enum.ToObject(typeof(T), stored as int? ?? reader.ReadClass<Body>(this, stored).Number);
}

/// <summary>A record that stands inside what holds it.</summary>
sealed class ValueKind<T>(string name, SavedKind.Format type = SavedKind.Format.Class) : SavedKind<T>(name, type)
    where T : struct, ISaved
{
    protected override T Example => new();

    /// <summary>
    /// Each value takes a number of its own, though nothing refers to it, because the class record
    /// needs one.
    /// </summary>
    public override void Write(SaveWriter writer, T value) => writer.WriteClass(this, writer.NextId(), value);

    public override T Read(SaveReader reader, object stored) => reader.ReadClass<T>(this, stored);
}

/// <summary>A record that several others may share.</summary>
sealed class RecordKind<T>(string name, SavedKind.Format type = SavedKind.Format.Class) : SavedKind<T>(name, type)
    where T : class, ISaved, new()
{
    protected override T Example => new();

    public override void Write(SaveWriter writer, T value) =>
        writer.WriteReference(value, id => writer.WriteClass(this, id, value));

    public override T Read(SaveReader reader, object stored) => reader.Once(stored, () => reader.ReadClass<T>(this, stored));
}

/// <summary>
/// An int[] is declared by the code of its element alone, a string[] as a system class by name, and
/// a Robot[] by name and library number.
/// </summary>
sealed class ArrayKind<T>(SavedKind<T> element) : SavedKind<T[]>(
    element.Name + "[]", element.Type == Format.Number ? Format.NumberArray : element.IsSystem ? Format.SystemClass : Format.Class)
{
    public override void WriteDetail(BinaryWriter output)
    {
        if (Type == Format.NumberArray)
            element.WriteDetail(output);
        else
            base.WriteDetail(output);
    }

    /// <summary>
    /// One empty entry, so that writing the example also runs the element's Write.
    /// </summary>
    protected override T[] Example => new T[1];

    public override void Write(SaveWriter writer, T[] value) =>
        writer.WriteReference(value, id => writer.WriteArray(element, id, value));

    public override T[] Read(SaveReader reader, object stored) => reader.Once(stored, () => reader.ReadArray(element, stored));
}

/// <summary>A standard collection, written as the class that its own members make.</summary>
sealed class CollectionKind<T, TBody>(string name, Func<T, TBody> pack, Func<TBody, T> unpack)
    : SavedKind<T>(name, Format.SystemClass) where T : class where TBody : struct, ISaved
{
    protected override T Example => unpack(new TBody());

    /// <summary>
    /// Packing waits until the queue reaches the body, and a null collection is never packed, as
    /// WriteReference writes it as nothing.
    /// </summary>
    public override void Write(SaveWriter writer, T value) =>
        writer.WriteReference(value, id => writer.WriteClass(this, id, pack(value)));

    public override T Read(SaveReader reader, object stored) =>
        reader.Once(stored, () => unpack(reader.ReadClass<TBody>(this, stored)));
}
