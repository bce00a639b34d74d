namespace Lumetto.Product.SuperApp;

/// <summary>What a promotion asks the child to do: open the other app, or get it or its new version from the store.</summary>
public enum SelfADType { Regular, Install, Update }
