using Lumetto.Zorbly;
using Lumetto.Zorbly.Mellowby;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>The kitchen: three things are chosen, cut and put into the bowl. Their colours make the colour of the bait.</summary>
public sealed class MakeFoodcontrol : Lumetto.Zorbly.Singleton<MakeFoodcontrol>, FishSectionbase
{
    /// <summary>The names of the three colours in the order in which they were chosen; after mixing, the bait's one colour.</summary>
    public static string? selectColor;

    public RectTransform? selectFoodUI;

    /// <summary>What lies on the board, in the order in which it was put there.</summary>
    [NotAuthored] public List<SceneObject> selectfood = [];
    [NotAuthored] public MakefoodSection _makefoodSection;
    public SceneObject? foodbasin, KnifeLight, tipLine;

    /// <summary>Where the finger shows what to do.</summary>
    public Transform? selectfoodTip, cuttingfoodTip;

    public void Enter()
    {
        FishGameControl.Instance.backBtn!.IsInteractable = false;
        ControlUV.Instance.LeadFenfenAnima(FishCamera.Instance.ChangeMakestoshCamera, () =>
        {
            Utility.Event("材料选择进入数");
            ChangeMakeSection(MakefoodSection.选食材);
            selectColor = "";
            FishGameControl.Instance.backBtn!.IsInteractable = true;
        });
    }

    public void Exit() { }

    public void ChangeMakeSection(MakefoodSection section)
    {
        _makefoodSection = section;
        switch (section)
        {
            case MakefoodSection.选食材:
                selectFoodUI!.Object.Active = true;
                selectFoodUI.AnchorXTo(BesideBoard, 0.2f);
                showCuttingTip(true);
                break;
            case MakefoodSection.切食材:
                selectFoodUI!.AnchorXTo(-100, 0.2f).OnEnd(() =>
                {
                    if (!FishGameControl.isFirst)
                    {
                        Fishtip.Instance.Enter(cuttingfoodTip!, new(0.11f, 0, -0.152f), 1);
                        tipLine!.Active = true;
                    }
                    selectFoodUI!.Object.Active = false;
                    KnifeLight!.Active = true;
                });
                break;
            case MakefoodSection.装食材:
                KnifeLight!.Active = false;
                ShowBasin(true);
                break;
        }
    }

    public void ShowBasin(bool show)
    {
        if (show)
        {
            foodbasin!.Active = true;
            this.InvokeWaitForSeconds(static () => AudioManager.PlaySound(Sounds.BowlComes), 0.2f);
        }
        var place = SceneObject.Find(show ? "放食物盆的位置" : "藏食物盆的位置")!.Transform;
        foodbasin!.Transform.MoveTo(place.Position, show ? 1 : 0.5f);
    }

    /// <summary>Asks for food again and again, until the first is touched.</summary>
    public void showCuttingTip(bool on)
    {
        CancelCalls(nameof(PlayTip));
        if (!on) return;
        PlayTip();
        CallRepeatedly(nameof(PlayTip), 5, 5);
    }

    protected override void OnStarted() => Screen.Changed += KeepBesideBoard;

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        Screen.Changed -= KeepBesideBoard;
    }

    /// <summary>Where the list lies. Nearly square screens have room for the board only if the list keeps to the edge.</summary>
    static float BesideBoard => Screen.Shape switch { > 2 => -460, < 1.4f => -285, _ => -390 };

    void KeepBesideBoard()
    {
        if (_makefoodSection == MakefoodSection.选食材 && selectFoodUI!.Object.Active) selectFoodUI.AnchorXTo(BesideBoard, 0.2f);
    }

    void PlayTip() => AudioManager.PlayVoiceForDescription(Voices.ChooseThree);
}
