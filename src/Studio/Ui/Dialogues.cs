using Lumetto.Zorbly.X;

namespace Studio;

/// <summary>Conversations between the finch and its pet: where they are filmed, and the boxes in which they speak.</summary>
static class Dialogues
{
    static readonly string[] speakers = ["芬克", "宠物"];

    /// <summary>A place and a camera for each, too far from each other to be seen by both.</summary>
    public static void AddDialogueStage(this Pack pack)
    {
        var stage = SceneObject.NewTemplate("渲染动作");
        for (int i = 0; i < speakers.Length; i++)
        {
            var place = new SceneObject(speakers[i] + "位置", stage.Transform).Transform;
            place.LocalPosition = new(100 * i, 0, 0);
            place.LocalEuler = new(0, 180, 0); // towards the sun
            var camera = new SceneObject(speakers[i] + "相机", stage.Transform).Add<Camera>();
            camera.Transform.LocalPosition = place.LocalPosition + new Vector3(0, 1.35f, -5);
            camera.FieldOfView = 26;
            camera.Far = 20;
            camera.Background = Color.Clear;
            camera.HasUsualLight = true;
        }
        pack.Add("对话资源/渲染动作", stage);
    }

    /// <summary>Gives a scene a conversation that its scripts can start.</summary>
    public static XDialogueControl AddDialogue(this Pack pack, Transform scene, string name, params DialogueContent[] lines)
    {
        var canvas = UiKit.Screen("Dialogue", order: 50);
        canvas.SetParent(scene, keepWorldPlace: false);
        var panel = new SceneObject("Panel", canvas);
        ((RectTransform)panel.Transform).Fill();
        for (int i = 0; i < speakers.Length; i++)
        {
            float side = i == 0 ? -1 : 1;
            var box = pack.Panel(speakers[i] + "对话框", panel.Transform, new(0.5f, 0), new(-side * 60, 180), new(1180, 250));
            UiKit.Label("Text", box.Transform, 58).Box.Place(new(0.5f), new(-side * 110, 0), new(820, 180));
            var picture = new SceneObject("Picture", box.Transform).Add<RawImage>();
            picture.TakesPointers = false;
            picture.Box.Place(new(side < 0 ? 0 : 1, 0), new(-side * 110, 212), new(400, 400));
        }
        var skip = pack.Panel("跳过", panel.Transform, new(1, 1), new(-130, -130), new(150, 150), "Skip");
        skip.IsRound = true;
        skip.Transform.LocalScale = new(0.65f); // the scene gives it its skin, in its own size

        var talk = new SceneObject("Conversation", scene).Add<XDialogueControl>();
        talk._gameName = name;
        talk._dialogue = panel;
        talk._fenfenActionPrefab = pack.Get<SceneObject>("models/Finch");
        talk._chongwuActionPrefab = pack.Get<SceneObject>("models/Hedgehog");
        talk._dialogueContentList = [.. lines];
        return talk;
    }
}
