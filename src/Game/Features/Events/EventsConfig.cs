using static BrickVolley.ResId;

namespace BrickVolley;

/// <summary>A live event that comes again and again.</summary>
public sealed record EventsVO : IConfigRow
{
    public required int id { get; init; }
    public required E_EventSign eventSign { get; init; }
    public required EventsType type { get; init; }
    public required int unlockLevel { get; init; }

    // Text keys
    public required string name { get; init; }
    public required string info { get; init; }
    public string detailInfo { get; init; } = "";

    /// <summary>No rule reads it: an event's card draws its own picture.</summary>
    public string icon { get; init; } = "";

    /// <summary>Day of the first run in UTC; empty when it starts as soon as the player can join.</summary>
    public string beginTime { get; init; } = "";
    /// <summary>Days before the first run from which it is announced.</summary>
    public required float readyTime { get; init; }
    /// <summary>Hours of a run.</summary>
    public required float holdTime { get; init; }
    /// <summary>Hours between two runs.</summary>
    public required float waitTime { get; init; }

    /// <summary>Tries in each run.</summary>
    public int enterTimes { get; init; }
    public bool hasRank { get; init; }

    /// <summary>Its name in the statistics.</summary>
    public required string Analytics { get; init; }

    /// <summary>Gifts that were earned wait until the player takes them, and no new run begins before that.</summary>
    public bool KeepsGifts { get; init; }

    /// <summary>It is played on the main road, so not beyond the last level.</summary>
    public bool NeedsRoad => levelIds.Count == 0;

    /// <summary>Pairs of a first level and the one after the last, a pair for each target; a level is drawn from between.</summary>
    public List<int> levelIds { get; init; } = [];

    /// <summary>Scores that earn a gift, and the gift of each: a pair of resource and count.</summary>
    public required List<int> giftTargets { get; init; }
    public List<int> rewardIds { get; init; } = [];
}

public sealed class EventsConfig : BaseConfig<EventsVO>
{
    protected override void InitConfig() => AddRange(
    [
        new()
        {
            id = 1,
            eventSign = E_EventSign.OneShot,
            Analytics = "active_one_shoot",
            KeepsGifts = true,
            type = EventsType.EntranceTicket,
            unlockLevel = 40,
            name = "event_title_one-shot-challenge",
            info = "event_one-shot_intro",
            detailInfo = "event_one-shot_text_rule",
            icon = "one_shot_bg02.png",
            readyTime = 2,
            holdTime = 72,
            waitTime = 48,
            enterTimes = 5,
            levelIds = [1, 18, 201, 208, 401, 407],
            giftTargets = [3, 6, 9],
            rewardIds = [GiftBox(1), 1, GiftBox(7), 1, RareBallChest, 1],
        },
        new()
        {
            id = 2,
            eventSign = E_EventSign.WinRepeatedly,
            Analytics = "active_win_streak",
            type = EventsType.ByLevel,
            unlockLevel = 18,
            name = "popup_win_streak_title",
            info = "popup_win_streak_info",
            icon = "winrepeatedly_bg.png",
            readyTime = 1,
            holdTime = 48,
            waitTime = 24,
            giftTargets = [1, 2, 3],
        },
        new()
        {
            id = 3,
            eventSign = E_EventSign.Cactus,
            Analytics = "active_cactus",
            KeepsGifts = true,
            type = EventsType.ByLevel,
            unlockLevel = 60,
            name = "event_progress_title",
            info = "event_progress_intro",
            icon = "nursery_bg01.png",
            beginTime = "2021-03-25",
            readyTime = 1,
            holdTime = 24,
            waitTime = 144,
            giftTargets = [2, 5, 10, 15, 25],
            rewardIds = [GiftBox(1), 1, GiftBox(5), 1, GiftBox(6), 1, GiftBox(7), 1, GiftBox(11), 1],
        },
        new()
        {
            id = 4,
            eventSign = E_EventSign.MedalRank,
            Analytics = "active_medals",
            type = EventsType.Rank,
            unlockLevel = 60,
            name = "race_medal_popup_title",
            info = "race_medal_popup_text",
            icon = "medal_race_04.png",
            beginTime = "2021-01-29",
            readyTime = 4,
            holdTime = 72,
            waitTime = 96,
            hasRank = true,
            giftTargets = [500, 1200, 2500],
            rewardIds = [GiftBox(1), 1, GiftBox(7), 1, GiftBox(16), 1],
        },
    ]);
}
