namespace Engine;

/// <summary>A piece of behaviour or looks on a scene object. Override the moments it needs; the others cost nothing.</summary>
public abstract class Component : EngineObject
{
    readonly ComponentKind kind;
    SceneObject? home;
    bool enabled = true;

    internal bool IsAwake;     // created was called
    internal bool HasStarted;
    internal bool IsRunning;   // awake, enabled and its object active
    internal RoutineList? Running;

    protected Component() => kind = ComponentKind.Of(GetType());

    public SceneObject Object => home!;
    public Transform Transform => home!.Transform;
    public override string Name { get => home?.Name ?? ""; set => home!.Name = value; }

    /// <summary>Its own switch. It runs while this is on and its object is active.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            enabled = value;
            if (IsAwake) UpdateRunning();
        }
    }

    public bool IsActiveAndEnabled => enabled && !IsDestroyed && home!.ActiveInScene;

    // ---- the moments of its life ----

    /// <summary>Its authored fields were just set by loading or copying. Nothing around it is awake yet, and a loading scene does this on another thread.</summary>
    protected virtual void OnAuthored() { }
    /// <summary>Called inside the call that adds it, or when its object is first activated.</summary>
    protected virtual void OnCreated() { }
    protected virtual void OnEnabled() { }
    /// <summary>Called once, before its first frame.</summary>
    protected virtual void OnStarted() { }
    protected virtual void OnPhysicsStep() { }
    protected virtual void OnFrame() { }
    /// <summary>After all frame callbacks, routines, tweens and animation.</summary>
    protected virtual void OnLateFrame() { }
    /// <summary>The pass in which debug views draw themselves.</summary>
    protected virtual void OnGui() { }
    protected virtual void OnDisabled() { }
    protected virtual void OnDestroyed() { }

    protected virtual void OnPaused(bool paused) { }
    protected virtual void OnFocused(bool focus) { }
    protected virtual void OnQuit() { }
    protected virtual void OnSceneLoaded(Scene scene) { }
    protected virtual void OnParentChanged() { }

    /// <summary>A trigger of this object or of its body met another collider, or one of its colliders met a trigger.</summary>
    protected virtual void OnTriggerEnter(Collider other) { }
    /// <summary>Called in each further physics step as long as the two touch.</summary>
    protected virtual void OnTriggerStay(Collider other) { }
    /// <summary>The other one has left, or was switched off or destroyed.</summary>
    protected virtual void OnTriggerExit(Collider other) { }

    /// <summary>The same for solid colliders, at least one of them on a body that moves by itself.</summary>
    protected virtual void OnCollisionEnter(Collision collision) { }
    protected virtual void OnCollisionStay(Collision collision) { }
    protected virtual void OnCollisionExit(Collision collision) { }

    /// <summary>A particle of this object met a collider of the other one, or the other way round. See <see cref="ParticleSystem.HitsColliders"/>.</summary>
    protected virtual void OnParticleHit(SceneObject other) { }

    /// <summary>A renderer of this object came into the view of a camera, or left the view of the last one.</summary>
    protected virtual void OnBecameVisible() { }
    protected virtual void OnBecameInvisible() { }

    /// <summary>Beside a camera: changes its finished picture on the way to where it goes. Use <see cref="Picture.Copy"/>.</summary>
    protected virtual void OnImage(RenderTexture from, RenderTexture? to) { }

    // ---- its object's other components ----

    public T Add<T>() where T : Component, new() => home!.Add<T>();
    public T Add<T>(T component) where T : Component => home!.Add(component);
    public T? Get<T>() where T : class => home!.Get<T>();
    public T? GetInChildren<T>(bool includeInactive = false) where T : class => home!.GetInChildren<T>(includeInactive);
    public T? GetInParents<T>(bool includeInactive = false) where T : class => home!.GetInParents<T>(includeInactive);

    // ---- routines ----

    /// <summary>Starts a routine that ends with this component or when its object is deactivated. Its first step runs now.</summary>
    public Routine StartRoutine(IEnumerator steps) => Routines.Start(this, steps, steps.GetType().Name);

    /// <summary>Starts the routine method of that name.</summary>
    public Routine? StartRoutine(string method, object? argument = null)
    {
        var found = kind.Method(method, argument is null ? 0 : 1) ?? kind.Method(method, 1);
        if (found?.Invoke(this, found.GetParameters().Length == 0 ? null : [argument]) is IEnumerator steps)
            return Routines.Start(this, steps, method);
        Log.Error($"{GetType().Name} has no routine named {method}");
        return null;
    }

    public void StopRoutine(Routine? routine) => routine?.Stop();
    public void StopRoutine(string method) => Running?.Stop(method);
    public void StopAllRoutines() => Running?.StopAll();

    // ---- calls by name ----

    /// <summary>Calls the method of that name after so many game seconds, also while inactive; ends with the component.</summary>
    public void CallLater(string method, float seconds) => DelayedCalls.Add(this, method, seconds, 0);
    public void CallRepeatedly(string method, float seconds, float every) => DelayedCalls.Add(this, method, seconds, every);
    public void CancelCalls(string? method = null) => DelayedCalls.Cancel(this, method);
    public bool IsCallPending(string? method = null) => DelayedCalls.IsPending(this, method);

    internal bool Receive(string method, object? argument, bool hasArgument)
    {
        var found = hasArgument ? kind.Method(method, 1) ?? kind.Method(method, 0) : kind.Method(method, 0);
        if (found is null) return false;
        try { found.Invoke(this, found.GetParameters().Length == 0 ? null : [argument]); }
        catch (System.Reflection.TargetInvocationException error) { Log.Exception(error.InnerException!); }
        catch (ArgumentException) { Log.Error($"{GetType().Name}.{method} can't take {argument ?? "null"}"); }
        return true;
    }

    // ---- destruction ----

    /// <summary>Removes this component at the end of the frame, or after some seconds. Its object stays.</summary>
    public void Destroy(float seconds = 0) => Destruction.Plan(this, seconds);

    public void DestroyNow()
    {
        if (IsDestroyed) return;
        if (this is Transform)
        {
            Log.Error($"{Name}'s transform can't be destroyed without its object");
            return;
        }
        EndLife();
        home!.Forget(this);
    }

    // ---- what the engine calls ----

    internal int Order => kind.Order;
    internal bool Overrides(Callback callback) => (kind.Overrides & callback) != 0;

    internal void Attach(SceneObject to) => home = to;

    /// <summary>Only for loading and copying: sets the switch without any callback.</summary>
    internal void PresetEnabled(bool value) => enabled = value;

    /// <summary>Runs created once and then enabled, if its object is active.</summary>
    internal void Wake()
    {
        if (IsDestroyed || !home!.ActiveInScene) return;
        if (!IsAwake)
        {
            IsAwake = true;
            Callbacks.Register(this);
            Guard(static component => component.OnCreated());
        }
        UpdateRunning();
    }

    internal void UpdateRunning()
    {
        bool run = IsActiveAndEnabled;
        if (run == IsRunning || !IsAwake) return;
        IsRunning = run;
        if (run)
        {
            if (!HasStarted) Callbacks.StartLater(this);
            Guard(static component => component.OnEnabled());
        }
        else Guard(static component => component.OnDisabled());
    }

    /// <summary>Ends it without taking it from its object's list.</summary>
    internal void EndLife()
    {
        if (IsDestroyed) return;
        if (IsRunning)
        {
            IsRunning = false;
            Guard(static component => component.OnDisabled());
        }
        if (IsDestroyed) return;
        IsDestroyed = true; // before the callback: there, it already equals null
        Running?.StopAll();
        if (!IsAwake) return;
        Callbacks.Forget(this);
        Guard(static component => component.OnDestroyed());
    }

    internal void CallAuthored() => Guard(static component => component.OnAuthored());
    internal void CallStarted() { HasStarted = true; OnStarted(); }
    internal void CallPhysicsStep() => OnPhysicsStep();
    internal void CallFrame() => OnFrame();
    internal void CallLateFrame() => OnLateFrame();
    internal void CallGui() => OnGui();
    internal void CallPaused(bool paused) => OnPaused(paused);
    internal void CallFocused(bool focus) => OnFocused(focus);
    internal void CallQuit() => OnQuit();
    internal void CallSceneLoaded(Scene scene) => OnSceneLoaded(scene);
    internal void CallVisible(bool visible) { if (visible) OnBecameVisible(); else OnBecameInvisible(); }
    internal void CallTrigger(ContactMoment moment, Collider other)
    {
        if (moment == ContactMoment.Enter) OnTriggerEnter(other);
        else if (moment == ContactMoment.Stay) OnTriggerStay(other);
        else OnTriggerExit(other);
    }
    internal void CallCollision(ContactMoment moment, in Collision collision)
    {
        if (moment == ContactMoment.Enter) OnCollisionEnter(collision);
        else if (moment == ContactMoment.Stay) OnCollisionStay(collision);
        else OnCollisionExit(collision);
    }
    internal void CallParticleHit(SceneObject other) => OnParticleHit(other);
    internal void CallImage(RenderTexture from, RenderTexture? to) => OnImage(from, to);
    internal void CallParentChanged() { if (IsAwake && !IsDestroyed) Guard(static component => component.OnParentChanged()); }

    void Guard(Action<Component> call)
    {
        try { call(this); }
        catch (Exception error) { Log.Exception(error); }
    }
}
