namespace BrickVolley;

/// <summary>What a new brick does in its play when it is hit.</summary>
enum BrickAct { Stays, Breaks, Collected, Changes, Turns, Spins, Drives, Drifts, Rises, Fades, Spreads, Releases, Launches, Redirects }
