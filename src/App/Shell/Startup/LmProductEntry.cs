using Lumetto.Yiro;

namespace Lumetto.Product;

/// <summary>Holds the object under which the shell's services live as long as the app.</summary>
public class LmProductEntry : LazyEasyAccess<LmProductEntry>
{
    SceneObject? _globalObj;

    public SceneObject GlobalObj
    {
        get
        {
            if (_globalObj != null) return _globalObj;
            _globalObj = new("[LmProductGlobal]");
            _globalObj.Keep();
            return _globalObj;
        }
    }
}
