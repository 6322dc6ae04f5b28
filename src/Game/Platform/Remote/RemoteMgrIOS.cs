/*
 * Overrides nothing, so CanLogin stays false and the requests do nothing.
 */
namespace BrickVolley;

public sealed class RemoteMgrIOS : IRemoteMgrInterface;
