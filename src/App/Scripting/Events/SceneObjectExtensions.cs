/*
 * Offers listening to a scene object through extension methods. A Handle method gets or adds the
 * component that receives the engine's call and puts the listener into that component's event,
 * while an UnHandle method only looks for the component and does nothing if there is none. The UI
 * methods go to UiEventHandleManager instead, which keeps handlers by kind of event. Listeners are
 * removed by equality of delegates, so callers have to keep the delegate they added or build an
 * equal one.
 */
using Fernhold.BehaviourEvents;
using Fernhold.UiProxies;

namespace Fernhold;

/// <summary>
/// Lets scripts without a component listen to what happens to a scene object. What is needed for it is added to the object
/// with the first listener, and stays.
/// </summary>
public static class SceneObjectExtensions
{
    /// <summary>
    /// Nothing is replayed: a listener added after the component's OnStarted has run isn't called
    /// for that run.
    /// </summary>
    public static void HandleStartEvent(this SceneObject go, Action listener) => go.GetOrAdd<BehaviourEventStart>().StartEvent.AddListener(listener);
    /// <summary>
    /// Takes out the first equal listener only. With A, B, A in the list, one call leaves B, A.
    /// </summary>
    public static void UnHandleStartEvent(this SceneObject? go, Action listener) => Of<BehaviourEventStart>(go)?.StartEvent.RemoveListener(listener);

    public static void HandleUpdateEvent(this SceneObject go, Action listener) => go.GetOrAdd<BehaviourEventUpdate>().UpdateEvent.AddListener(listener);
    public static void UnHandleUpdateEvent(this SceneObject? go, Action listener) => Of<BehaviourEventUpdate>(go)?.UpdateEvent.RemoveListener(listener);

    public static void HandleFixedUpdateEvent(this SceneObject go, Action listener) => go.GetOrAdd<BehaviourEventFixedUpdate>().FixedUpdateEvent.AddListener(listener);
    public static void UnHandleFixedUpdateEvent(this SceneObject? go, Action listener) => Of<BehaviourEventFixedUpdate>(go)?.FixedUpdateEvent.RemoveListener(listener);

    public static void HandleLateUpdateEvent(this SceneObject go, Action listener) => go.GetOrAdd<BehaviourEventLateUpdate>().LateUpdateEvent.AddListener(listener);
    public static void UnHandleLateUpdateEvent(this SceneObject? go, Action listener) => Of<BehaviourEventLateUpdate>(go)?.LateUpdateEvent.RemoveListener(listener);

    /// <summary>
    /// The event fires from the component's own OnDestroyed and the list is cleared right after, so
    /// a listener needn't be taken out by then.
    /// </summary>
    public static void HandleOnDestroyEvent(this SceneObject go, Action listener) => go.GetOrAdd<BehaviourEventOnDestroy>().OnDestroyEvent.AddListener(listener);
    public static void UnHandleOnDestroyEvent(this SceneObject? go, Action listener) => Of<BehaviourEventOnDestroy>(go)?.OnDestroyEvent.RemoveListener(listener);

    /// <summary>
    /// The component is there before the listener is, so an OnEnabled that runs during GetOrAdd
    /// goes unheard by it.
    /// </summary>
    public static void HandleOnEnableEvent(this SceneObject go, Action listener) => go.GetOrAdd<BehaviourEventOnEnableDisable>().OnEnableEvent.AddListener(listener);
    public static void UnHandleOnEnableEvent(this SceneObject? go, Action listener) => Of<BehaviourEventOnEnableDisable>(go)?.OnEnableEvent.RemoveListener(listener);

    /// <summary>
    /// Shares a component with the enable event, but not its list: a delegate added to both has to
    /// be removed from both.
    /// </summary>
    public static void HandleOnDisableEvent(this SceneObject go, Action listener) => go.GetOrAdd<BehaviourEventOnEnableDisable>().OnDisableEvent.AddListener(listener);
    public static void UnHandleOnDisableEvent(this SceneObject? go, Action listener) => Of<BehaviourEventOnEnableDisable>(go)?.OnDisableEvent.RemoveListener(listener);

    /// <summary>
    /// The listener gets a boxed bool and has to unbox it as such.
    /// </summary>
    public static void HandleApplicationPauseEvent(this SceneObject go, Action<object?> listener) => go.GetOrAdd<BehaviourEventOnPause>().OnPauseEvent.AddListener(listener);
    public static void UnHandleApplicationPauseEvent(this SceneObject? go, Action<object?> listener) => Of<BehaviourEventOnPause>(go)?.OnPauseEvent.RemoveListener(listener);

    /// <summary>
    /// The value comes from the host unchanged and may be null, unlike the pause flag above.
    /// </summary>
    public static void HandleOnNativePauseEvent(this SceneObject go, Action<object?> listener) => go.GetOrAdd<BehaviourEventOnNativePause>().OnNativePauseEvent.AddListener(listener);

    /// <summary>
    /// The listener gets a Collision. Enter, stay and exit share one component, which is added only
    /// once.
    /// </summary>
    public static void HandleOnCollisionEnterEvent(this SceneObject go, Action<object?> listener) => go.GetOrAdd<BehaviourEventPhysicsCollision>().OnCollisionEnterEvent.AddListener(listener);
    public static void UnHandleOnCollisionEnterEvent(this SceneObject? go, Action<object?> listener) => Of<BehaviourEventPhysicsCollision>(go)?.OnCollisionEnterEvent.RemoveListener(listener);

    public static void HandleOnCollisionStayEvent(this SceneObject go, Action<object?> listener) => go.GetOrAdd<BehaviourEventPhysicsCollision>().OnCollisionStayEvent.AddListener(listener);
    public static void UnHandleOnCollisionStayEvent(this SceneObject? go, Action<object?> listener) => Of<BehaviourEventPhysicsCollision>(go)?.OnCollisionStayEvent.RemoveListener(listener);

    public static void HandleOnCollisionExitEvent(this SceneObject go, Action<object?> listener) => go.GetOrAdd<BehaviourEventPhysicsCollision>().OnCollisionExitEvent.AddListener(listener);
    public static void UnHandleOnCollisionExitEvent(this SceneObject? go, Action<object?> listener) => Of<BehaviourEventPhysicsCollision>(go)?.OnCollisionExitEvent.RemoveListener(listener);

    /// <summary>
    /// Here the value is a Collider, so a listener can't be shared with the collision events
    /// without looking at the type.
    /// </summary>
    public static void HandleOnTriggerEnterEvent(this SceneObject go, Action<object?> listener) => go.GetOrAdd<BehaviourEventPhysicsTrigger>().OnTriggerEnterEvent.AddListener(listener);
    public static void UnHandleOnTriggerEnterEvent(this SceneObject? go, Action<object?> listener) => Of<BehaviourEventPhysicsTrigger>(go)?.OnTriggerEnterEvent.RemoveListener(listener);

    public static void HandleOnTriggerStayEvent(this SceneObject go, Action<object?> listener) => go.GetOrAdd<BehaviourEventPhysicsTrigger>().OnTriggerStayEvent.AddListener(listener);
    public static void UnHandleOnTriggerStayEvent(this SceneObject? go, Action<object?> listener) => Of<BehaviourEventPhysicsTrigger>(go)?.OnTriggerStayEvent.RemoveListener(listener);

    public static void HandleOnTriggerExitEvent(this SceneObject go, Action<object?> listener) => go.GetOrAdd<BehaviourEventPhysicsTrigger>().OnTriggerExitEvent.AddListener(listener);
    public static void UnHandleOnTriggerExitEvent(this SceneObject? go, Action<object?> listener) => Of<BehaviourEventPhysicsTrigger>(go)?.OnTriggerExitEvent.RemoveListener(listener);

    /// <summary>
    /// The component only keeps this event; the trigger has to come from outside, through its
    /// public property.
    /// </summary>
    public static void HandleOnDrawGizmosEvent(this SceneObject go, Action listener) => go.GetOrAdd<BehaviourEventOnDrawGizmos>().OnDrawGizmosEvent.AddListener(listener);
    public static void UnHandleOnDrawGizmosEvent(this SceneObject? go, Action listener) => Of<BehaviourEventOnDrawGizmos>(go)?.OnDrawGizmosEvent.RemoveListener(listener);

    public static void HandleOnDrawGizmosSelectedEvent(this SceneObject go, Action listener) => go.GetOrAdd<BehaviourEventOnDrawGizmos>().OnDrawGizmosSelectedEvent.AddListener(listener);
    public static void UnHandleOnDrawGizmosSelectedEvent(this SceneObject? go, Action listener) => Of<BehaviourEventOnDrawGizmos>(go)?.OnDrawGizmosSelectedEvent.RemoveListener(listener);

    /// <summary>
    /// The value is the other SceneObject, neither a Collision nor a Collider.
    /// </summary>
    public static void HandleOnParticleCollision(this SceneObject go, Action<object?> listener) => go.GetOrAdd<BehaviourEventParticleCollisionEvent>().OnParticleCollisionEvent.AddListener(listener);
    public static void UnHandleOnParticleCollision(this SceneObject? go, Action<object?> listener) => Of<BehaviourEventParticleCollisionEvent>(go)?.OnParticleCollisionEvent.RemoveListener(listener);

    /// <summary>
    /// Registers in the order of the array, and does nothing for a null object. Each entry names
    /// its own kind, so one array can cover PointerDown and PointerUp, say, and a proxy is added
    /// for each of the two.
    /// </summary>
    public static void HandleUiEvents(this SceneObject? go, UiEventHandleData[] dataList) => UiEventHandleManager.RegisterHandlers(go, dataList);
    public static void HandleUiEvent(this SceneObject? go, UiEventHandleData data) => UiEventHandleManager.RegisterHandler(go, data);
    /// <summary>
    /// Matches the kind and the delegate, not the UiEventHandleData object, so a new array with
    /// equal delegates will do.
    /// </summary>
    public static void UnHandleUiEvents(this SceneObject? go, UiEventHandleData[] dataList) => UiEventHandleManager.UnRegisterHandlers(go, dataList);
    public static void UnHandleUiEvent(this SceneObject? go, UiEventHandleData data) => UiEventHandleManager.UnRegisterHandler(go, data);

    /// <summary>
    /// Get rather than GetOrAdd, so that taking out a listener adds no component. Null, for want of
    /// an object or of the component, ends the caller's chain.
    /// </summary>
    static T? Of<T>(SceneObject? go) where T : Component => go == null ? null : go!.Get<T>();
}
