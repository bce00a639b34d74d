"""Plays the songs through a General MIDI sound font and bends each into a loop without a seam."""
import re
import struct
import subprocess
import tempfile
from pathlib import Path

import numpy as np

from audio import RATE, band, level, read_wave, shelf, write_ogg
from songs import SHAPES, SONGS

FONT = "/usr/share/sounds/sf2/FluidR3_GM.sf2"
TICKS = 480
EIGHTH = TICKS // 2
LENGTHS = {"e": EIGHTH, "q": TICKS, "h": 2 * TICKS, "w": 4 * TICKS}
STEPS = {"c": 0, "c#": 1, "d": 2, "d#": 3, "e": 4, "f": 5, "f#": 6, "g": 7, "g#": 8, "a": 9, "a#": 10, "b": 11}
OPEN_STRINGS = (67, 60, 64, 69)
DRUMS = {"kick": (36, 52), "brush": (38, 72), "shaker": (82, 62), "triangle": (81, 40), "block": (76, 40)}

# channel: program, volume, place from left to right, share sent to the room
PLAYERS = {
    "marimba": (0, 12, 108, 74, 50), "flute": (1, 73, 76, 48, 70), "ukulele": (2, 24, 104, 80, 40),
    "bass": (3, 32, 84, 64, 15), "drums": (9, 40, 116, 58, 30), "bells": (4, 9, 70, 70, 70), "horn": (5, 60, 92, 54, 70),
}
MELODIES = ("marimba", "flute", "bells", "horn")


def melody(text, beats):
    """Yields (tick, key, ticks) and makes sure that every bar is full."""
    tick = 0
    for bar in re.split(r"[|\n]", text):
        start = tick
        for name, octave, length, dot in re.findall(r"([a-gr]#?)(\d?)([ehqw])(\.?)", bar):
            ticks = LENGTHS[length] * (3 if dot else 2) // 2
            if name != "r":
                yield tick, 12 * (int(octave) + 1) + STEPS[name], ticks
            tick += ticks
        if tick - start not in (0, beats * TICKS):
            raise ValueError(f"This bar has {(tick - start) / TICKS} beats, not {beats}: {bar.strip()}")


def chord_at(bar, part, parts):
    names = bar.strip().split(".")
    return names[part * len(names) // parts]


def root(chord):
    """The chord's lowest note and its fifth, where a small bass likes to play."""
    key = STEPS[{"Bb": "a#"}.get(chord[:2], chord[0].lower())]
    return 36 + key if key >= 4 else 48 + key


def arrange(song):
    """All notes as (tick, channel, key, strength, ticks)."""
    beats, notes = song["beats"], []
    for name in filter(song.get, MELODIES):
        channel = PLAYERS[name][0]
        for tick, key, ticks in melody(song[name], beats):
            strong = 84 if tick % (beats * TICKS) == 0 else 78 if tick % TICKS == 0 else 68
            notes.append((tick, channel, key, strong, int(ticks * 0.94)))
    for number, bar in enumerate(re.split(r"[|\n]", song["chords"])):
        for step in range(beats * 2):
            tick = number * beats * TICKS + step * EIGHTH
            chord = chord_at(bar, step, beats * 2)
            strings = [key + int(fret) for key, fret in zip(OPEN_STRINGS, SHAPES[chord])]
            stroke = song["strum"][step]
            if stroke == "x":
                down = step % 2 == 0
                for i, key in enumerate(strings if down else strings[::-1]):
                    notes.append((tick + i * 11, 2, key, 62 - 4 * i if down else 44, int(EIGHTH * 1.5)))
            elif stroke != ".":
                pair = {"1": (1,), "2": (2, 0), "3": (3,)}[stroke]
                notes += [(tick + i * EIGHTH, 2, strings[string], 62 - 8 * i, TICKS * 2) for i, string in enumerate(pair)]
            if song["bass"][step] != ".":
                key = root(chord) + (7 if song["bass"][step] == "5" and "." not in bar else 0)
                notes.append((tick, 3, key if key < 52 else key - 12, 74 if step == 0 else 62, int(TICKS * 1.4)))
            for drum, pattern in song["drums"].items():
                if pattern[step] != ".":
                    key, strength = DRUMS[drum]
                    notes.append((tick, 9, key, strength if pattern[step] == "x" else strength * 2 // 3, EIGHTH))
    return notes


def loosen(notes):
    """Nobody plays like a clock: a few milliseconds and a little strength either way."""
    random = np.random.default_rng(7)
    for tick, channel, key, strength, ticks in sorted(notes):
        yield max(0, tick + int(random.integers(-4, 5))), channel, key, strength + int(random.integers(-5, 6)), ticks


def midi(notes, tempo, end):
    """A standard MIDI file of one track that lasts until the end tick."""
    events = [(0, b"\xff\x51\x03" + struct.pack(">I", 60_000_000 // tempo)[1:])]
    for channel, program, volume, place, echo in PLAYERS.values():
        events.append((0, bytes([0xC0 | channel, program])))
        events += [(0, bytes([0xB0 | channel, control, value])) for control, value in ((7, volume), (10, place), (91, echo), (93, 0))]
    for tick, channel, key, strength, ticks in notes:
        events += [(tick, bytes([0x90 | channel, key, strength])), (tick + ticks, bytes([0x80 | channel, key, 0]))]
    events.append((end, b"\xff\x2f\x00"))
    track, now = b"", 0
    # A note that ends makes way before the same key is struck again.
    for tick, event in sorted(events, key=lambda e: (e[0], (e[1][0] & 0xF0) == 0x90)):
        wait, now = tick - now, tick
        track += bytes([0x80 | wait >> shift & 0x7F for shift in (21, 14, 7) if wait >> shift]) + bytes([wait & 0x7F]) + event
    return b"MThd" + struct.pack(">IHHH", 6, 0, 1, TICKS) + b"MTrk" + struct.pack(">I", len(track)) + track


def render(song):
    """One round of the song; what rings on after its last bar sounds in its first, as when it's played without end."""
    bars = len(re.split(r"[|\n]", song["chords"]))
    ticks = bars * song["beats"] * TICKS
    length = round(ticks / TICKS * 60 / song["tempo"] * RATE)
    with tempfile.TemporaryDirectory() as folder:
        score, sound = Path(folder, "score.mid"), Path(folder, "sound.wav")
        score.write_bytes(midi(loosen(arrange(song)), song["tempo"], ticks + 8 * TICKS))
        subprocess.run(["fluidsynth", "-niq", "-g", "0.5", "-r", str(RATE), "-o", "synth.chorus.active=0",
                        "-o", "synth.reverb.room-size=0.45", "-o", "synth.reverb.level=0.6", "-o", "synth.cpu-cores=1",
                        "-O", "s16", "-T", "wav", "-F", sound, FONT, score], check=True, stdout=subprocess.DEVNULL)
        played, _ = read_wave(sound)
    if song.get("ends"):
        end = length + 3 * RATE // 2
        played = np.concatenate([played, np.zeros((max(0, end - len(played)), 2))])[:end]
        played[length:] *= np.linspace(1, 0, end - length)[:, None] ** 2
        return shelf(band(played, low=45), 5000, -2.5)
    # The filters run over two rounds, so that they too are in the middle of things where the loop begins.
    played = np.concatenate([played, np.zeros((max(0, 2 * length - len(played)), 2))])[:2 * length]
    once = played[:length] + played[length:]
    twice = np.concatenate([once, once])
    return shelf(band(twice, low=45), 5000, -2.5)[length:]


if __name__ == "__main__":
    for name, song in SONGS.items():
        write_ogg(f"music/{name}.ogg", level(render(song), -22), 2)
