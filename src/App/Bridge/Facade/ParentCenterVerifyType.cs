/// <summary>The host's tasks for grown-ups as scripts name them. The numbers are those of <see cref="Lumetto.Product.VerifyType"/>.</summary>
public enum ParentCenterVerifyType { ParentVerify = 1, ParentCenterVerify, WifiVerify, KidVerify, WelcomeRe, WifiVerifyNoSound }
