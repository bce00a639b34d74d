namespace Lumetto.Zorbly;

/// <summary>All that may stand on the three lanes of a row.</summary>
public class PropGroupSetting : Component
{
    public SceneObject[] _group1 = [], _group2 = [], _group3 = [];

    /// <summary>Shows one prop for each lane, or none for -1.</summary>
    public void SetProp(int left, int mid, int right)
    {
        var home = SceneObject.Find("特效优化")?.Transform;
        Show(_group1, left);
        Show(_group2, mid);
        Show(_group3, right);

        void Show(SceneObject[] group, int code)
        {
            if (code < 0 || code >= group.Length) return;
            group[code].Active = true;
            group[code].Transform.SetParent(home);
        }
    }
}
