/*
 * Draws the piggy bank on the main menu: its picture by level, and the amount in it or, at the
 * limit, the word for full. refreshPigBank does all of this from the player's data and only hides
 * the bank while PigBankLv is not above 0. After the bank's box has closed, it runs again before
 * CheckShowBox.
 */
namespace BrickVolley;

public sealed partial class MainMenu
{
    const string pigPicture = "Assets/Prefabs/Sprites/PigBank/piggy_bank_main_levelicon0{0}.png";

    public Label txt_PigBank = null!;

    /// <summary>The piggy bank with its amount, when there is one.</summary>
    public RectNode tran_pigbank = null!;

    public Animator pbAni = null!;

    void refreshPigBank(EventArgsBase? args = null)
    {
        pbAni.Node.Active = Player.PigBankLv > 0;
        if (Player.PigBankLv <= 0)
            return;
        var saved = Player.PigBankDiamond;
        var isFull = saved >= PlayerInfoHelper.Instance.GetPigbankMaxDiamondByLv();
        var key = isFull ? "ui_home_heart_full" : "";
        txt_PigBank.Text = isFull ? LanUtil.getValue(key) : saved.ToString();
        txt_PigBank.Node.Need<CLabel>().SetKeyValue(key, "");
        pbAni.SetTrigger(isFull ? "full" : "normal");
        // An empty bank shows no amount, so the frame shrinks from 257 to 180 and the amount's
        // holder is switched off below.
        tran_pigbank.Size = new Vector2(161, saved > 0 ? 257 : 180);
        txt_PigBank.Node.Parent!.Parent!.Active = saved > 0;
        // Once the letters have arrived, their frame fits itself to them.
        TaskletController.DelayDoAction(0.04f, () =>
        {
            // The menu may be gone by the time this runs. The event is sent in either case.
            if (txt_PigBank.Alive())
            {
                // The inner frame first, as the outer one is laid out around its new size.
                OnRebuildPigBank();
                (tran_pigbank.Parent as RectNode)?.Rebuild();
            }
            EventManager.Instance.DispatchEvent(OZKEvent.EventType.UI_Main_Rebuild_PigBank);
        });
        SpriteHelper.SetImage(btn_PigBank.Node.Need<Image>(), GameHelper.SbAppendFormat(pigPicture, Player.PigBankLv), mUIKey, true);
    }

    void OnRebuildPigBank(EventArgsBase? args = null) => (txt_PigBank.Node.Parent as RectNode)?.Rebuild();

    void OnClosePigBankPanel(EventArgsBase? args)
    {
        refreshPigBank();
        CheckShowBox();
    }
}
