namespace Lumetto.Yiro.Quapi.DataConvert;

/// <summary>Tasks that only grown-ups solve, by the numbers of <see cref="Product.VerifyType"/>.</summary>
public enum ParentCenterVerifyType { ParentVerify = 1, ParentCenterVerify, WifiVerify, KidVerify, WelcomeRe, WifiVerifyNoSound }
