"""The lane runner's own sounds and its tune."""
import numpy as np

from audio import RATE, band, level, room, trim, write_ogg
from effects import A4, A5, A6, C4, C5, C6, C7, D5, D6, E4, E5, E6, E7, G4, G5, G6, air, around, bell, bubble, curve, mix, noise, notes, time, tone, wood
from music import render

FESTIVAL = {
    # On the way to the party: always half a step ahead of itself.
    "tempo": 132, "beats": 4,
    "chords": """G | C | D | G  | Em | C | D   | D7
                 C | D | Bm | Em | C | G | Am7 | D7
                 G | C | D | G  | Em | C | D7  | G""",
    "marimba": """
        d5e g5e b5q a5e b5e g5q | e5e g5e c6q b5e a5e g5q | a5e b5e d6q b5e a5e f#5q | g5e a5e b5e d6e b5h
        b5e g5e e5q g5e b5e g5q | c6e b5e a5q g5e e5e g5q | a5e f#5e d5q a5e b5e a5q | d6e b5e a5e f#5e d5h
        c5e e5e g5e e5e c5e e5e g5e e5e | d5e f#5e a5e f#5e d5e f#5e a5e f#5e | d5e f#5e b5e f#5e d5e f#5e b5e f#5e | e5e g5e b5e g5e e5e g5e b5e g5e
        c5e e5e g5e e5e c5e e5e g5e e5e | d5e g5e b5e g5e d5e g5e b5e g5e | c5e e5e a5e e5e c5e e5e a5e e5e | d5e f#5e a5e c6e a5q d6q
        d5e g5e b5q a5e b5e g5q | e5e g5e c6q b5e a5e g5q | a5e b5e d6q b5e a5e f#5q | g5e a5e b5e d6e b5h
        b5e g5e e5q g5e b5e g5q | c6e b5e a5q g5e e5e c5q | d5e f#5e a5q c6e a5e f#5q | g5q b5q g5q rq""",
    "flute": """
        rw | rw | rw | rw | rw | rw | rw | rh rq b5e d6e
        e6q d6e c6e b5q g5q | a5q b5e a5e f#5q d5q | f#5q. g5e a5q b5q | g5h. b5q
        c6q b5e a5e g5q e5q | d5q g5q b5q d6q | c6q. b5e a5q g5q | a5h. rq
        b5w | c6h g5h | a5h f#5h | g5h. rq | g5h b5h | c6h e6h | d6h a5h | b5h. rq""",
    "strum": "x.xx.xxx", "bass": "1..51.5.", "drums": {"kick": "x..xx...", "brush": "..x...x.", "shaker": "xoxoxoxo", "block": "......x."},
}


def wind():
    swell = 1 + 0.35 * np.sin(2 * np.pi * time(4) / 4) + 0.2 * np.sin(2 * np.pi * time(4) / 2 + 1)
    return around(lambda f: np.exp(-((f - 620) / 420) ** 2) + 0.5 * np.exp(-((f - 1500) / 500) ** 2), 4, 101) * swell


def putter(rate, body, breath, seed):
    """A motor that runs for ever: so many strokes in its one second."""
    t = time(1)
    stroke = (t * rate) % 1
    sound = np.exp(-stroke * 6) * (1 - np.exp(-stroke * 50)) * (sum(gain * np.sin(2 * np.pi * f * t) for f, gain in body) + breath * around(lambda f: np.exp(-((f - 700) / 400) ** 2), 1, seed))
    return sound - sound.mean()


def roadster():
    return putter(20, ((160, 1), (320, 0.7), (640, 0.5), (960, 0.25)), 0.3, 111)


def truck():
    return putter(12, ((96, 1), (192, 0.8), (384, 0.6), (768, 0.35)), 0.5, 112)


def racer():
    t = time(1)
    wobble = 0.15 * np.sin(2 * np.pi * 8 * t)
    return sum(gain * np.sin(2 * np.pi * f * t + k * wobble) for k, (f, gain) in enumerate(((220, 1), (440, 0.7), (660, 0.45), (1320, 0.25)), 1)) * (1 + 0.25 * np.sin(2 * np.pi * 30 * t))


def train():
    def whistle(seconds):
        t = time(seconds)
        steam = sum(np.sin(2 * np.pi * f * t * (1 + 0.004 * np.sin(2 * np.pi * 6 * t))) for f in (A5 * 0.84, A5, A5 * 1.26))
        return steam * np.minimum(1, t * 25) * np.minimum(1, (seconds - t) * 12) + air(seconds, 121, np.full(int(seconds * RATE), 2500.0), 0.8) * 0.15
    return room(mix((0, whistle(0.28), 1), (0.36, whistle(0.6), 1)), 0.3, 0.4)


def birds():
    random = np.random.default_rng(131)
    parts = []
    for i in range(9):
        length = random.uniform(0.07, 0.13)
        t = time(length)
        low = random.uniform(1700, 2500)
        parts.append((i * 0.11 + random.uniform(0, 0.05), tone(low * (1 + 0.5 * np.sin(np.pi * t / length))) * np.sin(np.pi * t / length), random.uniform(0.4, 1)))
    flutter = air(0.9, 132, curve(0.9, (0, 900), (0.9, 1900)), 0.9) * (0.6 + 0.4 * np.sin(2 * np.pi * 14 * time(0.9))) * np.sin(np.pi * time(0.9) / 0.9)
    return room(mix((0, flutter, 0.25), *parts), 0.25)


def opening():
    tune = ((0, G4), (0.18, C5), (0.36, E5), (0.54, G5), (0.9, E5), (1.08, G5), (1.26, C6), (1.8, G5), (1.98, C6), (2.16, E6))
    return room(mix(*((start, wood(f, 0.8), 1) for start, f in tune), *((start, wood(f / 2, 0.7, 2), 0.5) for start, f in tune[::3]), (2.16, bell(C7, 1.2), 0.3)), 0.3, 0.4)


def countdown():
    """Three, two, one, go: a second apart, and the last one is the start."""
    ticks = [(1.5 + i, mix((0, wood(C5, 0.4), 1), (0, bell(C6, 0.4), 0.3)), 0.8) for i in range(3)]
    return room(mix((0, notes(wood, 0.12, G4, C5, E5), 0.5), *ticks, (4.5, mix((0, wood(C6, 0.8), 1), (0, wood(G5, 0.8), 0.7), (0, wood(E5, 0.8), 0.6), (0, bell(E6, 0.9), 0.4)), 1.1)), 0.2)


def boost():
    t = time(0.95)
    rush = air(0.95, 141, curve(0.95, (0, 400), (0.3, 2800), (0.95, 900)), 0.5) * np.sin(np.pi * np.minimum(1, t / 0.95)) ** 0.7
    return mix((0, rush, 0.8), (0, notes(wood, 0.055, C5, E5, G5, C6, E6), 0.5), (0.3, bell(G6, 0.6), 0.2))


def gate():
    climb = [(i * 0.045, bell(f, 0.6), 0.5) for i, f in enumerate((C5, E5, G5, C6, E6, G6, C7))]
    return room(mix(*climb, (0.4, notes(wood, 0.09, G5, C6, E6), 0.8), (0.45, bubble(500, 0.2), 0.5), (0.62, bell(E7, 0.9), 0.3)), 0.3, 0.4)


ONCE = {
    "train": (train, -20), "birds": (birds, -22), "opening": (opening, -19), "countdown": (countdown, -19), "boost": (boost, -20), "gate": (gate, -18),
}
LOOPS = {"wind": (wind, -27), "roadster": (roadster, -28), "truck": (truck, -28), "racer": (racer, -29)}

if __name__ == "__main__":
    for name, (make, target) in ONCE.items():
        write_ogg(f"runner/{name}.ogg", level(trim(make()), target), 4)
    for name, (make, target) in LOOPS.items():
        write_ogg(f"runner/{name}.ogg", level(make(), target), 4)
    write_ogg("runner/festival.ogg", level(render(FESTIVAL), -22), 2)
