"""Balls, cue, cushion and pocket, and the sounds of buttons, coins and stars: struck things, whose tones die away one by one.
`python3 table.py ball_1 coin` makes only these two. Times are in seconds, pitches in Hz."""
import sys

import numpy as np

import sound

ECHOES = ((0.0071, 0.62), (0.0113, -0.5), (0.0179, 0.42), (0.0237, -0.33), (0.0311, 0.26), (0.0419, 0.18))
BELL = ((1, 1, 1), (2, 0.36, 0.6), (3.01, 0.16, 0.35), (4.2, 0.08, 0.2))  # pitch, force and time, as shares of the first tone's
PLATE = ((1, 1, 1), (2.003, 0.3, 0.7), (2.76, 0.34, 0.55), (5.4, 0.14, 0.3))


class Clip:
    def __init__(self, seconds):
        self.samples = np.zeros(int(seconds * sound.RATE))
        self.chance = np.random.default_rng(7)

    def tone(self, start, pitch, force, time, attack=0.0002, glide=1.0):
        """time: until it is 60 dB softer. glide: the share of its pitch that it ends with."""
        first = int(start * sound.RATE)
        t = np.arange(min(len(self.samples) - first, int(time * 1.3 * sound.RATE))) / sound.RATE
        turn = 2 * np.pi * np.cumsum(pitch * glide ** np.minimum(1, t / time * 3)) / sound.RATE
        self.samples[first:first + len(t)] += force * np.sin(turn) * np.exp(-6.91 / time * t) * np.minimum(1, t / attack)
        return self

    def tones(self, start, pitch, force, time, parts, attack=0.001):
        for share, strength, length in parts:
            self.tone(start, pitch * share, force * strength, time * length, attack)
        return self

    def noise(self, start, low, high, force, time, attack=0.0002, rough=0.0):
        """Noise between two pitches. rough: how much it rattles, as a ball that rolls off."""
        first = int(start * sound.RATE)
        t = np.arange(min(len(self.samples) - first, int(time * 1.2 * sound.RATE))) / sound.RATE
        samples = self.chance.uniform(-1, 1, len(t))
        for cut in (high, high):
            samples = follow(samples, 1 - np.exp(-2 * np.pi * cut / sound.RATE))
        for cut in (low, low):
            samples = samples - follow(samples, 1 - np.exp(-2 * np.pi * cut / sound.RATE))
        samples *= np.exp(-6.91 / time * t) * np.minimum(1, t / attack)
        if rough:
            samples *= 1 - rough + 3 * rough * follow(np.where(self.chance.random(len(t)) < 0.02, 1.6, 0.2), 0.004)
        self.samples[first:first + len(t)] += force * samples
        return self

    def room(self, amount=0.16):
        """A few early echoes: the sound stands in a room instead of in the loudspeaker."""
        dry = self.samples.copy()
        for delay, force in ECHOES:
            late = int(delay * sound.RATE)
            self.samples[late:] += amount * force * follow(dry[:len(dry) - late], 0.35)
        return self


def follow(samples, share):
    """Each sample goes this share of the way from the last one's place: highs are lost."""
    place, followed = 0.0, np.empty(len(samples))
    for number, sample in enumerate(samples):
        place += share * (sample - place)
        followed[number] = place
    return followed


def ball(hard):
    """The touch lasts a third of a millisecond: its force lies at 2 to 8 kHz. A harder one is brighter, not only louder."""
    clip = Clip(0.16).tone(0, 2310 + 270 * hard, 0.9, 0.03, 0.00012).tone(0, 3780, 0.55 + 0.3 * hard, 0.022).tone(0, 5240, 0.25 + 0.5 * hard, 0.016)
    clip.tone(0, 7450, 0.08 + 0.42 * hard, 0.011).tone(0, 1180, 0.3, 0.028).tone(0, 210, 0.22, 0.06, 0.001)
    return clip.noise(0, 2500, 9000, 0.5 * hard, 0.006).room(0.14)


def cue():
    """Leather and maple."""
    clip = Clip(0.25).tone(0, 640, 0.8, 0.045).tone(0, 1130, 0.6, 0.03).tone(0, 1900, 0.35, 0.018).tone(0, 170, 0.6, 0.08, 0.0008)
    return clip.noise(0, 800, 4000, 0.8, 0.012).room()


def cushion():
    """Rubber gives way slowly, and cloth takes the highs."""
    clip = Clip(0.35).tone(0, 118, 0.62, 0.15, 0.003, 0.82).tone(0, 214, 0.75, 0.095, 0.002, 0.9).tone(0, 395, 0.62, 0.062, 0.0015)
    return clip.tone(0, 670, 0.34, 0.038, 0.001).noise(0, 350, 2200, 2.6, 0.045, 0.001).room(0.1)


def pocket():
    """A thump on leather, two knocks against wood, and the ball rolls off."""
    clip = Clip(1).tone(0, 132, 0.6, 0.13, 0.002, 0.8).tone(0, 260, 0.55, 0.09, 0.002).noise(0, 300, 1800, 2.4, 0.05, 0.001)
    clip.tone(0.085, 470, 0.72, 0.07).tone(0.085, 930, 0.52, 0.042).tone(0.085, 1580, 0.3, 0.026).noise(0.085, 800, 4000, 0.9, 0.012)
    clip.tone(0.165, 430, 0.42, 0.062).tone(0.165, 860, 0.3, 0.036).tone(0.165, 1490, 0.16, 0.02).noise(0.165, 800, 3600, 0.5, 0.01)
    return clip.noise(0.2, 220, 900, 1.7, 0.75, 0.05, 0.75).room(0.2)


def coin():
    """Two short tones of metal, a fourth apart."""
    clip = Clip(0.75).tones(0, 1976, 1, 0.16, PLATE, 0.0006).tones(0.075, 2637, 1, 0.62, PLATE, 0.0006)
    return clip.noise(0, 5000, 12000, 0.15, 0.01).room(0.1)


def star(top):
    """A bell, with a quick run up to it and a glitter behind."""
    clip = Clip(1.3)
    for number, share in enumerate((0.5, 0.667, 0.75, 1)):
        clip.tones(number * 0.042, top * share, 1 if share == 1 else 0.35, 1.15 if share == 1 else 0.25, BELL)
    for number, share in enumerate((2, 3, 2.5, 4, 3, 5, 4, 6, 5)):
        clip.tones(0.17 + number * 0.043, top * share, 0.085 * (1 - number / 11), 0.22, BELL)
    return clip.room(0.2)


SOUNDS = {  # What sounds, the highest peak in dB, and how long it fades out.
    "ball_1": (lambda: ball(1 / 3), -6.5, 0.01), "ball_2": (lambda: ball(2 / 3), -4, 0.01), "ball_3": (lambda: ball(1), -1.5, 0.01),
    "cue": (cue, -4, 0.01), "cushion": (cushion, -6, 0.01), "pocket": (pocket, -4, 0.05), "coin": (coin, -9, 0.03),
    "tap": (lambda: Clip(0.1).tone(0, 620, 1, 0.055, 0.0015, 1.7).tone(0, 1240, 0.25, 0.03, 0.001, 1.6).noise(0, 1500, 6000, 0.25, 0.006), -10, 0.01),
    "close": (lambda: Clip(0.16).tone(0, 880, 0.9, 0.09, 0.002, 0.62).tone(0, 440, 0.5, 0.1, 0.002, 0.62), -11, 0.01),
    "swoosh": (lambda: Clip(0.35).noise(0, 500, 3200, 1, 0.32, 0.11).tone(0, 300, 0.12, 0.3, 0.1, 2.6), -13, 0.05),
    "star_1": (lambda: star(1046.5), -8, 0.05), "star_2": (lambda: star(1318.5), -8, 0.05), "star_3": (lambda: star(1568), -8, 0.05),
}

if __name__ == "__main__":
    for name in sys.argv[1:] or SOUNDS:
        make, peak, fade = SOUNDS[name]
        sound.write(name, sound.fade_out(make().samples, fade), peak=peak)
