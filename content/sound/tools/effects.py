"""Effects from our own wave shapes: wood, bubbles, soft bells and air. Notes keep to C major's five, which suit all our music."""
import numpy as np

from audio import RATE, band, level, room, trim, write_ogg

C4, D4, E4, G4, A4 = 261.63, 293.66, 329.63, 392.0, 440.0
C5, D5, E5, G5, A5 = 2 * C4, 2 * D4, 2 * E4, 2 * G4, 2 * A4
C6, D6, E6, G6, A6 = 2 * C5, 2 * D5, 2 * E5, 2 * G5, 2 * A5
C7, E7 = 2 * C6, 2 * E6


def time(seconds):
    return np.arange(int(seconds * RATE)) / RATE


def noise(seconds, seed):
    return np.random.default_rng(seed).standard_normal(int(seconds * RATE))


def tone(frequency, phase=0.0):
    """A sine whose frequency may change from sample to sample."""
    return np.sin(2 * np.pi * np.cumsum(frequency) / RATE + phase)


def curve(seconds, *points):
    """A smooth line through (time, value) points."""
    times, values = zip(*points)
    return np.interp(time(seconds), times, values)


def mix(*parts):
    """Lays (start, sound, gain) parts over each other."""
    whole = np.zeros(max(int(start * RATE) + len(sound) for start, sound, _ in parts))
    for start, sound, gain in parts:
        whole[int(start * RATE):int(start * RATE) + len(sound)] += sound * gain
    return whole


def wood(frequency, seconds=0.5, soft=1.0):
    """A struck bar of wood: one long tone, two short ones, a touch of the mallet."""
    t = time(seconds)
    bar = sum(gain * np.sin(2 * np.pi * frequency * ratio * t) * np.exp(-t * decay / seconds)
              for ratio, gain, decay in ((1, 1, 6), (3.93, 0.22 / soft, 22), (9.2, 0.06 / soft, 50)) if frequency * ratio < 16000)
    mallet = band(noise(seconds, int(frequency)), 300, 2500) * np.exp(-t * 400) * 0.25
    return bar * (1 - np.exp(-t * 2500)) + mallet


def bell(frequency, seconds=0.9):
    """A small soft bell."""
    t = time(seconds)
    return sum(gain * np.sin(2 * np.pi * frequency * ratio * t) * np.exp(-t * decay / seconds)
               for ratio, gain, decay in ((1, 1, 5), (2.0, 0.3, 8), (2.76, 0.16, 14)) if frequency * ratio < 16000) * (1 - np.exp(-t * 1200))


def bubble(frequency, seconds=0.12, rise=1.2):
    """Air leaving water: a round tone that climbs as it fades."""
    t = time(seconds)
    return tone(frequency * (1 + rise * (t / seconds) ** 1.5)) * np.exp(-t * 5 / seconds) * (1 - np.exp(-t * 900))


def air(seconds, seed, pitch, width=0.5):
    """Noise that passes through a moving window; pitch is a curve in Hz."""
    low = high = 0.0
    result = np.empty(int(seconds * RATE))
    steps = 2 * np.sin(np.pi * pitch / RATE)
    for i, sample in enumerate(noise(seconds, seed)):
        low += steps[i] * high
        high += steps[i] * (sample - low - width * high)
        result[i] = high
    return result


def voice(pitch, vowels, seed):
    """A sung sound: harmonics weighed by mouth shapes, each a (time, first, second, third) resonance."""
    t = np.arange(len(pitch)) / RATE
    times = [v[0] for v in vowels]
    resonances = [np.interp(t, times, [v[i] for v in vowels]) for i in (1, 2, 3)]
    phase = 2 * np.pi * np.cumsum(pitch) / RATE
    result = np.zeros(len(pitch))
    offsets = np.random.default_rng(seed).uniform(0, 6.28, 40)
    for harmonic in range(1, 24):
        frequency = harmonic * pitch
        gain = sum(weight / (1 + ((frequency - centre) / wide) ** 2)
                   for centre, wide, weight in zip(resonances, (110, 160, 240), (1, 0.5, 0.25)))
        result += gain / harmonic ** 0.6 * np.sin(harmonic * phase + offsets[harmonic]) * (frequency < 9000)
    return result


def around(spectrum_shape, seconds, seed):
    """Noise that ends exactly as it begins: made of whole turns only."""
    count = int(seconds * RATE)
    frequencies = np.fft.rfftfreq(count, 1 / RATE)
    phases = np.random.default_rng(seed).uniform(0, 2 * np.pi, len(frequencies))
    wave = np.fft.irfft(spectrum_shape(frequencies) * np.exp(1j * phases), count)
    return wave / wave.std()


def wrapped(seconds, parts):
    """Like mix, but what rings on past the end goes on at the start."""
    whole = np.zeros(int(seconds * RATE))
    for start, sound, gain in parts:
        np.add.at(whole, (int(start * RATE) + np.arange(len(sound))) % len(whole), sound * gain)
    return whole


def click():
    return wood(1175, 0.09, soft=2)


def pop():
    return mix((0, bubble(340, 0.11, 1.9), 1), (0, bubble(1020, 0.08, 1.1), 0.3), (0, band(noise(0.02, 2), 900, 4000) * np.exp(-time(0.02) * 350), 0.25))


def one_bubble():
    return mix((0, bubble(420, 0.14), 1), (0.07, bubble(640, 0.11), 0.5))


def bubbles():
    random = np.random.default_rng(5)
    return mix(*((start, bubble(random.uniform(350, 1100), random.uniform(0.07, 0.14)), random.uniform(0.4, 1))
                 for start in np.sort(random.uniform(0, 1.1, 17) ** 1.15)))


def splash():
    t = time(0.75)
    spray = air(0.75, 8, curve(0.75, (0, 900), (0.05, 2600), (0.75, 700)), 0.9) * (1 - np.exp(-t * 160)) * np.exp(-t * 7)
    random = np.random.default_rng(3)
    drops = [(random.uniform(0.12, 0.65), bubble(random.uniform(500, 1300), 0.08), random.uniform(0.15, 0.4)) for _ in range(12)]
    return mix((0, spray, 0.5), (0, bubble(150, 0.2, 0.9), 0.9), *drops)


def plop():
    return mix((0, bubble(230, 0.18, 1.6), 1), (0.01, band(noise(0.12, 4), 700, 3000) * np.exp(-time(0.12) * 45), 0.1), (0, bubble(920, 0.11, 0.9), 0.3), (0.16, bubble(700, 0.09), 0.35))


def chomp():
    t = time(0.13)
    bite = mix((0, band(noise(0.13, 6), 500, 2600) * np.exp(-t * 48) * (1 + np.sign(np.sin(2 * np.pi * 75 * t))), 0.5),
               (0, tone(90 + 190 * np.exp(-t * 40)) * np.exp(-t * 28), 1.1), (0, wood(620, 0.08, 2), 0.5))
    return mix((0, bite, 1), (0.17, bite, 0.7))


def gulp():
    pitch = curve(0.28, (0, 420), (0.12, 170), (0.2, 250), (0.28, 520))
    return (tone(pitch) + 0.4 * tone(3 * pitch) + 0.25 * tone(5 * pitch)) * curve(0.28, (0, 0), (0.02, 1), (0.12, 0.7), (0.15, 0.25), (0.19, 0.8), (0.28, 0))


def clap(seed):
    t = time(0.09)
    return band(noise(0.09, seed), 800, 2600) * np.exp(-t * 65)


def cheer():
    random = np.random.default_rng(12)
    parts = []
    for child in range(11):
        length = random.uniform(0.85, 1.15)
        height = random.uniform(300, 430)
        pitch = curve(length, (0, height), (0.22, height * 1.38), (0.5, height * 1.3), (length, height * 0.92))
        pitch = pitch * (1 + 0.012 * np.sin(2 * np.pi * random.uniform(5, 6.5) * time(length) + child))
        size = random.uniform(0.94, 1.08)
        yay = voice(pitch, ((0, 330 * size, 2700 * size, 3600), (0.12, 720 * size, 2250 * size, 3300), (length, 520 * size, 2600 * size, 3500)), child)
        parts.append((random.uniform(0, 0.16), yay * curve(length, (0, 0), (0.09, 1), (length - 0.4, 0.8), (length, 0)), 0.4))
    parts += [(start, clap(100 + i), random.uniform(0.4, 0.9)) for i, start in enumerate(np.sort(random.uniform(0.15, 1.75, 46)))]
    party = mix(*parts)
    return room(party * np.interp(np.arange(len(party)) / RATE, (0, 1.1, 1.84), (1, 1, 0.15)), 0.3, 0.5)


def notes(sound, start_gap, *frequencies, **options):
    return mix(*((i * start_gap, sound(f, **options), 1) for i, f in enumerate(frequencies)))


def star():
    return room(mix((0, notes(wood, 0.075, E5, G5, C6), 0.8), (0.15, bell(C7, 0.8), 0.35)), 0.2)


def sparkle():
    random = np.random.default_rng(21)
    return room(mix(*((i * 0.055 + random.uniform(0, 0.015), bell(f, 0.5), 0.9 - i * 0.06) for i, f in enumerate((E7, C7, A6, C7, G6, A6, E6, G6, C6)))), 0.25)


def magic():
    climb = [(i * 0.05, bell(f, 0.7), 0.5 + i * 0.04) for i, f in enumerate((C5, E5, G5, A5, C6, D6, E6, G6, A6, C7))]
    shimmer = air(0.8, 31, curve(0.8, (0, 1500), (0.8, 5200)), 0.25) * curve(0.8, (0, 0), (0.5, 0.05), (0.8, 0))
    return room(mix(*climb, (0, shimmer, 1)), 0.3, 0.4)


def coin():
    return mix((0, bell(G5, 0.25), 0.7), (0, wood(G6, 0.1), 0.3), (0.06, bell(D6, 0.55), 1))


def heart():
    return room(mix((0, wood(C5, 0.5, 3), 1), (0.13, wood(E5, 0.6, 3), 1), (0.13, bell(E6, 0.6), 0.15)), 0.2)


def countdown():
    return wood(C5, 0.35)


def countdown_go():
    return room(mix((0, wood(C6, 0.7), 1), (0, wood(G5, 0.7), 0.6), (0, bell(E6, 0.7), 0.3)), 0.2)


def whoosh():
    body = air(0.5, 41, curve(0.5, (0, 350), (0.24, 1700), (0.5, 450)), 0.45)
    return body * np.sin(np.pi * time(0.5) / 0.5) ** 2


def boing():
    t = time(0.6)
    pitch = (150 + 170 * t / 0.6) * (1 + 0.28 * np.exp(-t * 5) * np.sin(2 * np.pi * 13 * t))
    spring = 0.35 * tone(5 * pitch) + 0.2 * tone(7 * pitch)
    return (tone(pitch) + 0.4 * tone(2 * pitch) + 0.25 * tone(3 * pitch) + spring * np.exp(-t * 4)) * np.exp(-t * 6) * (1 - np.exp(-t * 500))


def engine():
    # Whole numbers of turns in one second, so that it can run for ever.
    t = time(1)
    stroke = (t * 24) % 1
    putter = np.exp(-stroke * 7) * (1 - np.exp(-stroke * 60)) * (1 + 0.25 * np.cos(2 * np.pi * 12 * t))
    body = np.sin(2 * np.pi * 96 * t) + 0.6 * np.sin(2 * np.pi * 144 * t) + 0.35 * np.sin(2 * np.pi * 240 * t) + 0.2 * np.sin(2 * np.pi * 432 * t)
    rattle = 0.42 * np.sin(2 * np.pi * 768 * t) + 0.28 * np.sin(2 * np.pi * 1104 * t)
    breath = around(lambda f: np.exp(-((f - 420) / 260) ** 2), 1, 44)
    sound = putter * (body + rattle + 0.3 * breath)
    return sound - sound.mean()


def horn():
    def reed(seconds):
        t = time(seconds)
        sound = sum(sum(np.sin(2 * np.pi * f * k * t) / k ** 1.3 for k in range(1, 9)) for f in (A4 * 0.7937, A4))
        return band(sound, high=2600) * np.minimum(1, t * 60) * np.minimum(1, (seconds - t) * 30)
    return room(mix((0, reed(0.13), 1), (0.19, reed(0.26), 1)), 0.15)


def win():
    tune = ((0, G4), (0.12, C5), (0.24, E5), (0.36, G5), (0.6, E5), (0.72, C6))
    parts = [(start, wood(f, 0.8), 1) for start, f in tune] + [(start, wood(f / 2, 0.7, 2), 0.5) for start, f in tune[::3]]
    return room(mix(*parts, (0.72, wood(G5, 0.9), 0.6), (0.72, wood(E5, 0.9), 0.6), (0.74, bell(C7, 1.1), 0.3), (0.84, bell(E7, 1), 0.2)), 0.3, 0.4)


def oops():
    def slide(start):
        t = time(0.24)
        return tone(start * (1 - 0.22 * (t / 0.24) ** 2)) * np.exp(-t * 9) * np.minimum(1, t * 200)
    return mix((0, slide(E5), 1), (0, wood(E5, 0.2), 0.4), (0.19, slide(C5), 1), (0.19, wood(C5, 0.2), 0.4))


def fail():
    # Falls, then looks up again: losing is no tragedy.
    return room(mix(*((i * 0.17, wood(f, 0.6), 1) for i, f in enumerate((G4, E4, D4))), *((i * 0.17, wood(2 * f, 0.4), 0.35) for i, f in enumerate((G4, E4, D4))), (0.62, wood(E4, 0.5, 2), 0.6), (0.76, wood(G4, 0.8, 2), 0.7)), 0.25)


def page():
    rustle = air(0.34, 51, curve(0.34, (0, 1100), (0.2, 3600), (0.34, 1800)), 0.8)
    flutter = 0.7 + 0.3 * np.sin(2 * np.pi * 34 * time(0.34))
    return mix((0, rustle * flutter * curve(0.34, (0, 0), (0.16, 1), (0.24, 0.5), (0.34, 0)), 0.35), (0.25, tone(np.full(2600, 190.0)) * np.exp(-np.arange(2600) / 500), 0.35))


def drum_roll():
    def stroke(seed, pitch=150):
        t = time(0.16)
        return tone(pitch * (1 + 0.5 * np.exp(-t * 60))) * np.exp(-t * 30) + band(noise(0.16, seed), 400, 3200) * np.exp(-t * 40) * 0.35
    beats = np.arange(0, 1.3, 0.052)
    roll = [(start + 0.004 * (i % 2), stroke(60 + i), 0.25 + 0.5 * start / 1.3) for i, start in enumerate(beats)]
    return room(mix(*roll, (1.42, stroke(99, 105), 1.4), (1.42, wood(C5, 0.5), 0.7), (1.42, wood(G5, 0.5), 0.5)), 0.2)


def water():
    random = np.random.default_rng(71)
    swell = 1 + 0.3 * np.sin(2 * np.pi * time(6) / 3) + 0.2 * np.sin(2 * np.pi * time(6) / 2 + 1)
    flow = around(lambda f: np.sqrt(f) / (1 + (f / 500) ** 2), 6, 70) * swell
    drops = [(random.uniform(0, 6), bubble(random.uniform(300, 900), random.uniform(0.06, 0.15), 0.7), random.uniform(0.3, 1.1)) for _ in range(90)]
    return 0.5 * flow + wrapped(6, drops)


def footstep():
    t = time(0.13)
    return mix((0, tone(95 + 80 * np.exp(-t * 60)) * np.exp(-t * 34), 1), (0.008, band(noise(0.13, 81), 350, 1800) * np.exp(-t * 55), 0.3), (0, wood(330, 0.08, 2), 0.3), (0, wood(830, 0.06, 2), 0.6))


def bump():
    t = time(0.3)
    return mix((0, tone(80 + 130 * np.exp(-t * 30)) * np.exp(-t * 15), 1), (0, wood(G4 / 2, 0.25, 2), 0.6), (0, wood(G5, 0.16, 2), 0.7), (0.02, band(noise(0.3, 83), high=900) * np.exp(-t * 30), 0.4))


def reel():
    # Twelve ticks in half a second: it goes on as long as the line comes in.
    return wrapped(0.5, [(i / 24, wood(900 if i % 3 else 1080, 0.05, 2), 1 if i % 3 else 1.2) for i in range(12)])


def firework():
    t = time(0.5)
    random = np.random.default_rng(91)
    climb = tone(curve(0.5, (0, 500), (0.5, 1500))) * np.sin(np.pi * t / 0.5) ** 2
    thump = tone(70 + 130 * np.exp(-t * 25)) * np.exp(-t * 10)
    sparks = [(0.55 + random.uniform(0, 0.8) ** 1.4, bell(random.choice((C6, E6, G6, A6, C7, E7)), 0.35), random.uniform(0.1, 0.3)) for _ in range(22)]
    return room(mix((0, climb, 0.2), (0.5, thump, 1.1), (0.5, band(noise(0.5, 92), 300, 2200) * np.exp(-t * 12), 0.35), *sparks), 0.3, 0.4)


def unlock():
    return room(mix((0, wood(700, 0.07, 2), 0.8), (0.09, wood(950, 0.07, 2), 0.9), (0.2, notes(bell, 0.07, C6, G6), 0.6)), 0.2)


def hint():
    return room(mix((0, bell(G5, 0.6), 0.8), (0.16, bell(C6, 0.8), 0.8)), 0.25)


# Loudness in decibels: what happens all the time stays behind what is worth a party, and applause behind the voices (-17).
ONCE = {
    "click": (click, -25), "pop": (pop, -20), "bubble": (one_bubble, -22), "bubbles": (bubbles, -21), "splash": (splash, -19),
    "plop": (plop, -20), "chomp": (chomp, -19), "gulp": (gulp, -21), "cheer": (cheer, -23), "star": (star, -19),
    "sparkle": (sparkle, -22), "magic": (magic, -20), "coin": (coin, -21), "heart": (heart, -20), "countdown": (countdown, -19),
    "countdown_go": (countdown_go, -18), "whoosh": (whoosh, -22), "boing": (boing, -19), "horn": (horn, -20), "win": (win, -17),
    "oops": (oops, -20), "fail": (fail, -20), "page": (page, -23), "drum_roll": (drum_roll, -19), "footstep": (footstep, -25),
    "bump": (bump, -20), "firework": (firework, -18), "unlock": (unlock, -20), "hint": (hint, -22),
}
LOOPS = {"engine": (engine, -25), "water": (water, -28), "reel": (reel, -24)}

if __name__ == "__main__":
    for name, (make, target) in ONCE.items():
        write_ogg(f"effects/{name}.ogg", level(trim(make()), target), 4)
    for name, (make, target) in LOOPS.items():
        # The seam lies between two strokes, where it's quietest.
        write_ogg(f"effects/{name}.ogg", level(np.roll(make(), RATE // 50), target), 4)
