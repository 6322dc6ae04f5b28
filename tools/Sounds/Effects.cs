/*
 * Describes the game's sound effects as a table: a name, the loudness wanted and a function that
 * makes the wave. The functions mix glides, air, booms and notes of instruments with With, and
 * many then shorten the result with Cut or soften it with Fade. Building the table makes no sound
 * yet, since a wave comes into being only when Make is called, and again at each call. The
 * functions do not see the Loudness beside them, so it is up to the caller to apply it. The
 * strengths inside a function only weigh its layers against each other.
 */
using static BrickVolley.Sounds.Tones;

namespace BrickVolley.Sounds;

/// <summary>The game's sounds. All notes are c d e g a, which every tune has in its scale, so that they sound well with it.</summary>
static class Effects
{
    /// <param name="Loudness">As it is heard, in decibels; the music has -27.</param>
    internal sealed record Effect(string Name, double Loudness, Func<Wave> Make);

    /// <summary>
    /// Loudness runs from -32 for the ball coming home to -17 for the big rocket's blast, so some
    /// entries lie below the music and others well above it. Layers of notes are lined up by rests:
    /// in sound_main_reward five dots come before the celesta's chord, which puts it on the harp's
    /// sixth and last note, as both have the same step of 0.055. Change the step or the number of
    /// notes in one layer and the other must follow. Check reports a sound file whose first or last
    /// sample is above 0.01, so mind how a changed entry begins and ends.
    /// </summary>
    internal static readonly Effect[] All =
    [
        // Screens
        new("button", -23, () => Glide(420, 780, 0.07).With(Play("marimba", "g5", ring: 0.1, force: 0.5, room: 0), 0, 2).Cut(0, 0.2)),
        new("sound_main_button", -20, () => Play("vibraphone", "c5 e5 g5 c6", 0.07, 0.7)
            .With(Play("glockenspiel", ". . . c6+e6", 0.07, 0.7), 0, 0.6).With(Air(500, 3000, 0.4), 0, 0.4)),
        new("sound_main_reward", -19, () => Play("harp", "g4 c5 e5 g5 c6 e6", 0.055, 1).With(Play("celesta", ". . . . . g5+c6+e6", 0.055, 1), 0, 1.2)),
        new("sound_star_appear", -20, () => Glide(500, 1100, 0.09).With(Play("glockenspiel", "e5+g5 c6", 0.07, 0.6), 0.03, 1.5)),
        new("sound_star_fly", -25, () => Air(900, 3600, 0.28, 0.6).With(Play("kalimba", "e5 a5", 0.06, 0.25, room: 10), 0, 1.5).Cut(0, 0.45)),

        // The end of a level
        new("sound_game_win", -18, () => Play("marimba", "c5 . e5 g5 . c6 . . c6+e6", 0.11, 1.3, 0.9)
            .With(Play("horn", "c4 . c4 e4 . g4 . . c4+e4+g4", 0.11, 1, 0.6), 0, 0.7)
            .With(Play("glockenspiel", ". . . . . . . . c6 e6 g6", 0.11, 1.2), 0, 0.8).With(Play("timpani", "c3 . . . . g2 . . c3", 0.11, 0.8, 0.7), 0, 0.6)),
        new("sound_game_fail", -20, () => Play("clarinet", "g4 . e4 . d4 . c4", 0.17, 0.5, 0.6)
            .With(Play("pizzicato", "c4 . a3 . g3 . c3", 0.17, 0.9, 0.8), 0, 1)),

        // Balls
        new("sound_ball_shoot", -31, () => Glide(300, 640, 0.06).With(Play("pizzicato", "c5", ring: 0.08, force: 0.5, room: 0), 0, 0.6).Cut(0, 0.13).Fade(0, 0.06)),
        new("sound_ball_home", -32, () => Glide(262, 190, 0.07).With(Play("marimba", "c4", ring: 0.1, force: 0.4, room: 0), 0, 0.8).Cut(0, 0.15).Fade(0, 0.08)),
        new("sound_ball_recall", -23, () => Air(2400, 500, 0.3, 0.3).With(Play("kalimba", "c6 a5 g5 e5 c5", 0.04, 0.25, 0.6, 15), 0, 1.2).Cut(0, 0.5)),

        // The grid
        // The game plays it at other heights too.
        new("sound_brick_collision", -26, () => Play("marimba", "e5", ring: 0.09, force: 0.5, room: 0)
            .With(Glide(660, 640, 0.06), 0, 0.12).Cut(0, 0.15).Fade(0, 0.09)),
        new("sound_brick_break", -25, () => Glide(540, 200, 0.09).With(Air(2600, 700, 0.2, 0.06), 0.005, 1.1)
            .With(Play("woodblock", "g4 c5", 0.035, 0.08, 0.5, 0), 0, 0.5).Cut(0, 0.24)),
        new("sound_brick_harvest", -22, () => Play("kalimba", "g5 c6", 0.06, 0.35, 0.8, 20).With(Glide(500, 900, 0.07), 0, 0.3).Cut(0, 0.6)),
        new("sound_brick_laser", -25, () => Glide(1760, 523, 0.26, 0.25).With(Air(4000, 1200, 0.22, 0.1), 0, 0.4).LowPass(5000)),
        new("sound_brick_vertical", -20, () => Boom(65, 0.6).With(Air(400, 2600, 0.35, 0.3), 0, 0.8).With(Play("marimba", "c4+g4", ring: 0.4), 0, 0.5)),
        new("sound_leven_alert", -23, () => Play("marimba", "a4 . e5", 0.09, 0.35, 0.8).With(Play("clarinet", "a4 . e5", 0.09, 0.16, 0.5), 0, 0.4).Cut(0, 0.7)),

        // Juice, flowers, snow and clay
        new("sound_brick_fruit", -25, () => Glide(480, 210, 0.07).With(Air(1700, 600, 0.12, 0.06), 0.01, 1.1).With(Play("kalimba", "g5", ring: 0.1, force: 0.5, room: 0), 0, 0.5).Cut(0, 0.2)),
        new("sound_brick_juice", -25, () => Glide(330, 760, 0.07).With(Glide(480, 1040, 0.06), 0.07, 0.7).With(Play("marimba", ". e5", 0.05, 0.15, 0.5, 10), 0, 0.8).Cut(0, 0.3)),
        new("sound_brick_bottle", -21, () => Glide(260, 900, 0.05).With(Air(3800, 6000, 0.35, 0.1), 0.04, 0.6)
            .With(Play("celesta", ". . . . c5 d5 e5 g5 a5 c6", 0.1, 0.35, 0.6, 20), 0.2, 0.9)),
        new("sound_brick_flower", -28, () => Play("harp", "e5 g5", 0.035, 0.2, 0.5, 15).With(Air(1200, 2600, 0.12, 0.3), 0, 0.4).Cut(0, 0.35)),
        new("sound_brick_snow", -24, () => Air(1800, 4800, 0.5, 0.5).With(Play("celesta", "a5 e6 d6 . . g5", 0.08, 0.35, 0.5, 25), 0.02, 0.9)),
        new("sound_brick_clay", -26, () => Play("woodblock", "c4 a3", 0.04, 0.06, 0.6, 0).With(Air(1100, 350, 0.22, 0.05), 0.01, 1.3).Cut(0, 0.26)),

        // Single kinds of bricks
        new("sound_brick_portal", -27, () => Glide(330, 880, 0.14).With(Air(700, 2600, 0.16, 0.4), 0, 0.7).Cut(0, 0.2)),
        new("sound_brick_gun", -26, () => Glide(880, 240, 0.08, 0.2).With(Play("woodblock", "g4", ring: 0.06, force: 0.6, room: 0), 0, 0.6).Cut(0, 0.16).Fade(0.006, 0.05)),
        new("sound_brick_bubble", -24, () => Glide(420, 1250, 0.06).With(Glide(900, 1500, 0.05), 0.05, 0.5).Cut(0, 0.16)),
        new("sound_brick_switch", -27, () => Play("woodblock", "c5 g5", 0.07, 0.08, 0.5, 0).With(Play("kalimba", ". e5", 0.07, 0.15, 0.5, 10), 0, 0.6).Cut(0, 0.35)),
        new("sound_brick_balloon", -26, () => Glide(300, 720, 0.35).With(Air(500, 1500, 0.4, 0.4), 0, 0.5)),
        new("sound_brick_coke", -26, () => Glide(1200, 700, 0.04).With(Air(4200, 6500, 0.45, 0.08), 0.02, 1.2).Fade(0.006, 0.05)),
        new("sound_brick_wood", -26, () => Play("woodblock", "c4", ring: 0.08, force: 0.7, room: 0).With(Air(900, 400, 0.12, 0.05), 0, 0.8).Cut(0, 0.2)),
        new("sound_brick_toast", -23, () => Glide(240, 620, 0.07, 0.2).With(Play("glockenspiel", "e6", ring: 0.3, force: 0.5, room: 10), 0.04, 0.6)),
        new("sound_brick_chicken", -24, () => Glide(620, 430, 0.07, 0.3).With(Glide(700, 460, 0.06, 0.3), 0.09).With(Glide(880, 540, 0.12, 0.3), 0.17)),
        new("sound_brick_cage", -21, () => Play("glockenspiel", "c6 g5", 0.05, 0.2, 0.5, 10).With(Glide(520, 1100, 0.1), 0.16).With(Glide(660, 1400, 0.12), 0.3)
            .With(Play("kalimba", ". . . e5 g5 c6", 0.08, 0.35), 0.1, 0.9)),
        new("sound_brick_truck", -27, () => Glide(90, 150, 0.35, 0.5).With(Air(200, 700, 0.5, 0.4), 0, 0.7).With(Play("clarinet", "g4+c5", ring: 0.12, force: 0.5, room: 10), 0, 0.5)),
        new("sound_brick_train", -28, () => Air(900, 500, 0.1, 0.02).With(Air(1000, 550, 0.1, 0.02), 0.16).With(Air(900, 500, 0.1, 0.02), 0.32)
            .With(Play("woodblock", "c4 g4 c4", 0.16, 0.06, 0.4, 0), 0, 0.4)),
        new("sound_brick_whistle", -25, () => Play("panflute", "e5+g5+c6 . e5+g5+c6", 0.11, 0.26, 0.7, 15).With(Air(3000, 4200, 0.3, 0.05), 0, 0.4)),
        new("sound_brick_traffic", -26, () => Play("kalimba", "e5 g5 c6", 0.07, 0.2, 0.6, 10).With(Play("woodblock", "c5 c5 c5", 0.07, 0.05, 0.4, 0), 0, 0.5)),
        new("sound_brick_slide", -27, () => Air(500, 1500, 0.5, 0.25).With(Glide(220, 330, 0.4), 0, 0.4)),
        new("sound_brick_fox", -25, () => Air(2500, 4500, 0.16, 0.04).With(Glide(700, 1150, 0.08, 0.2), 0.06).With(Glide(820, 1300, 0.08, 0.2), 0.17)),
        new("sound_brick_rabbit", -26, () => Glide(380, 620, 0.07).With(Glide(420, 700, 0.07), 0.13).With(Glide(380, 620, 0.07), 0.26).With(Glide(420, 700, 0.07), 0.39)
            .With(Play("woodblock", "c4 g3 c4 g3", 0.13, 0.05, 0.4, 0), 0.05, 0.5)),
        new("sound_brick_rabbit_lose", -22, () => Glide(880, 300, 0.32, 0.3).With(Boom(90, 0.2), 0.36, 0.6).With(Play("pizzicato", "a4 e4 c4", 0.1, 0.3), 0.05, 0.6)),
        new("sound_brick_vine", -25, () => Glide(200, 330, 0.12, 0.4).With(Glide(240, 390, 0.12, 0.4), 0.13).With(Air(900, 2200, 0.35, 0.5), 0, 0.5)
            .With(Play("woodblock", ". . g4", 0.12, 0.08, 0.6, 0), 0, 0.7)),
        new("sound_brick_tram", -27, () => Air(300, 900, 0.5, 0.5).With(Glide(130, 180, 0.45, 0.4), 0, 0.5).With(Play("glockenspiel", "g5 c6", 0.08, 0.2, 0.4, 10), 0, 0.4)),
        new("sound_brick_spikes", -25, () => Boom(85, 0.16).With(Play("woodblock", "c4", ring: 0.08, force: 0.7, room: 0), 0.12, 0.6).With(Air(3200, 5200, 0.1, 0.04), 0.02, 0.4)),
        new("sound_brick_washer", -24, () => Play("woodblock", "c4", ring: 0.06, force: 0.6, room: 0).With(Glide(300, 820, 0.09), 0.04).With(Glide(420, 1050, 0.09), 0.12).With(Glide(540, 1300, 0.09), 0.2)),
        new("sound_brick_fridge", -24, () => Play("woodblock", "g4", ring: 0.05, force: 0.5, room: 0).With(Air(2600, 5200, 0.4, 0.1), 0.04, 0.8).With(Play("glockenspiel", ". g5 c6 e6", 0.1, 0.25, 0.4, 15), 0, 0.7)),
        new("sound_brick_basket", -24, () => Air(700, 1500, 0.12, 0.3).With(Play("marimba", "c5 e5 g5 a5", 0.09, 0.2, 0.7, 10), 0.05)),
        new("sound_brick_melon", -22, () => Glide(330, 130, 0.09).With(Air(1800, 500, 0.22, 0.08), 0.02, 1.2).With(Glide(380, 700, 0.12), 0.2, 0.6).Cut(0, 0.45)),
        new("sound_brick_surprise", -23, () => Play("kalimba", "g4 c5 g5", 0.07, 0.3, 0.8, 15).With(Glide(300, 900, 0.22), 0.25, 0.6)),
        new("sound_brick_virus", -26, () => Glide(180, 420, 0.22, 0.3).With(Glide(520, 820, 0.07), 0.55, 0.8)),
        new("sound_brick_variety", -23, () => Play("celesta", "c5 g5 e6 c6 a6", 0.06, 0.4, 0.7).With(Air(900, 3200, 0.3, 0.5), 0, 0.3)),

        // Bricks that belong together, and targets
        new("sound_brick_stone", -22, () => Boom(85, 0.22).With(Play("woodblock", "c4", ring: 0.1, force: 0.9, room: 0), 0, 0.8).With(Air(700, 250, 0.25, 0.05), 0.01, 1.2).Cut(0, 0.4)),
        new("sound_brick_crunch", -25, () => Air(2600, 900, 0.07, 0.02).With(Air(2200, 700, 0.09, 0.02), 0.07).With(Play("marimba", "g5 e5", 0.06, 0.1, 0.5, 0), 0, 0.6).Cut(0, 0.25).Fade(0.006, 0.06)),
        new("sound_brick_unwrap", -27, () => Air(3000, 5200, 0.12, 0.3).With(Air(3600, 6000, 0.1, 0.2), 0.09, 0.8).With(Play("kalimba", ". a5 d6", 0.06, 0.2, 0.5, 10), 0, 0.8).Cut(0, 0.4)),
        new("sound_brick_lock", -23, () => Play("woodblock", "e5 . a5", 0.04, 0.05, 0.7, 0).With(Play("glockenspiel", ". . . g5 c6", 0.05, 0.3, 0.5, 10), 0, 0.6).Cut(0, 0.6).Fade(0.006, 0.06)),
        new("sound_brick_lego", -25, () => Play("woodblock", "d5 g5", 0.03, 0.04, 0.7, 0).With(Glide(700, 980, 0.05), 0.02, 0.6).Cut(0, 0.16).Fade(0.006, 0.06)),
        new("sound_brick_ninja", -25, () => Air(900, 4200, 0.12, 0.7).With(Glide(500, 1300, 0.06), 0.02, 0.4).With(Air(1500, 400, 0.16, 0.05), 0.09, 0.8).Cut(0, 0.3)),
        new("sound_brick_cure", -24, () => Play("celesta", "e5 a5 c6", 0.07, 0.5, 0.6, 20).With(Play("harp", "a4 . c5", 0.07, 0.5, 0.5), 0, 0.7).Cut(0, 0.9)),
        new("sound_brick_freeze", -25, () => Play("glockenspiel", "e6 d6 a5", 0.04, 0.35, 0.4, 30).With(Air(5200, 2500, 0.35, 0.2), 0, 0.7).Cut(0, 0.6)),
        new("sound_brick_hourglass", -22, () => Play("celesta", "c6 g5 e5 c5", 0.09, 0.5, 0.6, 30).With(Air(3800, 1800, 0.5, 0.3), 0, 0.6).Cut(0, 1)),
        new("sound_brick_coin", -27, () => Play("glockenspiel", "e6 a6", 0.045, 0.16, 0.5, 5).Cut(0, 0.28)),
        new("sound_brick_chocolate", -25, () => Play("woodblock", "c5", ring: 0.05, force: 0.6, room: 0).With(Glide(320, 180, 0.1), 0.02, 0.8).Cut(0, 0.18)),

        // Pits
        new("sound_pit_rise", -27, () => Glide(180, 330, 0.12).With(Glide(230, 420, 0.12), 0.13).With(Glide(290, 540, 0.13), 0.27).With(Air(500, 1100, 0.5, 0.5), 0, 0.5)),
        new("sound_pit_drain", -23, () => Air(2200, 350, 1, 0.3).With(Glide(520, 130, 0.5), 0.1, 0.5).With(Glide(330, 620, 0.07), 0.72).With(Glide(270, 560, 0.08), 0.86)
            .With(Play("kalimba", "g5 e5 c5 a4 g4", 0.14, 0.3, 0.5), 0, 0.5)),
        new("sound_pit_stone", -19, () => Boom(90, 0.3).With(Play("woodblock", "c4", ring: 0.15, force: 0.9), 0, 0.9).With(Air(3000, 700, 0.4, 0.05), 0.02, 0.9)
            .With(Play("glockenspiel", "e6 c6 e6 c6", 0.09, 0.3, 0.4), 0.12, 0.5)),
        new("sound_pit_bite", -20, () => Glide(240, 90, 0.16, 0.3).With(Play("woodblock", "c4 . g4", 0.07, 0.1, 0.9, 0), 0.08, 1).With(Boom(80, 0.3), 0.1, 0.6)),

        // Props
        new("sound_level_boxing_1", -23, () => Air(300, 1800, 0.32, 0.8).With(Glide(180, 420, 0.28), 0, 0.5)),
        new("sound_level_boxing_2", -18, () => Boom(80, 0.45).With(Play("marimba", "c4+e4 g4 c5", 0.05, 0.4), 0.02, 0.8)),
        new("sound_level_hammer_1", -24, () => Air(350, 1500, 0.55, 0.5).With(Glide(260, 620, 0.4), 0.05, 0.4)),
        new("sound_level_hammer_2", -18, () => Boom(90, 0.35).With(Play("woodblock", "c4", ring: 0.2, force: 0.8), 0, 0.7)
            .With(Play("glockenspiel", "g5 c6 e6", 0.05, 0.5), 0.06, 0.5)),
        new("sound_level_double", -20, () => Glide(380, 760, 0.1).With(Glide(520, 1040, 0.1), 0.1).With(Play("kalimba", "c5 e5 g5 c6", 0.06, 0.5), 0.12, 1.2)),
        new("sound_rocket_fly", -25, () => Air(300, 1400, 1.4, 0.55).With(Glide(260, 700, 1.2), 0, 0.25)),
        new("sound_rocket_boom", -19, () => Boom(70, 0.6).With(Play("marimba", "g3+c4", ring: 0.4), 0, 0.5)),
        new("sound_rocket_big_fly", -23, () => Air(180, 1100, 1.5, 0.6).With(Air(90, 300, 1.5, 0.6), 0, 1.5).With(Glide(160, 520, 1.3), 0, 0.3)),
        new("sound_rocket_big_boom", -17, () => Boom(50, 1).With(Boom(75, 0.5), 0.09, 0.6).With(Play("timpani", "c3", ring: 0.8), 0, 0.6)),
        new("bunny_win", -20, () => Glide(260, 620, 0.16).With(Glide(330, 780, 0.16), 0.16)
            .With(Play("whistle", "c5 e5 g5 . e5 g5", 0.1, 0.18, 0.6), 0.3, 0.6).With(Play("marimba", "c5 e5 g5 . e5 c6", 0.1, 0.5), 0.3)),
    ];
}
