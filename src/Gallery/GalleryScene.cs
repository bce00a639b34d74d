namespace Gallery;

/// <summary>
/// One feature of the engine in a few lines. Each class here whose name ends with "Scene" is found by itself;
/// put it into Scenes/ and it is in the gallery and in its test.
/// </summary>
public abstract class GalleryScene
{
    public string Name => GetType().Name[..^"Scene".Length];

    /// <summary>What there is to see.</summary>
    public abstract string Title { get; }

    /// <summary>When its picture is taken, in seconds.</summary>
    public virtual float PictureAt => 0.5f;

    /// <summary>Makes its objects, camera included.</summary>
    public abstract void Build();

    public static GalleryScene[] All { get; } =
    [
        .. typeof(GalleryScene).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(GalleryScene)))
            .Select(static type => (GalleryScene)Activator.CreateInstance(type)!).OrderBy(static scene => scene.Name, StringComparer.Ordinal),
    ];

    /// <summary>A camera that looks at the origin.</summary>
    protected static Camera LookFrom(float x, float y, float z)
    {
        var camera = new SceneObject("Camera") { Tag = Camera.MainTag }.Add(new Camera { FieldOfView = 40 });
        camera.Transform.Position = new(x, y, z);
        camera.Transform.LookAt(Vector3.Zero);
        return camera;
    }
}
