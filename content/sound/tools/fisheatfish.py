"""What is heard in the reef: nine fish with voices of their own, their hunters, and two tunes."""
import numpy as np

from audio import RATE, band, level, room, trim, write_ogg
from effects import A5, A6, C4, C5, C6, C7, D5, D6, E4, E5, E6, E7, G4, G5, G6, air, around, bell, bubble, curve, mix, noise, notes, time, tone, voice, wood, wrapped
from music import render

DANGER = {
    # On tiptoe past somebody with big teeth: more giggle than fear.
    "tempo": 126, "beats": 4,
    "chords": "Am | Am | Dm | Am | Am | Em | Dm | Em",
    "marimba": """
        a4e re c5e re e5e re c5e re | a4e re c5e re e5e d5e c5e re | d5e re f5e re a5e re f5e re | e5e re c5e re a4e re rq
        a4e re c5e re e5e re c5e re | b4e re e5e re g5e re e5e re | f5e e5e d5e re a5e re f5e re | e5e re g5e re b5e re rq""",
    "flute": """
        rw | rw | rw | rh re e5e a5e e5e | rw | rw | rw | rh re b5e e5e b4e""",
    "strum": "..x...x.", "bass": "1.5.1.5.", "drums": {"kick": "x.x.x.x.", "shaker": "oxoxoxox", "block": "...x..x."},
}

GOLD = {
    # Everything glitters, and there isn't much time.
    "tempo": 152, "beats": 4,
    "chords": "C | F | G | C | Am | F | G | G7",
    "marimba": """
        c6e g5e e5e g5e c6e g5e e5e g5e | a5e f5e c5e f5e a5e f5e c5e f5e | b5e g5e d5e g5e b5e g5e d5e g5e | c6e b5e a5e g5e e5e g5e c6q
        e6e c6e a5e c6e e6e c6e a5e c6e | f5e a5e c6e a5e f5e a5e c6e a5e | d6e b5e g5e b5e d6e b5e g5e b5e | f5e g5e a5e b5e d6q b5q""",
    "flute": """
        g5q. c6e e6h | f5q. a5e c6h | g5q. b5e d6h | e6q d6q c6h | a5q. c6e e6h | c6q. a5e f5h | b5q d6q g5q b5q | d6q c6q b5q a5q""",
    "strum": "x.xxx.xx", "bass": "1.1.5.5.", "drums": {"kick": "x...x...", "brush": "..x...x.", "shaker": "xxxxxxxx", "triangle": "x.x.x.x."},
}

# Height of the voice, length of a syllable, and how open its mouth is. Big ones speak slowly.
FISH = {
    "clown": (430, 0.15, 1), "tang": (520, 0.12, 1.1), "puffer": (300, 0.2, 0.8), "angel": (640, 0.16, 1.2), "shark": (235, 0.24, 0.9),
    "unicorn": (580, 0.19, 1.25), "goldfish": (400, 0.17, 1.05), "lantern": (345, 0.21, 0.75), "cowfish": (265, 0.26, 0.85),
}


def syllable(height, seconds, size, rise, seed):
    """A round mouth under water: the sound opens, and a bubble leaves with it."""
    pitch = curve(seconds, (0, height), (seconds * 0.5, height * (1 + rise)), (seconds, height * (1 + rise * 0.7)))
    sung = voice(pitch, ((0, 330 * size, 1400 * size, 2600), (seconds * 0.45, 720 * size, 1700 * size, 2800), (seconds, 400 * size, 1200 * size, 2600)), seed)
    sung = sung * curve(seconds, (0, 0), (0.02, 1), (seconds * 0.7, 0.7), (seconds, 0))
    return mix((0, sung / np.abs(sung).max(), 0.8), (seconds * 0.55, bubble(height * 2.1, 0.09), 0.35))


def says(fish, *steps):
    """Syllables as (height, rise, length) times the fish's own."""
    height, seconds, size = FISH[fish]
    start, parts = 0.0, []
    for number, (up, rise, long) in enumerate(steps):
        parts.append((start, syllable(height * up, seconds * long, size, rise, number), 1))
        start += seconds * long * 1.05
    return room(mix(*parts), 0.2)


# Overjoyed, content, comforting, yummy, and here I am.
MOODS = {
    "wow": ((1, 0.2, 1), (1.26, 0.25, 1), (1.5, 0.35, 1.9)), "good": ((1.1, 0.15, 1), (1.35, 0.2, 1.5)), "oh": ((1.15, -0.12, 1.3), (0.95, 0.12, 1.4)),
    "yum": ((1.05, -0.1, 0.8), (1.35, 0.1, 0.9)), "hey": ((1.2, 0.3, 1.1), (1.6, 0.15, 1.2)),
}


def bite(size):
    """The larger the mouth, the deeper it snaps."""
    t = time(0.16 * size)
    snap = tone((210 / size) * (0.6 + np.exp(-t * 30))) * np.exp(-t * 20 / size)
    teeth = band(noise(0.05, 9), 700, 3200) * np.exp(-time(0.05) * 120)
    return mix((0, snap, 1), (0, teeth, 0.5), (0, wood(760 / size, 0.1, 2), 0.7), (0.14 * size, snap, 0.6), (0.14 * size, wood(620 / size, 0.1, 2), 0.5))


def swim():
    """Fins in water, without end: two strokes in a second."""
    beat = (0.5 - 0.5 * np.cos(2 * np.pi * 2 * time(2))) ** 2
    return around(lambda f: np.exp(-((f - 620) / 320) ** 2), 2, 11) * (0.2 + beat) + wrapped(2, [(0.3, bubble(700, 0.1), 0.9), (1.2, bubble(900, 0.09), 0.7), (1.6, bubble(620, 0.1), 0.6)])


def bone():
    """A little whirl on its way to the score."""
    return wrapped(0.8, [(i * 0.1, wood((C6, D6, E6, G6)[i % 4] * (1 if i < 4 else 1.12), 0.12, 2), 0.8) for i in range(8)])


def danger():
    return mix((0, wood(E4, 0.3, 2), 1), (0, wood(E5, 0.22, 2), 0.7), (0.17, wood(C4 * 1.06, 0.4, 2), 1), (0.17, wood(C5 * 1.06, 0.25, 2), 0.7))


def show():
    return room(mix((0, notes(bubble, 0.05, 420, 520, 640, 780, 940, 1150), 0.8), (0.25, notes(bell, 0.06, C6, E6, G6, C7), 0.5)), 0.25)


def grow():
    climb = [(i * 0.07, wood(f, 0.5), 0.9) for i, f in enumerate((C5, E5, G5, C6, E6, G6))]
    return room(mix(*climb, (0.42, bell(C7, 1.2), 0.4), (0.42, bell(E7, 1), 0.25), (0.42, wood(C5, 0.9), 0.7), (0.42, wood(G5, 0.9), 0.6)), 0.3, 0.4)


def eaten():
    t = time(0.42)
    slide = tone(curve(0.42, (0, 700), (0.3, 240), (0.42, 300))) * np.exp(-t * 4) * np.minimum(1, t * 90)
    return mix((0, slide, 0.7), (0.34, bubble(230, 0.2, 1.4), 1), (0.5, bubble(520, 0.12), 0.5), (0.6, bubble(760, 0.1), 0.4))


def gold():
    climb = [(i * 0.055, bell(f, 0.8), 0.35 + i * 0.05) for i, f in enumerate((C5, E5, G5, A5, C6, E6, G6, A6, C7, E7))]
    wind = air(1.3, 61, curve(1.3, (0, 500), (1, 4200), (1.3, 2500)), 0.35) * curve(1.3, (0, 0), (0.9, 0.12), (1.3, 0))
    return room(mix(*climb, (0, wind, 1), (0.95, wood(C5, 0.9), 0.9), (0.95, wood(G5, 0.9), 0.8), (0.95, bell(C7, 1.3), 0.5)), 0.35, 0.5)


def heart():
    """Five seconds that beat faster and faster."""
    beats, at = [], 0.0
    while at < 4.9:
        beats += [(at, wood(G4, 0.25, 3), 1), (at, wood(G5, 0.15, 3), 0.5), (at + 0.13, wood(E4, 0.25, 3), 0.7), (at + 0.13, wood(E5, 0.15, 3), 0.35)]
        at += 1 - 0.1 * at
    return mix(*beats)


def arrive():
    return mix((0, air(0.9, 71, curve(0.9, (0, 500), (0.5, 1600), (0.9, 600)), 0.5) * np.sin(np.pi * time(0.9) / 0.9) ** 2, 0.5), (0.5, notes(bubble, 0.07, 500, 680, 860), 0.6))


def stars(count, is_golden):
    scale = (C5, E5, G5, C6)
    parts = [(0.3 * (i + 1), mix((0, wood(scale[i], 0.6), 1), (0.02, bell(scale[i] * 2, 0.7), 0.5)), 1) for i in range(count)]
    end = 0.3 * count
    if is_golden:
        parts += [(end + 0.16, notes(wood, 0.09, G5, C6, E6, G6, C7 / 1), 0.8), (end + 0.6, bell(C7, 1.4), 0.5), (end + 0.6, bell(E7, 1.2), 0.3)]
    return room(mix(*parts), 0.3, 0.4)


def crown():
    tune = ((0, G4), (0.15, G4), (0.3, G4), (0.45, C5), (0.85, G4), (1, C5), (1.15, E5), (1.3, G5))
    return room(mix(*((start, wood(f, 0.8), 1) for start, f in tune), *((start, wood(2 * f, 0.6), 0.5) for start, f in tune), (1.3, bell(C7, 1.6), 0.4), (1.3, bell(G6, 1.6), 0.4)), 0.35, 0.5)


def reveal():
    return room(mix((0, notes(bubble, 0.035, *np.linspace(350, 1300, 14)), 0.7), (0.5, notes(bell, 0.08, E6, G6, C7, E7), 0.6), (0.5, wood(C5, 0.9), 0.8), (0.5, wood(E5, 0.9), 0.7)), 0.3, 0.4)


def bubbles_up():
    random = np.random.default_rng(15)
    return mix(*((start, bubble(random.uniform(300, 1200), random.uniform(0.07, 0.16)), random.uniform(0.4, 1)) for start in np.sort(random.uniform(0, 0.9, 26))))


def tick():
    return mix((0, wood(G5, 0.16), 1), (0, wood(G6, 0.1), 0.5))


ONCE = {
    **{f"{fish}_{mood}": (lambda fish=fish, steps=steps: says(fish, *steps), -20 if mood != "yum" else -22) for fish in FISH for mood, steps in MOODS.items()},
    **{f"bite{number}": (lambda size=size: bite(size), -20) for number, size in enumerate((0.7, 0.85, 1.05, 1.3, 1.6), 1)},
    "danger": (danger, -26), "show": (show, -21), "grow": (grow, -18), "eaten": (eaten, -19), "gold": (gold, -17), "heart": (heart, -22), "arrive": (arrive, -22),
    "point1": (lambda: mix((0, wood(G5, 0.3), 1), (0, bell(G6, 0.35), 0.4)), -21), "point2": (lambda: mix((0, wood(C6, 0.3), 1), (0, bell(C7, 0.35), 0.4)), -21),
    "point3": (lambda: mix((0, wood(E6, 0.3), 1), (0, bell(E7, 0.35), 0.4)), -21),
    "star1": (lambda: stars(1, False), -19), "star2": (lambda: stars(2, False), -19), "star3": (lambda: stars(3, False), -19), "star4": (lambda: stars(4, False), -19),
    "allstars3": (lambda: stars(3, True), -18), "allstars4": (lambda: stars(4, True), -18),
    "crown": (crown, -18), "reveal": (reveal, -19), "change": (bubbles_up, -22), "tick": (tick, -20),
}
LOOPS = {"swim": (swim, -34), "bone": (bone, -30)}

if __name__ == "__main__":
    for name, (make, target) in ONCE.items():
        write_ogg(f"fisheatfish/{name}.ogg", level(trim(make()), target), 3)
    for name, (make, target) in LOOPS.items():
        write_ogg(f"fisheatfish/{name}.ogg", level(make(), target), 3)
    for name, song in {"chase": DANGER, "golden": GOLD}.items():
        write_ogg(f"fisheatfish/{name}.ogg", level(render(song), -22), 2)
