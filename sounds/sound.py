"""What songs and effects share: loudness, tone, and writing an Ogg Vorbis file."""
import os
import subprocess
import wave

import numpy as np

RATE = 48000
FOLDER = os.path.join(os.path.dirname(os.path.abspath(__file__)), "../content/sounds")


def weigh(samples):
    """The ear's weighting for loudness (ITU-R BS.1770): highs count more, the lowest basses hardly."""
    spectrum = np.fft.rfft(samples, axis=0)
    z = np.exp(-2j * np.pi * np.arange(len(spectrum)) / len(samples))
    shelf = (1.53512485958697 - 2.69169618940638 * z + 1.19839281085285 * z**2) / (1 - 1.69065929318241 * z + 0.73248077421585 * z**2)
    high = (1 - 2 * z + z**2) / (1 - 1.99004745483398 * z + 0.99007225036621 * z**2)
    gain = np.abs(shelf * high)
    return np.fft.irfft((spectrum.T * gain).T, len(samples), axis=0)


def powers(samples, seconds):
    """The power of each piece of so many seconds, four pieces overlapping; one channel counts as two."""
    heard = weigh(samples)
    power = heard**2 * 2 if heard.ndim == 1 else (heard**2).sum(axis=1)
    length = int(seconds * RATE)
    total = np.concatenate(([0], np.cumsum(np.pad(power, (0, max(0, length - len(power)))))))
    starts = np.arange(0, len(total) - length, length // 4)
    return (total[starts + length] - total[starts]) / length + 1e-12


def loudness(samples):
    """LUFS of the whole; silent parts don't count."""
    pieces = powers(samples, 0.4)
    pieces = pieces[-0.691 + 10 * np.log10(pieces) > -70]
    pieces = pieces[pieces > pieces.mean() / 10]
    return -0.691 + 10 * np.log10(pieces.mean())


def loudest(samples, seconds):
    return -0.691 + 10 * np.log10(powers(samples, seconds).max())


def shape(samples, tone):
    """tone: pairs of (Hz, dB), joined by lines; more or less of these parts of the sound."""
    if not tone:
        return samples
    hertz = np.fft.rfftfreq(len(samples), 1 / RATE)
    gain = 10 ** (np.interp(np.log2(hertz + 1), [np.log2(point[0]) for point in tone], [point[1] for point in tone]) / 20)
    return np.fft.irfft((np.fft.rfft(samples, axis=0).T * gain).T, len(samples), axis=0)


def fade_out(samples, seconds):
    count = min(len(samples), int(seconds * RATE))
    samples = samples.copy()
    samples[-count:] = (samples[-count:].T * np.cos(np.linspace(0, np.pi / 2, count)) ** 2).T
    return samples


def write(name, samples, level=None, tone=(), piece=None, peak=None):
    """Sets the loudness, of the whole or of the loudest piece of so many seconds, or else only the highest peak, and writes the file."""
    samples = shape(samples, tone)
    if peak is None:
        samples = samples * 10 ** ((level - (loudest(samples, piece) if piece else loudness(samples))) / 20)
        samples /= max(1, np.abs(samples).max() / 0.89)
    else:
        samples = samples / np.abs(samples).max() * 10 ** (peak / 20)
    path = os.path.join(FOLDER, name + ".ogg")
    with subprocess.Popen(["oggenc", "-Q", "-q", "3", "--serial", "1", "-o", path, "-"], stdin=subprocess.PIPE) as encoder:
        with wave.open(encoder.stdin, "wb") as file:
            file.setnchannels(1 if samples.ndim == 1 else samples.shape[1])
            file.setsampwidth(2)
            file.setframerate(RATE)
            file.setnframes(len(samples))
            file.writeframesraw((np.clip(samples, -1, 1) * 32767).round().astype("<i2").tobytes())
    print(f"{name}: {len(samples) / RATE:.2f} s, {loudness(samples):.1f} LUFS, peak {20 * np.log10(np.abs(samples).max()):.1f} dB")
