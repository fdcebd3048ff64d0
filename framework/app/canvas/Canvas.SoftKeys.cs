namespace zanvo.vexa.ui;

/// <summary>The captions of the four soft keys. Some of them mean "back" or "menu", so that these keys press them.</summary>
public sealed partial class Canvas
{
    private readonly List<string> backSoftLabels_ = ["戻る", "Back", "閉じる", "Close", "中止", "Cancel", "ｷｬﾝｾﾙ"], menuSoftLabels_ = ["メニュー", "ﾒﾆｭｰ", "Menu"];

    private readonly string[] softLabel_ = ["", "", null, null], showSoftLabel_ = ["", "", null, null];

    /// <summary>Sets the captions; <see cref="UpdateSoftLabel"/> shows them.</summary>
    public void SetSoftLabel(string sk1, string sk2, string sk3, string sk4) =>
        (softLabel_[0], softLabel_[1], softLabel_[2], softLabel_[3]) = (sk1, sk2, sk3, sk4);

    /// <summary>Sets one caption and shows all.</summary>
    public void SetSoftLabel(int index, string label)
    {
        softLabel_[index] = label;
        UpdateSoftLabel();
    }

    public void UpdateSoftLabel() => softLabel_.CopyTo(showSoftLabel_, 0);

    /// <summary>The caption that is shown, or null.</summary>
    public string GetSoftLabel(int index) => showSoftLabel_[index];

    public string GetSoftLabelL() => GetSoftLabel(0);

    public string GetSoftLabelR() => GetSoftLabel(1);

    /// <summary>Makes a caption mean "back", whose soft key the keys for that press.</summary>
    public void RegistBackSoftLabel(string label) => Regist(backSoftLabels_, label);

    public void UnregistBackSoftLabel(string label) => Unregist(backSoftLabels_, label);

    /// <summary>Makes a caption mean "menu".</summary>
    public void RegistMenuSoftLabel(string label) => Regist(menuSoftLabels_, label);

    public void UnregistMenuSoftLabel(string label) => Unregist(menuSoftLabels_, label);

    /// <summary>The soft key that goes back in the shown form, or -1.</summary>
    public int GetShowBackSoftKey() => FindSoftKey(backSoftLabels_) is not 0 and var key ? key : -1;

    public int GetShowMenuSoftKey() => FindSoftKey(menuSoftLabels_) is not 0 and var key ? key : -1;

    private static void Regist(List<string> labels, string label)
    {
        Unregist(labels, label);
        labels.Add(label);
    }

    private static void Unregist(List<string> labels, string label) => labels.RemoveAll(other => other.Equals(label, StringComparison.OrdinalIgnoreCase));

    /// <summary>The soft key that shows one of the captions, or 0.</summary>
    private int FindSoftKey(List<string> labels)
    {
        foreach (string label in labels)
        {
            for (int i = 0; i < showSoftLabel_.Length; i++)
            {
                if (label.Equals(showSoftLabel_[i], StringComparison.OrdinalIgnoreCase))
                {
                    return KEY_SOFT1 << i;
                }
            }
        }
        return 0;
    }
}
