namespace Lumetto.Product;

/// <summary>What the parent gate guards.</summary>
public enum VerifyType { ParentVerify = 1, ParentCenterVerify, WifiVerify, KidVerify, WelcomeRe, WifiVerifyNoSound }
