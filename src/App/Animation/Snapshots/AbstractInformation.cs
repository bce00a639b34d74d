namespace Lumetto.JypTools;

/// <summary>Named states of one side of an object, to which it can be returned. The first of equal names counts.</summary>
public abstract class AbstractInformation<T> : CodingTools.CustomEditorBase where T : InformationBase, new()
{
    public List<T> _list = [];

    public override void Draw() { }

    /// <summary>Captures the present state as a new last one.</summary>
    public virtual void Add()
    {
        _list.Add(new());
        Save(_list.Count - 1);
    }

    /// <summary>Captures the present state in place of an older one, which keeps its name.</summary>
    public abstract void Save(int index);

    /// <summary>Returns the object to a state.</summary>
    public abstract void Switch(int index);

    public virtual void Delete(int index) => _list.RemoveAt(index);

    /// <summary>Returns the object to the state of that name, if there is one.</summary>
    public virtual void Set(string desc)
    {
        int index = _list.FindIndex(state => state.desc == desc);
        if (index >= 0) Switch(index);
    }

    internal T? Find(string desc) => _list.Find(state => state.desc == desc);
}
