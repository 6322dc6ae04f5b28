/*
 * Overrides nothing, so purchases and callbacks do nothing here.
 */
namespace BrickVolley;

public sealed class PayMgrIOS : IPayMgrInterface;
