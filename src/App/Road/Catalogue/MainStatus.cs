/// <summary>What the child does at home, as scripts tell each other.</summary>
public enum MainStatus
{
    none, speech, telephoning, television, prop, loading, suit, app, game, parentsSystem, turntable, welcome, playWithPet, playIdle, task,
    push, redPacket, learning, secondaryEntry, mail, ClockUI, introduceEntry, pushRobot, pushScroll, rangeInteraction = 25, wishAnimator,
    wishUI, newContentGuide, displayPushAnimator, displayPushUI, displayPushGuide, adventureMap, adventureBackRoom, ageChangeGuide,
    scenarioPush, shopUI,
}
