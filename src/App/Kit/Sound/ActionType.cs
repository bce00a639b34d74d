using System.ComponentModel;

namespace Lumetto.Zorbly.X;

/// <summary>Effects that have a name of their own.</summary>
public enum ActionType { [Description("金币掉落")] 金币掉落 }
