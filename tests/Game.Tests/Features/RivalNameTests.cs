/*
 * Checks the list of names for rivals: how UserNameData reads it, how it deals names out, and that
 * the label can show them. Names come from lines of the form number=name, and the reading has to
 * be finished before any are drawn.
 */
namespace BrickVolley.Tests.Features;

public class RivalNameTests : GameTest
{
    static string[] Medals(int count) => [.. Enumerable.Range(0, count).Select(_ => UserNameData.GetMedalRankRobotName())];

    [Fact]
    public void Names_are_what_follows_the_first_sign()
    {
        UserNameData.Read("\n 1=Ann\r\n2=Bob=Smith\r\n\r\nno sign\r\n3=Ann\r\n4=\r\n5= Cid \r\n");
        // Only the first sign separates, so Bob=Smith stays whole, and the blank before Cid is
        // kept. A line without a sign is dropped, and Ann comes once although listed twice.
        // Sorting makes the order of drawing irrelevant.
        Assert.Equal(["", " Cid", "Ann", "Bob=Smith"], UserNameData.GetRobotNames().Order(StringComparer.Ordinal));
    }

    [Fact]
    public void Two_rounds_share_no_name_and_every_letter_can_be_drawn()
    {
        var load = TaskletController.DoTasklet(UserNameData.setNameData())!;
        // The file is loaded over several frames, and names drawn earlier would not come from it.
        Assert.True(Host.RunUntil(() => load.IsDone));
        // Two rounds of 49 names each.
        var names = Medals(98);
        Assert.Equal(98, names.Distinct().Count());

        var told = new List<string>();
        Action<LogEntry> listen = entry => told.Add(entry.Message);
        var label = NameLabel.Build(50, 300);
        World.Scene.With(new RectNode("Canvas", new Canvas()).With(label));
        // Whatever is logged while the label takes a name counts as a failure, not only a wrong
        // text.
        Log.Written += listen;
        foreach (var name in Medals(300).Append("Владислава Ю").Append("ณัฐธิดาพรรณ").Append("뷁쀍한글이름열두자리야").Append("龍騎士凜太郎體驗戰隊鬥"))
        {
            label.Text = name;
            Assert.Equal(name, label.PlainText);
        }
        Log.Written -= listen;
        Assert.Empty(told);
    }

    [Theory]
    [InlineData("")]
    [InlineData("1=Ann\n2=Bob")]
    public void Too_few_names_are_given_again(string file)
    {
        UserNameData.Read(file);
        // Callers get their full number of names even from an empty list, at the price of repeats.
        Assert.Equal(4, UserNameData.GetRobotNames().Length);
        Assert.Equal(49, Medals(49).Length);
    }
}
