namespace BrickVolley.Sounds;

/// <summary>What one instrument plays.</summary>
/// <param name="Volume">0 to 100.</param>
/// <param name="Pan">-100 is left, 100 right.</param>
/// <param name="Room">How much of it the room throws back, 0 to 100.</param>
sealed record Voice(int Instrument, int Volume, int Pan, int Room, List<Note> Notes);
