using Lumetto.Zorbly;

namespace Gofishing;

/// <summary>The shop's cameras: one for the customers, one for each kind of work.</summary>
public sealed class FishCamera : Singleton<FishCamera>
{
    public SceneObject? CunstomerCamera, MakestoshCmaera, LoadingCamera, MixCamera;

    /// <summary>Shows the food that is being dragged, over everything else.</summary>
    public SceneObject? FoodCamera;

    public void ChangeMakestoshCamera()
    {
        CunstomerCamera!.Active = false;
        FoodCamera!.Active = MakestoshCmaera!.Active = true;
    }

    /// <summary>Closer to the mixer, whose button is what matters now.</summary>
    public void ChangeMixCameraPos()
    {
        var place = SceneObject.Find("搅拌机点")!.Transform;
        var camera = MixCamera!.Transform;
        camera.RotateTo(place.Rotation, 1);
        camera.MoveTo(place.Position, 1).OnEnd(() =>
        {
            var mixer = MixMachine.Instance;
            if (!FishGameControl.isFirst && !mixer.clickEffect!.Active)
            {
                mixer.ShowclickEffect();
                Fishtip.Instance.clickEnter(mixer.machineBtntippos!);
            }
            mixer.ShowTipclick();
        });
    }

    public void ChangeLoadcamera()
    {
        MixCamera!.Active = false;
        LoadingCamera!.Active = true;
    }
}
