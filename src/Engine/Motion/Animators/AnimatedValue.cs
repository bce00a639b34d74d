/*
 * Turns the property text of a clip track into something that reads and writes that value as a
 * Vector4. Find chooses between an object's active switch, the weight of a blend shape, and a
 * field or property of a component. ClipBinding keeps what it returns, reads it once for the rest
 * pose and writes it with each pose. Values with a single number fill all four parts when read and
 * take only X when written.
 */
using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Reads and writes a value that a clip moves, other than a transform's.</summary>
abstract class AnimatedValue
{
    public abstract Vector4 Read();
    public abstract void Write(Vector4 value);

    /// <summary>Finds what a track names. Null if the object has no such member.</summary>
    public static AnimatedValue? Find(SceneObject thing, string property)
    {
        if (property == ClipTrack.Active) return new ActiveSwitch(thing);
        if (property.StartsWith(ClipTrack.Shape, StringComparison.Ordinal))
            return thing.Get<SkinnedMeshRenderer>() is { } skin ? ShapeWeight.Find(skin, property[ClipTrack.Shape.Length..]) : null;
        // Split at the last dot, as type names may hold dots themselves: "Game.Door.openness"
        // gives the type "Game.Door" and the member "openness".
        int dot = property.LastIndexOf('.');
        if (dot < 0 || TypeNames.Find(property[..dot]) is not { } type || thing.Get(type) is not { } component) return null;
        // Asks for the component's own type, which may derive from the one that was named, so
        // members of the derived class are found too.
        var access = MemberAccess.Of(component.GetType(), property[(dot + 1)..]);
        return access is null ? null : new Member(component, access);
    }

    sealed class ActiveSwitch(SceneObject thing) : AnimatedValue
    {
        public override Vector4 Read() => new(thing.Active ? 1 : 0);
        /// <summary>
        /// A blend between off and on passes through fractions, so the switch turns halfway: 0.4 is
        /// off, 0.5 is on.
        /// </summary>
        public override void Write(Vector4 value) => thing.Active = value.X >= 0.5f;
    }

    sealed class ShapeWeight(SkinnedMeshRenderer skin, int shape) : AnimatedValue
    {
        /// <summary>
        /// The name is searched only here. The number that is kept counts in the mesh that the
        /// renderer has at this moment; without a mesh the search gives -1, hence null.
        /// </summary>
        public static ShapeWeight? Find(SkinnedMeshRenderer skin, string name) =>
            Array.FindIndex(skin.Mesh?.BlendShapes ?? [], shape => shape.Name == name) is >= 0 and var number ? new(skin, number) : null;

        public override Vector4 Read() => new(skin.GetBlendShape(shape));
        public override void Write(Vector4 value) => skin.SetBlendShape(shape, value.X);
    }

    sealed class Member(Component component, MemberAccess access) : AnimatedValue
    {
        public override Vector4 Read() => access.Read(component);
        public override void Write(Vector4 value) => access.Write(component, value);
    }

    /// <summary>Compiled once for each member, since reflection would box a value in every frame.</summary>
    sealed record MemberAccess(Func<Component, Vector4> Read, Action<Component, Vector4> Write)
    {
        const BindingFlags any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        static readonly ConditionalWeakTable<Type, ConcurrentDictionary<string, MemberAccess?>> known = []; // weakly, so that libraries of scripts can be unloaded

        /// <summary>
        /// A null is remembered as well, so a member that is missing or of an unsupported type is
        /// looked up once per type, not at each binding.
        /// </summary>
        public static MemberAccess? Of(Type type, string name) => known.GetValue(type, static _ => new()).GetOrAdd(name, static (name, type) => Make(type, name), type);

        static MemberAccess? Make(Type type, string name)
        {
            // A property that lacks a getter or setter is passed over, and a field of the same
            // name is tried instead.
            MemberInfo? member = type.GetProperty(name, any) is { CanRead: true, CanWrite: true } property ? property : type.GetField(name, any);
            if (member is null) return null;
            var component = Expression.Parameter(typeof(Component));
            var given = Expression.Parameter(typeof(Vector4));
            var place = Expression.MakeMemberAccess(Expression.Convert(component, type), member);
            var first = Expression.Field(given, nameof(Vector4.X));
            (Expression Read, Expression Write)? ways = null;
            // Read must yield a Vector4 and Write a value of exactly the member's type, or the
            // assignment below can't be built. Converting to int cuts off the fraction, so 2.9 is
            // written as 2.
            if (place.Type == typeof(float)) ways = (Spread(place), first);
            else if (place.Type == typeof(int)) ways = (Spread(Expression.Convert(place, typeof(float))), Expression.Convert(first, typeof(int)));
            else if (place.Type == typeof(bool))
                ways = (Spread(Expression.Condition(place, Expression.Constant(1f), Expression.Constant(0f))), Expression.GreaterThanOrEqual(first, Expression.Constant(0.5f)));
            else if (place.Type == typeof(Color) || place.Type == typeof(Vector4)) ways = (Expression.Convert(place, typeof(Vector4)), Expression.Convert(given, place.Type));
            else if (place.Type == typeof(Vector2) || place.Type == typeof(Vector3))
                ways = (Expression.Call(typeof(Vector), nameof(Vector.AsVector4), null, place), Expression.Call(typeof(Vector), "As" + place.Type.Name, null, given));
            // Other types have no accessor; Find then returns null and the binding leaves the
            // track out.
            if (ways is not { } found) return null;
            return new(Expression.Lambda<Func<Component, Vector4>>(found.Read, component).Compile(),
                Expression.Lambda<Action<Component, Vector4>>(Expression.Assign(place, found.Write), component, given).Compile());

            static Expression Spread(Expression number) => Expression.New(typeof(Vector4).GetConstructor([typeof(float)])!, number);
        }
    }
}
