/*
 * Records the consent from PrivateAddAgreeBox: it sets the flag first, then saves the settings
 * that hold it to disk.
 */
namespace BrickVolley;

[Controls(UIKey.UI_PriAddAgree)]
public sealed class PrivateAddAgreeControl(string key) : IUIControl(key)
{
    public override void Init() { }

    public override void Release() { }

    public void SetPrivateAddAgree()
    {
        PlayerInfoManager.instance.CurSettingInfo.PrivateAddAgree = true;
        PlayerInfoManager.instance.SaveSettingDataToDisk();
    }
}
