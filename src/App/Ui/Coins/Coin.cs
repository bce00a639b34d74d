using Lumetto;

/// <summary>A coin that hops away from where it was thrown. A tap collects it; without one, it goes by itself.</summary>
public partial class Coin : Component, IPointerClick
{
    /// <summary>Where coins fly to. World directions; a camera looks along +z.</summary>
    public enum AreaType { none, Round, NotMiddle, FrontNotMiddle, LeftFront, RightBack, CustomDirection }

    const float rest = 5;           // seconds until it leaves
    const float vanishing = 0.5f;   // seconds at its end

    public CoinInfo? coinInfo;

    /// <summary>It is on its way out.</summary>
    [NotAuthored] public bool isMoving;
    public ParticleSystem? traceParticleSystem;

    /// <summary>Between this and <see cref="maxC"/> it chooses how high it hops.</summary>
    public float minC = 0.5f;
    public float maxC = 0.1f;

    /// <summary>Half of the shortest way that it hops.</summary>
    public float minRoot = 0.15f;

    /// <summary>Half of the longest one.</summary>
    public float maxRoot = 0.3f;
    public Action? destoryAction;

    public void OnPointerClick(PointerEvent pointer)
    {
        if (pointer.Pressed == Object && !isMoving) Collect();
    }

    protected override void OnStarted()
    {
        Transform.SpinBy(new(0, 180, 0), 1).Ease(Ease.Linear).Repeat();
        traceParticleSystem?.Object.Active = true;
        GetInChildren<Renderer>()?.Material.SetInt("_Speed", Chance.Range(10, 20)); // a shader may let each gleam at a pace of its own
        StartRoutine(Hop());
        this.InvokeWaitForSeconds(() => isMoving = true, rest);
        Object.Destroy(rest + vanishing);
    }

    protected override void OnDestroyed() => destoryAction?.Invoke();

    void Collect()
    {
        isMoving = true;
        Get<AudioSource>()?.Play();
        foreach (var part in Object.GetAllInChildren<Renderer>()) part.Enabled = false;
        Resources.Load<SceneObject>("金币/点击金币")?.Copy(Transform).Destroy(vanishing);
        Object.Destroy(vanishing);
    }

    IEnumerator Hop()
    {
        var origin = Transform.Position;
        var way = Direction();
        if (way == default) yield break;
        float root = Chance.Range(minRoot, maxRoot), height = Chance.Range(MathF.Min(minC, maxC), MathF.Max(minC, maxC));
        float speed = 0.9f; // units a second, as all of these
        if (coinInfo?.IsCloseToOrigin == true)
        {
            root /= 2;
            speed /= 2;
        }
        for (float x = -root; x < root; x += speed * Time.Delta)
        {
            Transform.Position = new(origin.X + (x + root) * way.X, origin.Y + height * (1 - x * x / (root * root)), origin.Z + (x + root) * way.Z);
            yield return null;
        }
        var ground = Transform.Position with { Y = origin.Y };
        Transform.Position = ground;
        if (coinInfo?.spring != false) yield return Transform.JumpTo(ground, Chance.Range(0.1f, 0.3f), 0.2f);
        Get<Collider>()?.Enabled = true;
    }

    Vector3 Direction()
    {
        float side = Chance.Range(0, 10) < 5 ? -1 : 1;
        return coinInfo?.Area switch
        {
            AreaType.Round => Vector3.Normalize(new(Chance.Range(-1f, 1f), Chance.Range(-1f, 1f), Chance.Range(-1f, 1f) + 0.001f)),
            AreaType.NotMiddle => Towards(new(side * 0.5f, 0, 0.5f), -Vector3.UnitZ, 0.8f),
            AreaType.FrontNotMiddle => Towards(new(side, 0, 0), -Vector3.UnitZ, 0.8f),
            AreaType.LeftFront => Towards(-Vector3.UnitX, -Vector3.UnitZ, 1),
            AreaType.RightBack => Towards(Vector3.UnitX, Vector3.UnitZ, 1),
            AreaType.CustomDirection => coinInfo.direction,
            _ => default,
        };
    }

    /// <summary>On the ground, from one direction any part of the way round to another.</summary>
    static Vector3 Towards(Vector3 from, Vector3 to, float most)
    {
        float start = MathF.Atan2(from.Z, from.X), turn = MathF.IEEERemainder(MathF.Atan2(to.Z, to.X) - start, MathF.Tau);
        var (sin, cos) = MathF.SinCos(start + turn * Chance.Range(0f, most));
        return new(cos, 0, sin);
    }
}
