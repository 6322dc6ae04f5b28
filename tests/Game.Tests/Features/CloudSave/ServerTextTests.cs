/*
 * Hands the game a collection of documents, as the cloud would, while it is still starting, and
 * checks which texts and settings result. One entry has an unknown class, one has unreadable data
 * and one a null text; none may cause an error or hold up the others.
 */
using BrickVolley.Tests.Home;

namespace BrickVolley.Tests.Features.CloudSave;

public class ServerTextTests : StartTest
{
    [Theory]
    [InlineData(10, "Go home", "Stay")]
    [InlineData(41, "回家", "留下")]
    [InlineData(36, "ออก", "เล่นต่อ")] // the cloud has no Thai
    public void TextsFromTheCloudReplaceThoseOfTheGame(int language, string leave, string stay)
    {
        GameStart.Language = language;
        GameStart.Open(new ProgramSettings());
        // The documents must arrive after the manager exists and before the languages are ready,
        // which is why there are two waits.
        Assert.True(Host.RunUntil(() => RemoteServerManager.instance is not null));
        RemoteServerManager.instance.GetFirebaseCollectionCallBack("""
            [{"className":"ServerLocalItem","docKey":"1",
              "data":"{\"szKey\":\"ui_quit_leave\",\"szEn\":\"Go home\",\"szzhtw\":\"回家\",\"szDe\":null}"},
             {"className":"Unheard","docKey":"2","data":"{}"},
             {"className":"ServerGlobalSetting","docKey":"server_global","data":"{\"cur_race\":\"b\"}"}, {"className":"ServerLocalItem","docKey":"3","data":"["}]
            """);
        Assert.True(Host.RunUntil(() => LanUtil.isInitializelang));
        // The second text is not in the cloud, so it shows that the game's own texts remain.
        Assert.Equal((leave, stay), (LanUtil.getValue("ui_quit_leave"), LanUtil.getValue("ui_quit_stay")));
        Assert.Equal("b", LocalDataCenter<ServerGlobalSetting>.GetCollectionDic()!["server_global"].cur_race);
        Assert.Equal("b", LocalDataCenter<ServerGlobalSetting>.GetSingle()?.cur_race);
        Assert.Empty(Errors);
    }
}
