using System.Globalization;
using Lumetto.Zorbly.X;

/// <summary>Shows a number with the digits that are its children.</summary>
public class ChangeNumberManager : Lumetto.Zorbly.Singleton<ChangeNumberManager>
{
    const string rolling = "YX13034数字";

    /// <summary>The pictures of the digits, each named by its digit.</summary>
    public List<Texture?> TexList = [];

    /// <summary>From the left.</summary>
    public List<SceneObject> Numbers = [];

    public Texture? GetTexture(int number) => XUtility.GetTextureInList(TexList, number.ToString(CultureInfo.InvariantCulture));

    /// <summary>One with too many digits isn't shown, nor one below zero.</summary>
    public void SetNeedNumbers(int number)
    {
        string digits = number.ToString(CultureInfo.InvariantCulture).PadLeft(Numbers.Count, '0');
        if (number < 0 || digits.Length > Numbers.Count) return;
        for (int i = 0; i < digits.Length; i++) Numbers[i].Get<ChangeNumber>()?.SetNumber(digits[i] - '0');
    }

    public void Start_Change_Number()
    {
        foreach (var digit in Numbers)
        {
            XSoundControl.Instance?.PlaySound(rolling, 0, true, false);
            digit.Get<ChangeNumber>()?.Open();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Numbers = XUtility.FindChildToList(Transform, ifHide: false);
    }

    protected override void OnStarted() => SetNeedNumbers(123);
}
