public partial class Coin
{
    /// <summary>How one coin was thrown. Value and source are for code that counts the coins.</summary>
    public class CoinInfo
    {
        public int Value;

        /// <summary>Hops half as far, and slower.</summary>
        public bool IsCloseToOrigin;
        public AreaType Area;
        public string source = "";

        /// <summary>Only for <see cref="AreaType.CustomDirection"/>.</summary>
        public Vector3 direction;

        /// <summary>Bounces once when it lands.</summary>
        public bool spring = true;
    }
}
