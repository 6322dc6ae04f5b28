namespace BrickVolley;

/// <summary>A reward on one of the season pass's two tracks.</summary>
/// <param name="starNum">The stars it takes.</param>
/// <param name="lvType">1 for every tenth, which is a big one.</param>
/// <param name="info">The key of the text that tells what it is good for.</param>
public readonly record struct StarRewardStructA(int id, int starNum, List<int> reward, int lvType, string info);
