"""Instruments. Each gives a stereo wave at `RATE`, about as loud as its neighbours; the mix sets the balance."""

from functools import lru_cache

import numpy as np
from scipy.signal import butter, lfilter, sosfilt

RATE = 44100
_rng = np.random.default_rng(7)


def hertz(note):
    return 440 * 2 ** ((note - 69) / 12)


def _time(seconds):
    return np.arange(int(seconds * RATE)) / RATE


def band(wave, low=None, high=None, order=2):
    if low and high:
        sos = butter(order, [low, high], 'bandpass', fs=RATE, output='sos')
    elif low:
        sos = butter(order, low, 'highpass', fs=RATE, output='sos')
    else:
        sos = butter(order, high, 'lowpass', fs=RATE, output='sos')
    return sosfilt(sos, wave, axis=0)


def shape(count, attack, release):
    """A gate that opens and closes without a click."""
    env = np.ones(count)
    a, r = max(int(attack * RATE), 8), max(int(release * RATE), 8)
    a, r = min(a, count // 2), min(r, count // 2)
    env[:a] = 0.5 - 0.5 * np.cos(np.linspace(0, np.pi, a))
    env[count - r:] *= 0.5 + 0.5 * np.cos(np.linspace(0, np.pi, r))
    return env


def stereo(left, right=None):
    return np.stack([left, left if right is None else right], axis=1)


@lru_cache(None)
def _saw_table(harmonics):
    x = np.arange(4097) / 4096 * 2 * np.pi
    n = np.arange(1, harmonics + 1)
    # The top harmonics fade so that the table has no ringing edge.
    return (np.sin(np.outer(x, n)) * (np.cos(n / (harmonics + 1) * np.pi / 2) ** 2 / n)).sum(axis=1)


def saw(frequency, count, phase=0.0):
    """`frequency` is a number or one value a sample."""
    top = np.max(frequency)
    harmonics = int(min(17000 / top, 220)) or 1
    cycles = phase + (np.arange(count) * frequency / RATE if np.isscalar(frequency) else np.cumsum(frequency) / RATE)
    return np.interp(cycles % 1 * 4096, np.arange(4097), _saw_table(harmonics))


def _partials(frequency, t, count, level, decay, stretch=0.0):
    """Harmonics that each fade at their own speed, as in plucked and struck instruments."""
    out = np.zeros(len(t))
    for n in range(1, count + 1):
        f = frequency * n * np.sqrt(1 + stretch * n * n)
        if f > 16000:
            break
        out += level(n) * np.exp(-t * decay(n)) * np.sin(2 * np.pi * f * t + n * 0.7)
    return out


# Drums


def kick(weight=1.0, length=0.34):
    t = _time(length)
    pitch = 47 + 120 * np.exp(-t * 38) + 260 * np.exp(-t * 260)
    body = np.sin(2 * np.pi * np.cumsum(pitch) / RATE) * np.exp(-t * 7.5 / weight)
    click = band(_rng.normal(size=len(t)) * np.exp(-t * 420), 1800, 9000) * 0.35
    return stereo(np.tanh((body * 1.5 + click) * 1.2) * shape(len(t), 0.0005, 0.06))


def snare(tone=190, tail=0.19):
    t = _time(tail + 0.12)
    body = np.sin(2 * np.pi * (tone * t + 1.6 * (1 - np.exp(-t * 60)))) * np.exp(-t * 26)
    body += 0.5 * np.sin(2 * np.pi * tone * 1.74 * t) * np.exp(-t * 34)
    sides = [band(_rng.normal(size=len(t)), 1300, 9500) * np.exp(-t / tail * 3.4) for _ in range(2)]
    return np.tanh(stereo(body * 0.8 + sides[0] * 0.7, body * 0.8 + sides[1] * 0.7)) * shape(len(t), 0.0005, 0.05)[:, None]


def clap():
    t = _time(0.32)
    env = np.exp(-np.maximum(t - 0.028, 0) * 19) * (t > 0.028)
    for start in (0, 0.010, 0.019):
        env = env + (t >= start) * np.exp(-np.maximum(t - start, 0) * 260) * 0.8
    sides = [band(_rng.normal(size=len(t)) * env, 900, 5200) for _ in range(2)]
    return stereo(*sides) * shape(len(t), 0.0005, 0.06)[:, None]


def hat(length=0.05):
    t = _time(length * 2.2 + 0.01)
    ring = sum(np.sign(np.sin(2 * np.pi * f * t)) for f in (3113, 4271, 5407, 6733, 8219)) * 0.12
    sides = [band(_rng.normal(size=len(t)) * 0.6 + ring, 7200, order=4) * np.exp(-t / length * 2.6) for _ in range(2)]
    return stereo(*sides) * shape(len(t), 0.0008, 0.01)[:, None]


def shaker():
    t = _time(0.11)
    env = np.sin(np.clip(t / 0.1, 0, 1) * np.pi) ** 2
    return stereo(*[band(_rng.normal(size=len(t)) * env, 4800, 11000) for _ in range(2)])


def rim():
    t = _time(0.09)
    wave = np.sin(2 * np.pi * 1720 * t) * np.exp(-t * 95) + 0.7 * np.sin(2 * np.pi * 820 * t) * np.exp(-t * 70)
    return stereo(wave * shape(len(t), 0.0005, 0.02))


def conga(note=60):
    t = _time(0.36)
    f = hertz(note)
    wave = np.sin(2 * np.pi * (f * t + 0.5 * (1 - np.exp(-t * 50)))) * np.exp(-t * 13)
    slap = band(_rng.normal(size=len(t)) * np.exp(-t * 130), 700, 5000) * 0.5
    return stereo((wave + slap) * shape(len(t), 0.0008, 0.05))


def crash():
    t = _time(2.6)
    sides = [band(_rng.normal(size=len(t)), 3200, 14000) * np.exp(-t * 1.9) for _ in range(2)]
    return stereo(*sides) * shape(len(t), 0.002, 0.5)[:, None]


def riser(seconds):
    """Noise that opens up to the next section."""
    t = _time(seconds)
    x = t / seconds
    sides = []
    for _ in range(2):
        noise = _rng.normal(size=len(t))
        layers = [band(noise, low, low * 2.4) for low in (500, 1200, 2800, 5600)]
        places = [0.1, 0.4, 0.7, 1.0]
        sides.append(sum(l * np.exp(-((x - p) / 0.22) ** 2) for l, p in zip(layers, places)) * x ** 1.6)
    return stereo(*sides) * shape(len(t), 0.05, 0.02)[:, None]


# Basses


@lru_cache(None)
def sub(note, seconds):
    """A long low sine with enough grit to be heard on a phone."""
    t = _time(seconds + 0.08)
    f = hertz(note) * (1 + 0.5 * np.exp(-t * 45))
    wave = np.sin(2 * np.pi * np.cumsum(f) / RATE) * np.exp(-t * 0.9)
    return stereo(np.tanh(wave * 2.4) * shape(len(t), 0.002, 0.08))


@lru_cache(None)
def round_bass(note, seconds):
    t = _time(seconds + 0.03)
    f = hertz(note)
    wave = _partials(f, t, 18, lambda n: 1 / n ** 1.15, lambda n: 0.8 + 1.5 * n)
    return stereo(np.tanh(wave * 1.1) * shape(len(t), 0.003, 0.03))


@lru_cache(None)
def growl(note, seconds):
    t = _time(seconds + 0.04)
    f = hertz(note)
    wave = sum(saw(f * d, len(t), p) for d, p in ((0.994, 0.1), (1, 0.4), (1.007, 0.8)))
    low = np.sin(2 * np.pi * f * t)
    return stereo(np.tanh(band(wave, high=min(9 * f, 1400)) * 0.9 + low * 0.9) * shape(len(t), 0.004, 0.04))


# Chords


@lru_cache(None)
def pad(note, seconds):
    count = int((seconds + 0.9) * RATE)
    f = hertz(note)
    sides = []
    for side in (0, 1):
        wave = sum(saw(f * 2 ** (c / 1200), count, p) for c, p in ((-9 + side * 5, 0.13 + side * 0.4), (1, 0.6), (8 - side * 3, 0.9 - side * 0.3)))
        sides.append(band(wave, high=min(2600, 7 * f)))
    return stereo(*sides) * shape(count, 0.28, 0.9)[:, None]


@lru_cache(None)
def supersaw(note, seconds):
    count = int((seconds + 0.12) * RATE)
    f = hertz(note)
    spread = (-17, -10, -4, 0, 5, 11, 18)
    voices = [saw(f * 2 ** (c / 1200), count, (i * 0.37) % 1) for i, c in enumerate(spread)]
    left = sum(v * g for v, g in zip(voices, (1, 0.35, 0.9, 0.7, 0.3, 0.9, 0.25)))
    right = sum(v * g for v, g in zip(voices, (0.25, 0.9, 0.3, 0.7, 0.9, 0.35, 1)))
    return band(stereo(left, right), high=7500) * shape(count, 0.006, 0.12)[:, None]


@lru_cache(None)
def epiano(note, seconds):
    t = _time(seconds + 0.35)
    f = hertz(note)
    index = 1.5 * np.exp(-t * 3.2) + 0.25
    wave = np.sin(2 * np.pi * f * t + index * np.sin(2 * np.pi * f * t)) * np.exp(-t * 1.1)
    tine = np.sin(2 * np.pi * f * t + 0.9 * np.exp(-t * 14) * np.sin(2 * np.pi * 14 * f * t)) * np.exp(-t * 5)
    wave = (wave + 0.35 * tine) * shape(len(t), 0.002, 0.3)
    sway = 0.22 * np.sin(2 * np.pi * 4.6 * t)
    return stereo(wave * (1 + sway), wave * (1 - sway))


@lru_cache(None)
def piano(note, seconds):
    t = _time(seconds + 0.5)
    f = hertz(note)
    bright = 1.45 if note < 60 else 1.7
    sides = []
    for cents in (-1.3, 1.4):
        wave = _partials(
            f * 2 ** (cents / 1200), t, 16,
            lambda n: np.abs(np.sin(np.pi * n / 7.6)) / n ** bright, lambda n: 0.55 + 0.42 * n * (f / 260) ** 0.5, 0.00035,
        )
        sides.append(wave)
    knock = band(_rng.normal(size=len(t)) * np.exp(-t * 90), 200, 1800) * 0.05
    return stereo(sides[0] + 0.35 * sides[1] + knock, sides[1] + 0.35 * sides[0] + knock) * shape(len(t), 0.0015, 0.45)[:, None]


@lru_cache(None)
def guitar(note, seconds):
    """A plucked string: noise that circles in a damped delay line."""
    count = int((seconds + 0.06) * RATE)
    period = RATE / hertz(note) - 0.5
    whole = int(period)
    part = period - whole
    rng = np.random.default_rng(int(note))
    burst = np.zeros(count)
    burst[:whole] = band(rng.uniform(-1, 1, whole + 64), high=5200)[64:]
    loss = 0.994
    line = np.zeros(whole + 3)
    line[0] = 1
    # Half-sample averaging damps the string, the split between taps tunes it.
    line[whole] -= loss * 0.5 * (1 - part)
    line[whole + 1] -= loss * 0.5
    line[whole + 2] -= loss * 0.5 * part
    wave = band(lfilter([1], line, burst), low=90)
    return stereo(wave * shape(count, 0.001, 0.05))


# Melodies


@lru_cache(None)
def pluck(note, seconds):
    t = _time(max(seconds, 0.2) + 0.25)
    f = hertz(note)
    sides = [
        _partials(f * 2 ** (c / 1200), t, 24, lambda n: 1 / n, lambda n: 3.5 + 2.1 * n) for c in (-5, 5)
    ]
    return stereo(*sides) * shape(len(t), 0.0015, 0.15)[:, None]


@lru_cache(None)
def bell(note, seconds):
    t = _time(seconds + 1.2)
    f = hertz(note)
    wave = np.sin(2 * np.pi * f * t + 1.3 * np.exp(-t * 4) * np.sin(2 * np.pi * 3.5 * f * t)) * np.exp(-t * 2.6)
    return stereo(wave * shape(len(t), 0.002, 0.4))


@lru_cache(None)
def lead(note, seconds):
    t = _time(seconds + 0.08)
    sway = 1 + 0.0045 * np.sin(2 * np.pi * 5.4 * t) * np.clip((t - 0.18) * 5, 0, 1)
    f = hertz(note) * sway * (1 - 0.03 * np.exp(-t * 70))
    left = saw(f * 0.9975, len(t)) + 0.7 * saw(f, len(t), 0.5)
    right = saw(f * 1.0028, len(t), 0.3) + 0.7 * saw(f, len(t), 0.5)
    return band(stereo(left, right), high=4200) * shape(len(t), 0.008, 0.08)[:, None]


@lru_cache(None)
def voice(note, seconds):
    """A sung "ah", cut short."""
    t = _time(seconds + 0.1)
    sway = 1 + 0.006 * np.sin(2 * np.pi * 5.2 * t) * np.clip((t - 0.12) * 6, 0, 1)
    f = hertz(note) * sway * (1 - 0.05 * np.exp(-t * 40))
    sides = []
    for detune, phase in ((0.996, 0), (1.004, 0.4)):
        source = saw(f * detune, len(t), phase) + 0.08 * _rng.normal(size=len(t))
        sides.append(sum(band(source, c * 0.88, c * 1.12, 1) * g for c, g in ((820, 1), (1250, 0.7), (2900, 0.35), (4100, 0.2))))
    return stereo(*sides) * shape(len(t), 0.018, 0.09)[:, None]


@lru_cache(None)
def whistle(note, seconds):
    t = _time(seconds + 0.1)
    sway = 1 + 0.005 * np.sin(2 * np.pi * 5.6 * t) * np.clip((t - 0.15) * 5, 0, 1)
    phase = 2 * np.pi * np.cumsum(hertz(note) * sway) / RATE
    air = band(_rng.normal(size=len(t)), 2000, 7000) * 0.03
    return stereo((np.sin(phase) + 0.12 * np.sin(2 * phase) + 0.05 * np.sin(3 * phase) + air) * shape(len(t), 0.025, 0.09))
