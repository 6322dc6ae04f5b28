namespace BrickVolley;

/// <summary>What a new brick does in its play when it is hit.</summary>
enum BrickAct { Stays, Breaks, Collected, Changes, Spins, Drifts, Rises, Fades, Launches, Redirects }
