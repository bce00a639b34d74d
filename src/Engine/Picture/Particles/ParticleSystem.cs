using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Sparks, bubbles, confetti: many small pictures that are born here, fly and fade.</summary>
public sealed class ParticleSystem : Renderer
{
    static readonly Material[] usual = [new("Sprite")];

    /// <summary>What each particle looks like; a plain square without it.</summary>
    public Sprite? Sprite;

    /// <summary>Flies in place of a flat picture, and turns about any axis. Its material's colour is mixed with that of the particle.</summary>
    public Mesh? Mesh;

    /// <summary>The sprite is a sheet of so many pictures, read like a text.</summary>
    public int Columns = 1, Rows = 1;

    /// <summary>How often each particle runs through the sheet in its life. 0: it keeps one picture, whichever comes.</summary>
    public float SheetRounds = 1;

    /// <summary>Length of a round in seconds. With <see cref="Loop"/> the next one follows at once.</summary>
    public float Duration = 5;
    public bool Loop = true;
    public bool PlayOnStart = true;

    /// <summary>Goes on while game time stands still.</summary>
    public bool InRealTime;

    /// <summary>Born particles stay where they are when the object moves on.</summary>
    public bool InWorld = true;

    public float Delay;
    public int MostParticles = 1000;

    // ---- birth ----

    /// <summary>Particles in a second.</summary>
    public float Rate = 10;
    public List<Burst> Bursts = [];
    public ParticleShape Shape;

    /// <summary>Radius, or half the box.</summary>
    public Vector3 ShapeSize = new(0.1f);

    /// <summary>How far a cone opens, in degrees from its middle.</summary>
    public float ConeAngle = 25;

    /// <summary>Seconds.</summary>
    public FloatRange Life = 1;

    /// <summary>Units a second.</summary>
    public FloatRange Speed = 1;

    /// <summary>Units.</summary>
    public FloatRange Size = 0.2f;

    /// <summary>Degrees.</summary>
    public FloatRange Angle;

    /// <summary>Degrees a second.</summary>
    public FloatRange Spin;
    public Gradient StartColor = new(); // any colour of it

    // ---- life ----

    /// <summary>Units a second and second, in the world.</summary>
    public Vector3 Pull;

    /// <summary>Particles end where they meet a collider, and both objects are told. Costs a ray for each particle and frame.</summary>
    public bool HitsColliders;

    /// <summary>What size, speed and colour are multiplied by from birth (0) to death (1). Empty curves change nothing.</summary>
    public AnimationCurve SizeOverLife = new(), SpeedOverLife = new();
    public Gradient ColorOverLife = new();

    readonly List<Particle> particles = [];
    readonly List<SceneObject> met = []; // in this step
    float time;         // seconds in this round
    float owed;         // part of a particle
    float burstsDone;   // seconds whose bursts have come

    /// <summary>New particles are being born, or will be after a pause.</summary>
    public bool IsPlaying { get; private set; }
    public bool IsPaused { get; private set; }

    /// <summary>Something still happens or is in the air.</summary>
    public bool IsAlive => IsPlaying || particles.Count > 0;
    public int Count => particles.Count;

    public override Bounds Bounds
    {
        get
        {
            var bounds = new Bounds(Transform.Position, default);
            if (particles.Count == 0) return bounds;
            Vector3 low = particles[0].Position, high = low;
            float largest = 0;
            foreach (ref readonly var particle in CollectionsMarshal.AsSpan(particles))
            {
                low = Vector3.Min(low, particle.Position);
                high = Vector3.Max(high, particle.Position);
                largest = MathF.Max(largest, particle.Size);
            }
            bounds = Bounds.Between(low, high);
            if (!InWorld) bounds = bounds.Through(Transform.World);
            return bounds with { Size = bounds.Size + new Vector3(largest * 1.5f) };
        }
    }

    private protected override Material[] UsualMaterials => Mesh == null ? usual : MeshRenderer.Usual;

    /// <summary>Begins a round, or goes on after a pause.</summary>
    public void Play(bool withChildren = true)
    {
        foreach (var system in Family(withChildren))
        {
            if (!system.IsPlaying) system.Begin();
            system.IsPlaying = true;
            system.IsPaused = false;
        }
    }

    /// <summary>No more are born. Those in the air fly on, unless they are cleared.</summary>
    public void Stop(bool withChildren = true, bool clear = false)
    {
        foreach (var system in Family(withChildren))
        {
            system.IsPlaying = system.IsPaused = false;
            if (clear) system.particles.Clear();
        }
    }

    public void Pause(bool withChildren = true)
    {
        foreach (var system in Family(withChildren)) system.IsPaused = true;
    }

    public void Clear(bool withChildren = true)
    {
        foreach (var system in Family(withChildren)) system.particles.Clear();
    }

    /// <summary>Goes on by some seconds at once, whatever the clock says: to begin in full swing, or to move while the game stands still.</summary>
    public void Simulate(float seconds, bool withChildren = true)
    {
        const float step = 1 / 30f;
        foreach (var system in Family(withChildren))
            for (float left = seconds; left > 0; left -= step) system.Step(MathF.Min(left, step));
    }

    /// <summary>Lets this many be born now.</summary>
    public void Emit(int count)
    {
        for (int i = 0; i < count && particles.Count < MostParticles; i++) Bear();
    }

    protected override void OnStarted()
    {
        if (PlayOnStart) Play(withChildren: false);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        particles.Clear();
        IsPlaying = false;
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (HasStarted && PlayOnStart) Play(withChildren: false);
    }

    protected override void OnLateFrame()
    {
        if (!IsPaused) Step(InRealTime && !Time.IsHeld ? MathF.Min(Time.RealDelta, Time.LongestDelta) : Time.Delta);
    }

    internal override void Draw(View view)
    {
        if (Mesh != null)
        {
            DrawMeshes(view, Mesh);
            return;
        }
        view.Batch.Material = SharedMaterial;
        var uv = Sprite?.Uv ?? new(0, 0, 1, 1);
        Vector3 right = view.Camera.Transform.Right, up = view.Camera.Transform.Up;
        float scale = InWorld ? 1 : Transform.Scale.X;
        foreach (ref readonly var particle in CollectionsMarshal.AsSpan(particles))
        {
            float share = particle.Age / particle.Life;
            float half = particle.Size * scale / 2 * Over(SizeOverLife, share);
            var (sin, cos) = particle.Angle == 0 ? (0, 1) : MathF.SinCos(particle.Angle * (MathF.PI / 180));
            Vector3 x = (right * cos + up * sin) * half, y = (up * cos - right * sin) * half;
            var position = InWorld ? particle.Position : Transform.ToWorld(particle.Position);
            view.Batch.Quad(Sprite?.Texture, position - x - y, position - x + y, position + x + y, position + x - y, Frame(uv, particle.FirstFrame + share * SheetRounds),
                particle.Color * ColorOverLife.At(share));
        }
    }

    void DrawMeshes(View view, Mesh mesh)
    {
        var material = Material; // its own, since each particle tints it
        var color = material.Color;
        float scale = InWorld ? 1 : Transform.Scale.X;
        foreach (ref readonly var particle in CollectionsMarshal.AsSpan(particles))
        {
            float share = particle.Age / particle.Life;
            material.Color = color * particle.Color * ColorOverLife.At(share);
            var place = Matrix4x4.CreateScale(particle.Size * scale * Over(SizeOverLife, share))
                * Matrix4x4.CreateFromAxisAngle(particle.Axis, particle.Angle * (MathF.PI / 180));
            place.Translation = InWorld ? particle.Position : Transform.ToWorld(particle.Position);
            view.DrawMesh(mesh.Uploaded(), Materials, place, isMirrored: false);
        }
        material.Color = color;
    }

    /// <param name="sheet">Where all pictures lie.</param>
    /// <param name="share">How far through them, in rounds.</param>
    Rect Frame(Rect sheet, float share)
    {
        int count = Columns * Rows;
        if (count <= 1) return sheet;
        int frame = (int)(share * count) % count;
        float width = sheet.Width / Columns, height = sheet.Height / Rows;
        return new(sheet.X + frame % Columns * width, sheet.Y + sheet.Height - (frame / Columns + 1) * height, width, height);
    }

    void Step(float delta)
    {
        Age(delta);
        if (IsPlaying && delta > 0) Advance(delta);
    }

    void Begin()
    {
        time = -Delay;
        owed = 0;
        burstsDone = 0;
    }

    void Age(float delta)
    {
        int kept = 0;
        var all = CollectionsMarshal.AsSpan(particles);
        var pull = (InWorld ? Pull : Transform.DirectionToLocal(Pull)) * delta;
        for (int i = 0; i < all.Length; i++)
        {
            ref var particle = ref all[i];
            particle.Age += delta;
            if (particle.Age >= particle.Life) continue;
            particle.Velocity += pull;
            var way = particle.Velocity * (delta * Over(SpeedOverLife, particle.Age / particle.Life));
            if (HitsColliders && Meets(particle.Position, way)) continue;
            particle.Position += way;
            particle.Angle += particle.Spin * delta;
            all[kept++] = particle;
        }
        particles.RemoveRange(kept, all.Length - kept);
        // Only now, since listeners may clear the particles.
        foreach (var other in met.Count == 0 ? [] : met.ToArray())
        {
            Tell(Object, other);
            Tell(other, Object);
        }
        met.Clear();
    }

    bool Meets(Vector3 from, Vector3 way)
    {
        if (!InWorld)
        {
            way = Transform.ToWorld(from + way) - Transform.ToWorld(from);
            from = Transform.ToWorld(from);
        }
        float length = way.Length();
        if (length == 0 || !Physics.Raycast(from, way, out var hit, length) || ReferenceEquals(hit.Object, Object)) return false;
        met.Add(hit.Object);
        return true;
    }

    static void Tell(SceneObject thing, SceneObject other)
    {
        foreach (var component in thing.Components.ToArray())
        {
            if (!component.Overrides(Callback.ParticleHit) || !component.IsRunning) continue;
            try { component.CallParticleHit(other); }
            catch (Exception error) { Log.Exception(error); }
        }
    }

    void Advance(float delta)
    {
        time += delta;
        if (time < 0) return;
        foreach (var burst in Bursts)
            if (burst.At >= burstsDone && burst.At < time) Emit(burst.Count);
        burstsDone = time;
        owed += Rate * MathF.Min(delta, time);
        Emit((int)owed);
        owed -= (int)owed;
        if (time < Duration) return;
        if (Loop) (time, burstsDone) = (time - Duration, 0);
        else IsPlaying = false;
    }

    void Bear()
    {
        var (place, way) = Start();
        var particle = new Particle
        {
            Life = MathF.Max(0.001f, Life.Pick()), Size = Size.Pick(), Angle = Angle.Pick(), Spin = Spin.Pick(),
            Color = StartColor.At(Chance.Value), Position = place, FirstFrame = SheetRounds == 0 && Columns * Rows > 1 ? Chance.Value : 0, Velocity = way * Speed.Pick(),
        };
        if (Mesh != null) particle.Axis = Chance.InUnitBall() is var axis && axis != default ? Vector3.Normalize(axis) : Vector3.UnitY;
        if (InWorld)
        {
            particle.Position = Transform.ToWorld(place);
            particle.Velocity = Transform.DirectionToWorld(particle.Velocity);
        }
        particles.Add(particle);
    }

    (Vector3 Place, Vector3 Way) Start()
    {
        switch (Shape)
        {
            case ParticleShape.Box:
                return (new Vector3(Chance.Range(-1f, 1f), Chance.Range(-1f, 1f), Chance.Range(-1f, 1f)) * ShapeSize, Vector3.Forward);
            case ParticleShape.Circle:
                var (sin, cos) = MathF.SinCos(Chance.Range(0, MathF.Tau));
                return (new Vector3(cos, sin, 0) * ShapeSize, new(cos, sin, 0));
            case ParticleShape.Cone:
                // Evenly over its mouth; what starts further out leans further out.
                var (x, z) = MathF.SinCos(Chance.Range(0, MathF.Tau));
                float reach = MathF.Sqrt(Chance.Value), lean = MathF.Tan(ConeAngle * MathF.PI / 180) * reach;
                return (new Vector3(x * reach, 0, z * reach) * ShapeSize, Vector3.Normalize(new(x * lean, 1, z * lean)));
            default:
                var point = Chance.InUnitBall();
                return (point * ShapeSize, point == default ? Vector3.Up : Vector3.Normalize(point));
        }
    }

    static float Over(AnimationCurve curve, float share) => curve.Keys.Length == 0 ? 1 : curve.At(share);

    List<ParticleSystem> Family(bool withChildren) => withChildren ? Object.GetAllInChildren<ParticleSystem>(includeInactive: true) : [this];
}
