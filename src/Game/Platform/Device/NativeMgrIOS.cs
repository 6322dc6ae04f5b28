/*
 * Overrides nothing, so each member gives the interface's empty default.
 */
namespace BrickVolley;

public sealed class NativeMgrIOS : INativeMgrInterface;
