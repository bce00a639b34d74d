namespace Zorbly.FishEatFish;

/// <summary>The keys under which the game stores what lasts.</summary>
static class FishPrefs
{
    public const string
        /// <summary>"1," or "0," for each of the nine fish.</summary>
        OwnedFish = "EatFishOwnedFishKey",
        /// <summary>The fish that was won last, as long as it hasn't woken up before the child's eyes; else 0.</summary>
        Waking = "EatFishWakingFish",
        /// <summary>1 as long as the child still has to be taught.</summary>
        FirstGuide = "EatFishFirstGuide",
        /// <summary>Not 0 once the crown was explained.</summary>
        CrownGuide = "FishEatFishFinishCrownGuide",
        DifficultyGroup = "FishEatFishGameDifficultyGroup",
        DifficultyIndex = "FishEatFishGameDifficultyIndex",
        /// <summary>The stars of the last rounds, each followed by a comma.</summary>
        Results = "FishEatFishGameRes",
        TestMode = "EatFishTestMode";
}
