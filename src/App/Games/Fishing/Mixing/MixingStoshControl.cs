/*
 * Runs the mixer scene as a chain of sections, with mixstoshSection as the state that the bowls
 * and MixMachine share. Enter prepares cameras and finch and then opens the lid; ChangeMixsetion
 * stores each new section and starts its motion. Opening the lid leads to the food by itself, but
 * after that the draggable things report back: DragFoodbasin asks for the flour and DragWaterbasin
 * for the end, which closes the lid.
 */
using Lumetto.Zorbly.Mellowby;
using Zorbly.Fishing;

namespace Gofishing;

/// <summary>At the mixer: food, flour and water go in one after the other, and the child mixes them to bait.</summary>
public sealed class MixingStoshControl : Lumetto.Zorbly.Singleton<MixingStoshControl>, FishSectionbase
{
    /// <summary>Where things wait for the child.</summary>
    public Transform? PourPos;

    /// <summary>Where they are cleared away.</summary>
    public Transform? PackupPos;
    [NotAuthored] public MixStoshSection mixstoshSection;
    public SceneObject? _waterbasin, _foodbasin, _flourbox;

    /// <summary>From where the camera looks into the bowl.</summary>
    public Transform? mixMachinePos;

    /// <summary>The light around the finished bait.</summary>
    public SceneObject? showMask;
    [NotAuthored] public SceneObject? fenfen;

    public void Enter()
    {
        FishGameControl.Instance.backBtn!.IsInteractable = false;
        ControlUV.Instance.LeadFenfenAnima(() =>
        {
            fenfen!.Transform.Euler = new(0, 270, 0);
            fenfen.Transform.Position = SceneObject.Find("芬克搅拌机位置")!.Transform.Position;
            fenfen.Active = false;
            FishCamera.Instance.MakestoshCmaera!.Active = FishCamera.Instance.FoodCamera!.Active = false;
            FishCamera.Instance.MixCamera!.Active = true;
            FishBoardDrag.Instance.SetDragValue(false);
        }, () =>
        {
            ChangeMixsetion(MixStoshSection.开盖);
            Utility.Event("搅拌机加工页面进入数");
            FishGameControl.Instance.backBtn.IsInteractable = true;
        });
    }

    public void Exit() { }

    public void ChangeMixsetion(MixStoshSection section)
    {
        // Stored before the step starts, since the bowls and MixMachine read it to decide whether
        // a touch counts.
        mixstoshSection = section;
        switch (section)
        {
            case MixStoshSection.开盖: OpenLid(); break;
            case MixStoshSection.倒食物: OfferFood(); break;
            case MixStoshSection.倒面粉: Offer(_flourbox!); break;
            case MixStoshSection.倒水: Offer(_waterbasin!); break;
            case MixStoshSection.完成: CloseLid(); break;
        }
    }

    protected override void OnStarted() => fenfen = SceneObject.Find("芬克");

    void OpenLid()
    {
        MixMachine.Instance.mixMachine!.Play("打开盖子", normalizedTime: 0);
        AudioManager.PlaySound(Sounds.LidOpens);
        // The food bowl starts from where the flour box stands, and OfferFood slides it in from
        // there.
        _foodbasin!.Transform.Position = _flourbox!.Transform.Position;
        // The food is offered 2.5 seconds after the lid starts to open: 1.5 of waiting and 1 of
        // camera travel.
        this.InvokeWaitForSeconds(() =>
        {
            var camera = FishCamera.Instance.MixCamera!.Transform;
            camera.MoveTo(mixMachinePos!.Position, 1);
            camera.RotateTo(mixMachinePos.Rotation, 1).OnEnd(() => ChangeMixsetion(MixStoshSection.倒食物));
        }, 1.5f);
    }

    void OfferFood()
    {
        AudioManager.PlayVoiceForDescription(Voices.TipBowl);
        _foodbasin!.SetLayer(FishBoardDrag.HeldLayer, true);
        AudioManager.PlaySound(Sounds.BowlComes);
        // DragFoodbasin takes the same marker as its home, so a bowl that is let go returns to
        // where it arrived. It is enabled at the end of the way, so that a drag doesn't compete
        // with this motion.
        _foodbasin!.Transform.MoveTo(SceneObject.Find("食物盆放置点")!.Transform.Position, 1)
            .OnEnd(() => _foodbasin.Get<DragFoodbasin>()!.Enabled = true);
    }

    /// <summary>
    /// Flour and water share one waiting place, unlike the food bowl, which has its own marker.
    /// </summary>
    void Offer(SceneObject item)
    {
        item.Active = true;
        AudioManager.PlaySound(Sounds.BowlComes);
        item.Transform.MoveTo(PourPos!.Position, 1);
    }

    /// <summary>
    /// The lid closes only when the bowl has left, so the two don't cross.
    /// </summary>
    void CloseLid() => _waterbasin!.Transform.MoveTo(PackupPos!.Position, 1).Ease(Ease.Linear).OnEnd(() =>
    {
        _waterbasin.Active = false;
        MixMachine.Instance.mixMachine!.Play("盖上盖子", normalizedTime: 0);
        AudioManager.PlaySound(Sounds.LidCloses);
        FishCamera.Instance.ChangeMixCameraPos();
    });
}
