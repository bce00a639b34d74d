using Lumetto;

/// <summary>What scenes of small games share: places on the screen and in the world, searches among children, lots, and later calls.</summary>
public static partial class XUtility
{
    // ---- places ----

    /// <summary>The point under the finger, as deep in the world as <paramref name="z"/>.</summary>
    public static Vector3 ScreenToWorldPos(Vector2 screen, Camera camera, float z) =>
        camera.ScreenToWorld(new(screen, MathF.Abs(z - camera.Transform.Position.Z)));

    /// <param name="screen">Its z is the distance from the camera.</param>
    public static Vector3 UIToWorldPos(Vector3 screen, Camera camera) => camera.ScreenToWorld(screen);
    public static Vector2 WorldToScreenPos(Vector3 world, Camera camera) => camera.WorldToScreen(world).AsVector2();

    /// <summary>Where the second camera has to show something for it to cover what the first one sees there.</summary>
    public static Vector3 MyCameraToAnotherCamera(Vector3 position, Camera own, Camera other) => other.ScreenToWorld(own.WorldToScreen(position));
    public static Vector2 UIToModelView(Vector3 model, Camera modelCamera, Camera uiCamera) => MyCameraToAnotherCamera(model, modelCamera, uiCamera).AsVector2();
    public static Vector3 ModelToUIView(Vector3 model, Vector3 ui, Camera modelCamera, Camera uiCamera) => MyCameraToAnotherCamera(ui, uiCamera, modelCamera);

    /// <summary>The point of the world under the finger, in the plane of an element.</summary>
    public static Vector3 ScreenToUi(PointerEvent pointer, RectTransform box) => box.ToWorld(new(ScreenToUiLocalPos(pointer, box), 0));
    public static Vector2 ScreenToUiLocalPos(PointerEvent pointer, RectTransform box) => box.FromScreen(pointer.Position, pointer.Camera);

    // ---- searches ----

    /// <param name="ifHide">Switches them off, too.</param>
    public static List<SceneObject> FindChildToList(Transform parent, bool ifHide)
    {
        List<SceneObject> children = [.. parent.Children.Select(static child => child.Object)];
        if (ifHide) children.ForEach(static child => child.Active = false);
        return children;
    }

    public static SceneObject[] FindChildrenWithTag(SceneObject parent, string tag) =>
        [.. parent.Transform.Children.Select(static child => child.Object).Where(child => child.Tag == tag)];

    public static SceneObject? GetObjInList(List<SceneObject?> list, string name) => list.Find(thing => thing != null && thing.Name == name);
    public static Texture? GetTextureInList(List<Texture?> list, string name) => list.Find(texture => texture != null && texture.Name == name);
    public static bool IfHave<T>(List<T> list, T item) => list.Contains(item);

    /// <summary>Moves an object and all below it to a layer, named as in <see cref="Games.GameLayer"/> or by its number.</summary>
    public static void ChangeLayer(SceneObject thing, string layer)
    {
        if (Array.IndexOf(Games.GameLayer.Names, layer) is >= 0 and var number || int.TryParse(layer, out number)) thing.SetLayer(number);
        else Log.Error("There is no layer " + layer);
    }

    /// <summary>The second thing under the finger, behind the first.</summary>
    public static SceneObject? OnePointColliderObject(int count = 0) => Pointers.CastAll(Input.MousePosition) is [_, var second, ..] ? second.Object : null;

    public static SceneObject? RayGetObj(RayHit hit, Vector3 origin, Vector3 direction, float distance) =>
        Physics.Raycast(origin, direction, out var met, distance) ? met.Object : null;

    /// <summary>Whether the target lies to the right of one's own place.</summary>
    public static bool Left(Vector3 own, Vector3 target) => own.X - target.X < 0;
    public static bool In(float start, float end, float number) => number > start && number <= end;

    // ---- lots ----

    /// <summary>A demonstration of the kit's lists, of which scripts only ever see an empty line of output.</summary>
    public static void RandomMyList() => Console.WriteLine();

    public static bool RandomDir() => Chance.Range(0, 2) == 1;

    public static Vector3 RangeVector3(float xMin, float xMax, float yMin, float yMax, float zMin, float zMax) =>
        new(Chance.Range(xMin, xMax), Chance.Range(yMin, yMax), Chance.Range(zMin, zMax));

    /// <summary>Draws one number from each of so many stretches of a range; 0 takes as many as fit.</summary>
    public static List<int> GetRandomDirNumbers(int start, int end, int needNumber)
    {
        List<int> drawn = [];
        int count = needNumber == 0 ? end - start : needNumber;
        if (count < 1 || end < start) return drawn;
        int step = (end - start + 1) / count;
        for (int from = start; drawn.Count < count && from <= end; from += step)
        {
            if (from == end)
            {
                drawn.Add(end);
                break;
            }
            int to = from + step - 1;
            drawn.Add(Chance.Range(from, to >= end || drawn.Count == count - 1 ? end : to));
        }
        return drawn;
    }

    /// <summary>All numbers from the start up to, but without, the end, shuffled.</summary>
    public static List<int> GetRandomLists(int start, int end, int needNumber = 0)
    {
        List<int> numbers = [.. Enumerable.Range(start, Math.Max(0, end - start))];
        numbers.Shuffle();
        return numbers;
    }

    // ---- later; a component of the caller runs these routines ----

    /// <summary>Switches an object off after a while, then calls one action, and after another while the other.</summary>
    public static IEnumerator WaitForSomeThing(float time, Action? afterAction, SceneObject? obj, float timeEnd, Action? action_end)
    {
        yield return Wait.Seconds(time);
        if (obj != null) obj.Active = false;
        afterAction?.Invoke();
        yield return Wait.Seconds(timeEnd);
        action_end?.Invoke();
    }

    public static IEnumerator WaitThenDoSomeThing<T>(float time, Action<T> action, T p, float timeEnd, Action? action_end) =>
        WaitForSomeThing(time, () => action(p), null, timeEnd, action_end);
}
