namespace BrickVolley;

/// <summary>Who is signed in to the cloud.</summary>
/// <param name="facebook">"true" after a social login.</param>
public sealed record FireBaseUser(string UID, string facebook);
