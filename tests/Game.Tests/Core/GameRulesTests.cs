/*
 * Covers rules of play and small helpers that need the running game around them: random draws, how
 * a revive is paid, picture paths, mail links, the resource host, copying properties and reading
 * prices. The tests set static values such as ConstValue and Links.Opener, or the current player's
 * data, and then ask GameHelper or VantorHelper for the outcome.
 */
using BrickVolley.Tests.Ui;

namespace BrickVolley.Tests.Core;

public sealed class GameRulesTests : ScreenTest
{
    static PlayerInfo7 Player => PlayerInfoManager.instance.CurPlayerInfo;

    [Fact]
    public void NumbersDontComeTwice()
    {
        // The upper bound is excluded, so 2 to 6 holds four numbers. Four draws must give each
        // once, and the later rounds show that a used-up range starts afresh.
        for (var round = 0; round < 5; round++)
        {
            var drawn = Enumerable.Range(0, 4).Select(_ => GameHelper.Random(2, 6)).Order();
            Assert.Equal([2, 3, 4, 5], drawn);
        }
        Assert.Equal(0, GameHelper.Random(0, 1));
        // An empty or reversed range returns its first bound instead of throwing.
        Assert.Equal(7, GameHelper.Random(7, 7));
        Assert.Equal(7, GameHelper.Random(7, 3));
        Assert.Equal([1f, 1f], [GameHelper.Random(1f, 1f), GameHelper.Random(1f, 1f)]);
    }

    /// <summary>Videos revive as often as the player's campaign has it, then diamonds do.</summary>
    [Fact]
    public void RevivesArePaidByVideosFirst()
    {
        // Suppose adRevive is 2. After one revive the _User pair still offers a video, while the
        // plain pair already asks for diamonds, because it grants a video only at 0. Exactly one
        // of each pair is true.
        var most = PlayerInfoManager.instance.GetUserCfg()!.adRevive;
        for (var revives = 0; revives <= most + 1; revives++)
        {
            Player.AdReviveData.num = revives;
            Assert.Equal((revives < most, revives >= most), (GameHelper.ShowAdRevive_User, GameHelper.ShowCostGoldRevive_User));
            Assert.Equal((revives == 0, revives > 0), (GameHelper.ShowAdRevive, GameHelper.ShowCostGoldRevive));
        }
    }

    [Fact]
    public void EveryGoalPictureIsThere()
    {
        foreach (var goal in Enum.GetValues<WinConditonType>())
        {
            var path = GameHelper.GetBrickImgPathByWinConditionType(goal);
            // Only None and Carrot may lack a picture; a new goal without a sprite fails here.
            Assert.Equal(goal is WinConditonType.None or WinConditonType.Carrot, path == "");
            Assert.True(path == "" || Assets.Find<Sprite>(path) is not null, path);
        }
        Assert.Equal(["", "", ""], new[] { 0, 4, -1 }.Select(GameHelper.GetBoxBgPath));
        Assert.All([1, 2, 3], rarity => Assert.NotNull(Assets.Find<Sprite>(GameHelper.GetBoxBgPath(rarity))));
    }

    [Fact]
    public void AMailKeepsItsTextWhole()
    {
        var opened = new List<string>();
        Links.Opener = address => opened.Add(address.AbsoluteUri);
        GameHelper.SendEmail("nobody gets this");
        Assert.Empty(opened);

        ConstValue.SupportMail = "help@example.com";
        GameHelper.SendEmail("A&B\n###");

        // Unescaped, "&" would begin a new field and "#" would cut the body off.
        Assert.Equal(["mailto:help@example.com?subject=comment&body=A%26B%0A%23%23%23"], opened);
    }

    /// <summary>
    /// The file's line break is trimmed, and an address that is not a web address falls back to the
    /// set host.
    /// </summary>
    [Theory]
    [InlineData(null, "https://game.example")]
    [InlineData("http://localhost:8080\r\n", "http://localhost:8080")]
    [InlineData("file:///etc", "https://game.example")]
    public void ADeveloperNamesAnotherHost(string? file, string host)
    {
        ConstValue.ResourceHost = "https://game.example";
        if (file is not null)
            File.WriteAllText(Path.Combine(Folder, "ozk.host"), file);

        Assert.Equal(host, GameHelper.GetHost());
    }

    sealed class Shown
    {
        public int Number { get; set; } = 1;
        public string Name { get; private set; } = "old";
        public object Any { get; set; } = "";
        public int Field = 1;
    }

    [Fact]
    public void PropertiesArePoured()
    {
        var to = new Shown();
        // Number fits, and Any accepts an int because it is an object. Name has a private setter
        // and stays "old", and Other has no counterpart.
        VantorHelper.CopyProperties(new { Number = 5, Name = "new", Any = 7, Other = 1 }, to);
        // A value of the wrong type is skipped, so Number remains 5.
        VantorHelper.CopyProperties(new { Number = "text" }, to);

        Assert.Equal((5, "old", 7, 1), (to.Number, to.Name, to.Any, to.Field));
        Assert.Throws<ArgumentException>(() => VantorHelper.CopyProperties(null, to));
    }

    /// <summary>
    /// The same comma means different things: in "1,99 €" two digits follow and it marks decimals,
    /// in "₩1,200" three follow and it groups. The dot in "Rs.100" belongs to the symbol.
    /// </summary>
    [Theory]
    [InlineData("1,234.5", 1234.5)]
    [InlineData("$1.99", 1.99)]
    [InlineData("1,99 €", 1.99)]
    [InlineData("US$1,299.00", 1299)]
    [InlineData("1\u00a0299,90 ₽", 1299.9)]
    [InlineData("Rs.100", 100)]
    [InlineData("₩1,200", 1200)]
    public void PricesAreReadAsTheirCountryWritesThem(string price, double amount) =>
        Assert.Equal((decimal)amount, VantorHelper.ParseCurrencyWithSymbol(price));

    [Fact]
    public void WhatIsNoPriceIsRefused() => Assert.Throws<FormatException>(() => VantorHelper.ParseCurrencyWithSymbol("free"));
}
