namespace Lumetto.Zorbly.X;

/// <summary>Who speaks: the finch or the pet.</summary>
public enum RoleType { 芬克, 宠物 }
