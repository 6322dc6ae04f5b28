namespace BrickVolley;

/// <summary>Opens the pages that a text links to, told apart by their order: privacy, terms, help with subscriptions.</summary>
public sealed class ClickRichText : Component, IClickTarget
{
    public required Label text;

    public void OnClick(Pointer pointer)
    {
        (string Act, string Page)? link = text.LinkAt(pointer.Position, UIManager.Ins.UICamera) switch
        {
            0 => (G_sub_scene_g_act._click_privacy_policy, ConstValue.androidPrivate),
            1 => (G_sub_scene_g_act._click_terms_of_service, ConstValue.androidTerm),
            2 => (G_sub_scene_g_act._click_sub_service, ConstValue.SubscriptionHelp),
            _ => null,
        };
        if (link is not { } clicked)
            return;
        AnalyticsCtrl.Instance.G_sub_scene(clicked.Act);
        Links.Open(clicked.Page);
    }
}
