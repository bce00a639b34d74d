"""The dressing house: what clothes do, the brush and the foam, and two songs."""
import numpy as np

from audio import band, level, room, trim, write_ogg
from effects import A5, C5, C6, E5, E6, G5, G6, air, bell, bubble, curve, mix, noise, notes, time, tone, voice, wood
from music import render

ROOM = {
    # A sewing room in the afternoon: the needle hops, and the tune takes its time.
    "tempo": 104, "beats": 4,
    "chords": """C | Am | F | G   | C  | Am | F.G | C
                 F | C | Dm | G  | F | C | D7 | G7
                 C | Am | F | G   | C  | Am | F.G | C""",
    "marimba": """
        e5e g5e c6q b5e a5e g5q | a5e g5e e5q c5q e5q | f5q a5e g5e f5e e5e f5q | d5e e5e d5e b4e g4q rq
        e5e g5e c6q b5e a5e g5q | a5e b5e c6q a5q e5q | f5q a5q b5q d6q         | c6h. rq
        rw | re g5e e5e g5e c6q rq | rw | re d5e g5e b5e d6q rq | rw | re g5e e5e g5e c6q rq | rw | re d5e f5e g5e b5q rq
        e5e g5e c6q b5e a5e g5q | a5e g5e e5q c5q e5q | f5q a5e g5e f5e e5e f5q | d5e e5e d5e b4e g4q rq
        e5e g5e c6q b5e a5e g5q | a5e b5e c6q a5q e5q | f5q a5q b5q d6q         | c6h. rq""",
    "flute": """
        rw | rw | rw | rw | rw | rw | rw | rw
        a5h c6q a5q | g5h e5h | f5q a5q d6q a5q | b5h. rq
        a5q. b5e c6q a5q | g5q e5q g5h | f#5q a5q d6q c6q | b5h. rq
        rw | rw | a5w | g5w | e5h g5h | c6h a5h | a5h b5h | c6h. rq""",
    "strum": "x.x.x.xx", "bass": "1...5...", "drums": {"brush": "..x...x.", "shaker": "o.o.o.o.", "block": "x..x..x."},
}

SHOW = {
    # A parade for one: proud steps, and a trumpet's tune on the flute.
    "tempo": 116, "beats": 4,
    "chords": """F | Bb | F | C  | F | Bb | C | F
                 Dm | Am | Bb | F | Gm | Dm | G7 | C7
                 F | Bb | F | C  | F | Bb | C | F""",
    "marimba": """
        f5e a5e c6q a5e c6e f6q | d6e a#5e f5q a#5q d6q | c6e a5e f5q a5q c6q | g5e a5e g5e e5e c5q rq
        f5e a5e c6q a5e c6e f6q | d6e a#5e f5q a#5q d6q | c6q e5e g5e a#5q g5q | f5q a5q f5q rq
        rq d5e f5e a5q rq | rq e5e a5e c6q rq | rq d5e f5e a#5q rq | rq f5e a5e c6q rq
        rq d5e g5e a#5q rq | rq f5e a5e d6q rq | rq d5e f5e b5q rq | c5e e5e g5e a#5e c6q rq
        f5e a5e c6q a5e c6e f6q | d6e a#5e f5q a#5q d6q | c6e a5e f5q a5q c6q | g5e a5e g5e e5e c5q rq
        f5e a5e c6q a5e c6e f6q | d6e a#5e f5q a#5q d6q | c6q e5e g5e a#5q g5q | f5q a5q f5q rq""",
    "flute": """
        rw | rw | rw | rw | rw | rw | rw | rw
        a5q. f5e d5q f5q | e5q c6q a5h | a#5q. a5e f5q a#5q | a5h. rq
        a#5q. a5e g5q a#5q | a5q d6q a5h | b5q g5q b5q d6q | c6h. rq
        c6w | d6h a#5h | a5w | g5h c6h | c6w | d6h f6h | e6h g5h | f5h. rq""",
    "strum": "x.xxx.xx", "bass": "1.5.1.5.", "drums": {"kick": "x...x...", "brush": "..x...x.", "shaker": "xoxoxoxo", "triangle": "x......."},
}


def propeller():
    t = time(1.3)
    beat = 9 + 22 * np.exp(-t * 1.6)
    return air(1.3, 201, curve(1.3, (0, 700), (0.2, 1700), (1.3, 500)), 0.6) * (0.35 + 0.65 * np.maximum(0, np.sin(2 * np.pi * np.cumsum(beat) / 44100))) * np.exp(-t * 1.8) * (1 - np.exp(-t * 60))


def croak():
    def one(pitch, seconds):
        t = time(seconds)
        throat = voice(pitch * curve(seconds, (0, 0.85), (seconds * 0.4, 1.15), (seconds, 0.9)), [(0, 420, 1100, 2300), (seconds, 620, 1300, 2500)], 7)
        return throat * (0.45 + 0.55 * np.sin(2 * np.pi * 34 * t) ** 2) * np.sin(np.pi * t / seconds) ** 0.6
    return mix((0, one(150, 0.2), 0.8), (0.26, one(185, 0.3), 1))


def jingle():
    return room(mix((0, bell(C6 * 1.5, 0.9), 0.8), (0.13, bell(E6 * 1.5, 0.8), 0.6), (0.26, bell(C6 * 1.5, 0.7), 0.45), (0.4, bell(E6 * 1.5, 0.6), 0.3)), 0.2)


def rustle():
    strokes = [(i * 0.13, air(0.2, 210 + i, curve(0.2, (0, 1500), (0.1, 3400), (0.2, 1800)), 0.9) * np.sin(np.pi * time(0.2) / 0.2) ** 2, 1 - i * 0.22) for i in range(3)]
    return mix(*strokes, (0.05, wood(G5, 0.12, 2), 1.2), (0.22, wood(C6, 0.12, 2), 1.2))


def flutter():
    return mix(*((i * 0.085, air(0.13, 220 + i, curve(0.13, (0, 500), (0.04, 1500), (0.13, 450)), 0.7) * np.sin(np.pi * time(0.13) / 0.13) ** 2, 1 - i * 0.09) for i in range(8)))


def rocket():
    t = time(1.2)
    rush = air(1.2, 230, curve(1.2, (0, 260), (0.3, 1500), (0.9, 900), (1.2, 300)), 0.8) * np.sin(np.pi * np.minimum(1, t / 1.2)) ** 0.6
    return mix((0, rush, 0.7), (0, tone(curve(1.2, (0, 200), (0.5, 760), (1.2, 240))) * np.sin(np.pi * t / 1.2) ** 2, 0.3), (1.05, wood(C5, 0.25), 0.6))


def squelch():
    return mix((0, bubble(170, 0.16, 2.4), 1), (0.03, band(noise(0.12, 241), 500, 2200) * np.exp(-time(0.12) * 32), 0.22), (0.12, bubble(360, 0.1, 1.5), 0.6))


def honk():
    def one(pitch, seconds):
        t = time(seconds)
        return sum(np.sin(2 * np.pi * pitch * k * t + k) / k ** 0.8 for k in range(1, 9)) * (1 - np.exp(-t * 90)) * np.exp(-t * 6)
    return room(band(mix((0, one(A5 / 2, 0.18), 1), (0.16, one(E5 / 2, 0.3), 0.9)), 250, 3200), 0.1)


def squeak():
    def one(start, up, seconds):
        t = time(seconds)
        return tone(up * (1 + 0.35 * np.sin(np.pi * t / seconds))) * np.sin(np.pi * t / seconds) ** 0.7
    return mix((0, one(0, 900, 0.11), 0.7), (0.13, one(0, 1150, 0.13), 0.7), (0, wood(G5, 0.1, 2), 0.4))


def brush():
    t = time(0.2)
    return mix((0, air(0.2, 251, curve(0.2, (0, 600), (0.1, 1300), (0.2, 500)), 0.8) * np.sin(np.pi * t / 0.2) ** 2, 0.7), (0.05, bubble(420, 0.09, 1.3), 0.35))


def scrub():
    t = time(0.24)
    random = np.random.default_rng(9)
    foam = [(random.uniform(0, 0.16), bubble(random.uniform(700, 1800), 0.05), random.uniform(0.2, 0.5)) for _ in range(9)]
    return mix((0, air(0.24, 261, curve(0.24, (0, 1800), (0.12, 3600), (0.24, 1600)), 0.9) * np.sin(np.pi * t / 0.24) ** 2, 0.4), *foam)


def camera():
    return mix((0, wood(900, 0.06, 2), 1), (0.03, band(noise(0.05, 271), 1500, 6000) * np.exp(-time(0.05) * 90), 0.5), (0.09, wood(620, 0.07, 2), 0.8), (0.12, notes(bell, 0.05, G6, C6 * 2), 0.25))


ONCE = {
    "propeller": (propeller, -21), "croak": (croak, -20), "bell": (jingle, -21), "rustle": (rustle, -23), "flutter": (flutter, -22), "rocket": (rocket, -20),
    "squelch": (squelch, -19), "honk": (honk, -21), "squeak": (squeak, -22), "brush": (brush, -25), "scrub": (scrub, -23), "camera": (camera, -20),
}

if __name__ == "__main__":
    for name, (make, target) in ONCE.items():
        write_ogg(f"dressing/{name}.ogg", level(trim(make()), target), 4)
    for name, song in {"room": ROOM, "show": SHOW}.items():
        write_ogg(f"dressing/{name}.ogg", level(render(song), -22), 2)
