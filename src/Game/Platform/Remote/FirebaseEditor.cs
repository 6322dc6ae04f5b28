namespace BrickVolley;

/// <summary>A desktop has no such store.</summary>
public sealed class FirebaseEditor : iFireBaseInterFace;
