/*
 * Runs the whole game on two devices that share one cloud in memory, and checks when a save is
 * uploaded, offered, loaded or left alone. A device is a data folder plus a connection to the
 * cloud. TakeUp starts the game there at a given level, PlayAt raises the level and gives it time
 * to upload, and SignIn brings in the account. AssertAsked then reads the box that lets the player
 * choose between the two saves.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features.CloudSave;

public class TwoDevicesTests : StartTest
{
    const string phone = "phone", tablet = "tablet";

    readonly MemoryCloud cloud = new();

    /// <summary>
    /// Names the device's document in the cloud, below "save_infos/".
    /// </summary>
    static string OwnName => Settings.SaveGuid;

    [Fact]
    public void AnAccountCarriesThePlayerFromDeviceToDevice()
    {
        TakeUp(phone, 11);
        SignIn();
        Player.Diamond = 700;
        Player.UnlimitSpTime = GameHelper.GetCurTimestamp() + 30 * ConstValue.SecondsOfDay;
        PlayAt(12);
        var onPhone = OwnName;
        Assert.Equal((12, 700), (cloud.SaveOf(onPhone).CurrentLevelNum, cloud.SaveOf(onPhone).Diamond));

        // Three weeks later.
        TakeUp(tablet, 5, later: TimeSpan.FromDays(21));
        var onTablet = OwnName;
        Assert.NotEqual(onPhone, onTablet);
        SignIn();
        AssertAsked(12, 5);
        ClickText("Keep");
        PlayAt(6);
        // Keeping one's own save leaves the other document untouched; from now on the tablet
        // writes to its own.
        Assert.Equal((12, 6), (cloud.SaveOf(onPhone).CurrentLevelNum, cloud.SaveOf(onTablet).CurrentLevelNum));

        // The other choice.
        RemoteServerManager.instance.SignOut();
        SignIn();
        AssertAsked(12, 6);
        ClickText("Load");
        // Any word but "confirm" leaves the save as it is. Capitals don't matter.
        Type("yes");
        Assert.Equal(6, Player.CurrentLevelNum);
        Type("Confirm");
        Assert.True(Host.RunUntil(() => UIManager.Ins.CurUI == UIKey.UI_Main && !UIManager.Ins.HasBox));
        // Level and diamonds come from the phone, but the name stays the tablet's. With the
        // phone's name, the tablet would write over the phone's document from here on.
        Assert.Equal((12, 700, onTablet, onTablet), (Player.CurrentLevelNum, Player.Diamond, Player.GUID, OwnName));
        // Of the 30 days given on the phone, 21 passed before the tablet was taken up.
        Assert.Equal(9, (Player.UnlimitSpTime - GameHelper.GetCurTimestamp()) / ConstValue.SecondsOfDay, 0.1);
        PlayAt(15);
        Assert.Equal(15, cloud.SaveOf(onTablet).CurrentLevelNum);

        // The phone is behind now, and follows only when its player says so.
        TakeUp(phone, 12);
        PlayAt(13);
        Assert.Equal((13, 15), (cloud.SaveOf(onPhone).CurrentLevelNum, cloud.SaveOf(onTablet).CurrentLevelNum));
        RemoteServerManager.instance.SignOut();
        SignIn();
        AssertAsked(15, 13);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ALateAnswerForTheLastAccountIsNotForTheNextOne()
    {
        TakeUp(phone, 11);
        SignIn();
        RemoteServerManager.instance.SignOut();
        Host.Run(3);
        // An answer that comes after signing out, for a document of another device. Its level of
        // 200 would beat any other save here if it were let in.
        RemoteServerManager.instance.GetFirebaseDocCallBack(System.Text.Json.JsonSerializer.Serialize(
            new { className = nameof(PlayerInfo7), data = Player.ToJson().Replace("\"CurrentLevelNum\":11", "\"CurrentLevelNum\":200"), docKey = "of another device" }));
        Assert.NotEqual(200, RemoteServerManager.GetHighesetPlayerInfo()?.CurrentLevelNum);
    }

    /// <summary>As after moving to a new phone: both write to the same document.</summary>
    [Fact]
    public void ACopiedSaveNeverReplacesAFurtherOne()
    {
        TakeUp(phone, 12);
        PlayAt(12);
        var name = OwnName;
        // Ends the running game, so the folder is copied between two runs. The copy has the same
        // name inside, and so the same document.
        Restart();
        Copy(phone, tablet);
        TakeUp(phone, 12);
        PlayAt(13);
        TakeUp(tablet, 12);
        // It has looked at the cloud before the phone went on.
        cloud.Documents["save_infos/" + name] = cloud.Documents["save_infos/" + name].Replace("\"CurrentLevelNum\":13", "\"CurrentLevelNum\":40");

        // The tablet still believes the cloud to be at 13. Its upload must notice the 40 and hold
        // back, even when it is called for directly; the player is asked later.
        PlayAt(20);
        RemoteServerManager.instance.UploadThePlayerinfo();
        Host.Run(1);
        Assert.Equal(40, cloud.SaveOf(name).CurrentLevelNum);
        PlayAt(20);
        AssertAsked(40, 20);
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheChoiceOutlastsTheBackKeyAndALostConnection()
    {
        TakeUp(phone, 12);
        SignIn();
        PlayAt(12);
        TakeUp(tablet, 5);
        Host.Run(5);
        UIManager.Ins.CloseBoxes();

        cloud.IsOutOfReach = true;
        // The sign-in itself succeeds, as the cloud out of reach withholds just its answers. The
        // game has to ask again on its own.
        SDKManager.Instance.RemoteMgr.LoginFacebook();
        Host.Run(1);
        Host.Tap(Key.Escape);
        Host.Run(12);
        // Twelve seconds without an answer bring no box; once the cloud is back, seven are enough.
        Assert.Null(World.Find<FileWarningPanel>());
        cloud.IsOutOfReach = false;
        Host.Run(7);
        AssertAsked(12, 5);
        Assert.Empty(Errors);
    }

    [Fact]
    public void AStartWithoutConnectionAsksAgain()
    {
        TakeUp(phone, 12);
        PlayAt(12);
        cloud.IsOutOfReach = true;
        // The same folder, so the same document, which holds level 12 against the 5 set here.
        TakeUp(phone, 5);
        Host.Run(10);
        cloud.IsOutOfReach = false;
        Host.Run(7);
        AssertAsked(12, 5);
        Assert.Empty(Errors);
    }

    [Fact]
    public void ASignInWithoutAnAnswerCanBeTriedAgain()
    {
        TakeUp(phone, 12);
        // Gives no result for the sign-in, so the button has to come back by time alone: it is off
        // at once and on again within 11 s.
        SDKManager.Instance.RemoteMgr = new SilentLogin();
        var button = Box<ChooseAccountPanel>(UIKey.UI_ChooseAccount).btn_FaceBook;
        Click(button);
        Assert.False(button.Enabled);
        Host.Run(11);
        Assert.True(button.Enabled);
    }

    [Fact]
    public void ClosingTheGameKeepsWhatThePlayerHasSaidSoFar()
    {
        TakeUp(phone, 12);
        PlayAt(12);
        TakeUp(phone, 5);
        Host.Run(4);
        var load = World.Find<FileWarningPanel>()!.btn_LoadGame;
        // The place is taken before the first click, so the second one lands there whatever has
        // opened meanwhile. A quick double click must not load the save without the word.
        var place = UIManager.Ins.UICamera!.ToScreen(((RectNode)load.Node).WorldArea.Center);
        Host.Click(place);
        Host.Click(place);
        Assert.Equal(5, Player.CurrentLevelNum);

        // Closed before the word was given, the game asks again at the next start.
        TakeUp(phone, 5);
        Host.Run(4);
        AssertAsked(12, 5);
        ClickText("Load");
        Type("confirm");
        Restart();
        // Not TakeUp, which would set the level itself and hide whether the loaded save was kept.
        Open(phone);
        Assert.True(Host.RunUntil(() => Manager.CurPlayerInfo is not null));
        Assert.Equal(12, Player.CurrentLevelNum);
        Assert.Empty(Errors);
    }

    [Fact]
    public void TheBarFollowsTheLoadedSave()
    {
        TakeUp(phone, 39);
        SignIn();
        Player.MyBalls.Add(new() { ballType = BallType.TennisBall, isNew = true });
        PlayAt(40);
        TakeUp(tablet, 5);
        SignIn();
        Host.Run(4);
        // The same bar is looked at before and after loading, so it must refresh itself and not
        // rely on being built again.
        var bar = World.Find<PublicUI>()!;
        var newBalls = bar.txt_newBallNum.Node.Parent!;
        Assert.Equal((true, false), (bar.obj_lockedEvents.Active, newBalls.Active));
        ClickText("Load");
        Type("confirm");
        Assert.True(Host.RunUntil(() => UIManager.Ins.CurUI == UIKey.UI_Main && !UIManager.Ins.HasBox && Player.CurrentLevelNum == 40));
        Host.Run(2);
        Assert.Equal((false, true), (bar.obj_lockedEvents.Active, newBalls.Active));
    }

    /// <summary>The other box has no way to decline.</summary>
    [Fact]
    public void WhoIsFurtherThanTheCloudIsNeverMadeToRestore()
    {
        TakeUp(phone, 12);
        Player.Diamond = 900;
        PlayAt(12);
        (Player.CurrentLevelNum, Player.Diamond) = (20, 100);
        // The cloud has the lower level, 12 against 20, but more diamonds, 900 against 100. The
        // save counts as behind, yet the box with both choices must come.
        GlobalValue.saveDataException = GlobalValue.isFixFirebaseDataBug = true;
        Assert.True(RemoteServerManager.IsBehind());
        RemoteServerManager.ShowSaveInfoConflict();
        Host.Run(1);
        AssertAsked(12, 20);
    }

    [Fact]
    public void TheGameCanGoOnFromTheCloudUnasked()
    {
        TakeUp(phone, 12);
        PlayAt(12);
        // The second number is the level expected afterwards: at 5 the cloud's 12 is taken over,
        // at 20 the player's own level stays.
        foreach (var (level, after) in new[] { (5, 12), (20, 20) })
        {
            Player.CurrentLevelNum = level;
            RemoteServerManager.CheckTheRemoteSaveInfo();
            Assert.Equal(after, Player.CurrentLevelNum);
        }
    }

    sealed class SilentLogin : IRemoteMgrInterface;

    [Fact]
    public void ADamagedSaveComesBackFromTheCloud()
    {
        TakeUp(phone, 12);
        PlayAt(12);
        Restart();
        // After the restart, so that the closing game can't write a good save over it. The pattern
        // also takes in files whose names go on after ".dat".
        foreach (var file in Directory.GetFiles(Path.Combine(Folder, phone), "playerInfo.dat*"))
            File.WriteAllText(file, "scratched");

        Open(phone);
        Assert.True(Host.RunUntil(() => World.Find<StorageWarning>() is not null));
        Host.Run(1);
        ClickText("Play Anyway");
        // The player begins in a battle first; the offer to restore comes up there, and needs no
        // word to confirm.
        Assert.True(Host.RunUntil(() => UIManager.Ins.CurUI == UIKey.UI_BattleTop && !IsLoading));
        Assert.True(Host.RunUntil(() => UIManager.Ins.BoxIsOpened(UIKey.UI_LossDataRecover)));
        Host.Run(1);
        ClickText("Restore");
        Assert.True(Host.RunUntil(() => UIManager.Ins.CurUI == UIKey.UI_Main && !UIManager.Ins.HasBox));
        Assert.Equal(12, Player.CurrentLevelNum);
        Assert.Empty(Errors);
    }

    [Theory]
    [InlineData("{")]
    [InlineData("""{"MyBalls":[null]}""")]
    [InlineData("""{"CurrentLevelNum":"many"}""")]
    public void WhatCannotBeReadIsNeitherUsedNorReplaced(string document)
    {
        TakeUp(phone, 12);
        cloud.Documents["save_infos/" + OwnName] = document;
        // Neither the visits at home nor the direct upload may write over a document that can't be
        // read, as it might still hold a player's progress.
        PlayAt(13);
        RemoteServerManager.instance.UploadThePlayerinfo();
        Host.Run(1);
        Assert.Equal(document, cloud.Documents["save_infos/" + OwnName]);
        Assert.Equal(13, Player.CurrentLevelNum);
        Assert.Empty(Errors);
    }

    /// <summary>Starts the game on a device, whose player is at that level.</summary>
    void TakeUp(string device, int level, TimeSpan later = default)
    {
        Restart(later);
        Open(device);
        Assert.True(Host.RunUntil(() => Manager.CurPlayerInfo is not null));
        // Set as soon as the save is there and before the main screen is reached, so that the
        // comparison with the cloud sees this level.
        Player.CurrentLevelNum = level;
        Settings.PrivateAddAgree = true;
        Assert.True(Host.RunUntil(() => UIManager.Ins.CurUI == UIKey.UI_Main && !IsLoading));
    }

    void Open(string device)
    {
        // The folder has to be set before the game starts, as the save is read from there. The
        // bridge goes in as soon as there is a manager to hold it.
        App.DataFolder = Path.Combine(Folder, device);
        GameStart.Open(new ProgramSettings());
        Assert.True(Host.RunUntil(() => SDKManager.Instance?.RemoteMgr is not null));
        SDKManager.Instance.RemoteMgr = cloud.Bridge(device);
    }

    /// <summary>Wins up to that level, and comes home often enough for the cloud to hear of it.</summary>
    void PlayAt(int level)
    {
        Player.CurrentLevelNum = level;
        // Callers read the cloud right after this, so the wait and the three visits must be long
        // enough for an upload to happen.
        Host.Run(51);
        for (var visit = 0; visit < 3; visit++)
        {
            World.Find<MainMenu>()!.Refresh();
            Host.Run(1);
        }
    }

    void SignIn()
    {
        // Boxes left from the start are closed first, so that "Continue" is pressed in the box
        // that follows the sign-in.
        UIManager.Ins.CloseBoxes();
        SDKManager.Instance.RemoteMgr.LoginFacebook();
        Host.Run(1);
        ClickText("Continue");
        Host.Run(1);
    }

    void Type(string word)
    {
        // The panel for the word needs a moment to open after the click that leads to it.
        Host.Run(1);
        World.Find<FileConfirmPanel>()!.ipt_Confirm.Text = word;
        ClickText("Replace");
    }

    static void AssertAsked(int inCloud, int here)
    {
        var box = World.Find<FileWarningPanel>();
        Assert.NotNull(box);
        // The first text is the level in the cloud, the second the one on this device.
        Assert.Equal(($"{inCloud}", $"{here}"), (box.txt_lv.Text, box.txt_lv2.Text));
    }

    void Copy(string from, string to) => VantorHelper.Copy(Path.Combine(Folder, from), Path.Combine(Folder, to));
}
