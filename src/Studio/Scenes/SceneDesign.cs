namespace Studio;

/// <summary>A scene as code: it sets up objects with the engine's own types, which never wake here, and saves them.</summary>
public abstract class SceneDesign
{
    readonly List<SceneObject> roots = [];

    public abstract string Name { get; }

    /// <summary>What has been packed so far, to be used here.</summary>
    public Pack Content { get; private protected set; } = null!;

    protected abstract void Build();

    public byte[] Save(Pack content)
    {
        Content = content;
        roots.Clear();
        Build();
        return SceneWriter.Write(roots);
    }

    protected SceneObject Root(string name, bool isRect = false)
    {
        var root = NewRoot(name, isRect);
        roots.Add(root);
        return root;
    }

    private protected virtual SceneObject NewRoot(string name, bool isRect) => SceneObject.NewTemplate(name, isRect);

    /// <summary>Something that isn't there yet but gets copied while the scene plays. It lies beside the scene in the same pack.</summary>
    protected SceneObject Template(string name, Action<SceneObject> build, bool isRect = false)
    {
        var template = SceneObject.NewTemplate(name, isRect);
        build(template);
        return Content.Add($"templates/{Name}/{name}", template);
    }

    /// <summary>A copy of a model as a template, to be given the parts that this scene needs.</summary>
    protected SceneObject Template(string name, string model, Action<SceneObject> build) => Template(name, thing =>
    {
        Put(model, thing.Transform, default);
        build(thing);
    });

    /// <summary>Puts a copy of a model somewhere. Its shape in the distance needs fewer triangles.</summary>
    public SceneObject Put(string model, Transform parent, Vector3 place, float scale = 1, float turn = 0, bool isFar = false)
    {
        var copy = Content.Get<SceneObject>((isFar ? "models/coarse/" : "models/") + model).Copy(parent);
        copy.Transform.LocalPosition = place;
        copy.Transform.LocalScale = new(scale);
        copy.Transform.LocalEuler = new(0, turn, 0);
        return copy;
    }

    /// <summary>A picture in its own shape, so many units high.</summary>
    protected Image Picture(string name, Transform parent, Vector2 anchor, Vector2 position, float height)
    {
        var image = new SceneObject(name, parent).Add(new Image { Sprite = Content.Get<Sprite>("pictures/" + name) });
        image.Box.Place(anchor, position, new(height * image.Sprite!.Rect.Width / image.Sprite.Rect.Height, height));
        return image;
    }

    /// <summary>A sound by its place among the sounds: <c>Sound("music/home")</c>.</summary>
    protected AudioClip Sound(string path) => Content.Get<AudioClip>("sound/" + path);

    protected AudioClip Effect(string name) => Sound("effects/" + name);

    protected RectTransform Screen(string name = "Screen")
    {
        var canvas = Root(name, isRect: true);
        canvas.Add<Canvas>();
        canvas.Add<CanvasScaler>();
        return (RectTransform)canvas.Transform;
    }

    protected Camera Look(Vector3 from, Vector3 to, float fieldOfView = 30)
    {
        var camera = Root("Camera").Add<Camera>();
        camera.Object.Tag = Camera.MainTag;
        camera.FieldOfView = fieldOfView;
        camera.Transform.LocalPosition = from;
        camera.Transform.LocalRotation = Quaternion.Looking(to - from, Vector3.UnitY);
        return camera;
    }
}
