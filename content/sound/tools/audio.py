"""What all the sound makers share: samples in, evenly loud .ogg files out."""
import subprocess
import wave
import zlib
from pathlib import Path

import numpy as np
from scipy import signal

RATE = 44100
HOME = Path(__file__).resolve().parent.parent
# Vorbis may overshoot the samples that it was given, so they stay clear of full scale.
CEILING = 10 ** (-2.5 / 20)


def read_wave(path):
    """Samples from -1 to 1, one column for each channel of a stereo file, and the rate."""
    with wave.open(str(path)) as file:
        samples = np.frombuffer(file.readframes(file.getnframes()), "<i2") / 32768
        channels = file.getnchannels()
        return (samples.reshape(-1, channels) if channels > 1 else samples), file.getframerate()


def write_ogg(path, samples, quality):
    """Encodes 16-bit samples. The stream's serial number comes from its name, so that the bytes stay the same."""
    path = HOME / path
    path.parent.mkdir(parents=True, exist_ok=True)
    channels = 1 if samples.ndim == 1 else samples.shape[1]
    subprocess.run(
        ["oggenc", "-Q", "-r", "-B", "16", "-C", str(channels), "-R", str(RATE), "-q", str(quality),
         "-s", str(zlib.crc32(path.name.encode()) & 0x7FFFFFFF), "-o", str(path), "-"],
        input=np.round(samples * 32767).astype("<i2").tobytes(), check=True)


def band(x, low=None, high=None, order=2):
    """Keeps what lies between two frequencies; either may be left open."""
    if low and high:
        shape = signal.butter(order, [low, high], "bandpass", fs=RATE, output="sos")
    else:
        shape = signal.butter(order, low or high, "highpass" if low else "lowpass", fs=RATE, output="sos")
    return signal.sosfilt(shape, x, axis=0)


def shelf(x, frequency, decibels, high=True):
    """Lifts or lowers everything above (or below) a frequency."""
    side = band(x, low=frequency, order=1) if high else band(x, high=frequency, order=1)
    return x + (10 ** (decibels / 20) - 1) * side


def loudness(x, window=0.2):
    """The loudest moment as an ear weighs it, in decibels below full scale."""
    heard = shelf(band(x, low=60), 1700, 4)
    power = heard ** 2 if heard.ndim == 1 else (heard ** 2).sum(axis=1)
    length = int(window * RATE)
    sums = np.cumsum(np.concatenate([np.zeros(length), power, np.zeros(length)]))
    return 10 * np.log10((sums[length:] - sums[:-length]).max() / length + 1e-12)


def level(x, target):
    """Brings the loudest moment to a target, as far as the peaks allow."""
    x = x * 10 ** ((target - loudness(x)) / 20)
    return x * min(1, CEILING / np.abs(x).max())


def trim(x, threshold=0.002, lead=0.004, tail=0.03):
    """Cuts silence at both ends and fades what remains, so that nothing clicks."""
    heard = np.flatnonzero(np.abs(x) > threshold * np.abs(x).max())
    before = int(lead * RATE)
    x = np.concatenate([np.zeros(before), x[:heard[-1] + int(tail * RATE)]])[heard[0]:]
    rise, fall = int(0.002 * RATE), min(len(x) // 3, int(0.04 * RATE))
    x[:rise] *= np.linspace(0, 1, rise)
    x[-fall:] *= np.linspace(1, 0, fall) ** 2
    return x


def room(x, wet, seconds=0.25, seed=1):
    """A small room with soft walls: takes the dryness off."""
    t = np.arange(int(seconds * RATE)) / RATE
    echo = band(np.random.default_rng(seed).standard_normal(len(t)) * np.exp(-t * 7 / seconds), 250, 4500, 1)
    echo[:int(0.006 * RATE)] = 0
    echo /= np.sqrt((echo ** 2).sum())
    tail = signal.fftconvolve(x, echo) * wet
    tail[:len(x)] += x
    return tail
