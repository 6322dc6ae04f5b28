/*
 * Applies motifs to small pictures and compares the boards that result. A motif is a line of
 * wishes, which may be empty, then a pattern and, after =>, what takes its place.
 */
namespace BrickVolley.Levels.Tests;

public class MotifTests
{
    static string[] Apply(string motif, params string[] picture)
    {
        var path = Path.GetTempFileName();
        try
        {
            File.WriteAllText(path, motif);
            var board = new Board(picture);
            Assert.True(Motif.Read(path).Apply(board, new Random(1)));
            // Rows count upwards on a board but are written from the top, hence the reversal.
            return [.. Enumerable.Range(0, board.Rows).Reverse().Select(y => string.Concat(Enumerable.Range(0, board.Columns).Select(x => board[x, y])))];
        }
        finally
        {
            File.Delete(path);
        }
    }

    [Fact]
    public void It_goes_where_it_fits_best_and_on_both_sides_of_a_symmetric_picture()
    {
        // The motif fits both columns at two heights; "low" decides for the bottom, and the mirror
        // side gets it too.
        Assert.Equal(["yyyyy", "M...M", "M...M"], Apply("low side\n\n#\n#\n=>\nM\nM\n", "yyyyy", "y...y", "y...y"));
        // Gaps in the last column leave only the left three columns.
        Assert.Equal(["yyy.", "y@y.", "yyyy"], Apply("\n###\n###\n###\n=>\n???\n?@?\n???\n", "yyy.", "yyy.", "yyyy"));
    }

    /// <summary>
    /// The middle column would match, but its r stays, and the motif goes to both sides of it.
    /// </summary>
    [Fact]
    public void It_leaves_eyes_alone() => Assert.Equal(["yyyyy", "yCrCy", "yyyyy"], Apply("middle\n\n?#?\n?#?\n?#?\n=>\n???\n?C?\n???\n", "yyyyy", "yyryy", "yyyyy"));
}
