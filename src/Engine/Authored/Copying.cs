/*
 * Copies a tree in two passes. Duplicate first builds all objects and components and notes each
 * original with its twin; then Copy fills the authored fields, since only now can a reference to
 * any part of the tree be turned to its twin. After that the copy is placed and goes to the active
 * scene or to its new parent. An asset has no tree and is copied by its fields alone.
 */
namespace Engine;

/// <summary>Copies objects with all authored state. References that point inside the copied tree point inside the copy.</summary>
static class Copying
{
    public static SceneObject Copy(SceneObject original, Transform? parent, Action<Transform>? place)
    {
        if (original == null) throw new ArgumentNullException(nameof(original), "There is nothing to copy");
        var twins = new Dictionary<EngineObject, EngineObject>(ReferenceEqualityComparer.Instance);
        var copy = Duplicate(original, twins);
        foreach (var (from, to) in twins)
        {
            if (from is not Component) continue;
            foreach (var field in AuthoredFields.Of(from.GetType()))
                field.SetValue(to, Duplicate(field.GetValue(from), field.FieldType, twins));
            ((Component)to).CallAuthored();
        }
        // Placed before it wakes, so that its first callbacks see where it is.
        if (parent == null)
        {
            place?.Invoke(copy.Transform);
            Scenes.Active.Take([copy]);
        }
        else copy.Transform.JoinCopied(parent, place);
        return copy;
    }

    /// <summary>
    /// There are no twins here, so a reference in the copy points to the same object as in the
    /// original.
    /// </summary>
    public static Asset Copy(Asset original)
    {
        var copy = (Asset)Activator.CreateInstance(original.GetType())!;
        copy.Name = original.Name;
        foreach (var field in AuthoredFields.Of(original.GetType())) field.SetValue(copy, Duplicate(field.GetValue(original), field.FieldType, []));
        return copy;
    }

    static SceneObject Duplicate(SceneObject original, Dictionary<EngineObject, EngineObject> twins)
    {
        var copy = new SceneObject(original.Name, original.Transform is RectTransform, null, asTemplate: true)
        {
            Tag = original.Tag,
            Layer = original.Layer,
        };
        copy.PresetActive(original.Active);
        twins[original] = copy;
        twins[original.Transform] = copy.Transform;
        foreach (var component in original.Components)
        {
            // The new object has a transform of its own, which is in twins already. Its fields are
            // filled with the others in the second pass.
            if (component is Transform || component.IsDestroyed) continue;
            var twin = (Component)Activator.CreateInstance(component.GetType())!;
            twin.PresetEnabled(component.Enabled);
            copy.Place(twin);
            twins[component] = twin;
        }
        foreach (var child in original.Transform.Children) copy.Transform.AddRead(Duplicate(child.Object, twins).Transform);
        return copy;
    }

    static object? Duplicate(object? value, Type type, Dictionary<EngineObject, EngineObject> twins)
    {
        if (value is null || AuthoredFields.IsPlain(type)) return value;
        // What lies outside the copied tree has no twin and is shared: two copies that use one
        // asset refer to that same asset.
        if (value is EngineObject reference) return twins.GetValueOrDefault(reference, reference);
        if (value is Array array)
        {
            var element = type.GetElementType()!;
            var copied = Array.CreateInstance(element, array.Length);
            if (AuthoredFields.IsPlain(element)) Array.Copy(array, copied, array.Length);
            else for (int i = 0; i < array.Length; i++) copied.SetValue(Duplicate(array.GetValue(i), element, twins), i);
            return copied;
        }
        if (value is IList list && AuthoredFields.IsList(type))
        {
            var element = AuthoredFields.ElementOf(type);
            var copied = (IList)Activator.CreateInstance(type)!;
            foreach (object? item in list) copied.Add(Duplicate(item, element, twins));
            return copied;
        }
        // Made from the value's own type, not from the declared one, so that a derived record
        // keeps its kind and its additional fields.
        object record = Activator.CreateInstance(value.GetType())!;
        foreach (var field in AuthoredFields.Of(value.GetType()))
            field.SetValue(record, Duplicate(field.GetValue(value), field.FieldType, twins));
        return record;
    }
}
