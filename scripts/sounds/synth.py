"""The instruments of the app's music, computed from scratch.

Each function returns one sound as a stereo wave: an array of (left, right) at `RATE` samples a second. Melodic instruments take
a note as its MIDI number (60 is middle C, 61 the next semitone) and its length in seconds. Their notes are cached, because a
song repeats them.

The formulas are made of a few pieces. `t` is the time in seconds at each sample:
- `np.sin(2 * np.pi * f * t)` is a pure tone of `f` hertz.
- `* np.exp(-t * 26)` lets a sound die away: the higher the number, the faster.
- `_noise(len(t))` is the hiss in drums, breath and cymbals. A different noise on each side makes a sound wide.
- `np.tanh(…)` rounds off loud peaks, which makes a sound warmer and denser.
- `[:, None]` applies a volume to both sides of a stereo wave.
"""

from functools import lru_cache

import numpy as np
from scipy.signal import butter, lfilter, sosfilt

RATE = 44100
_rng = np.random.default_rng(7)


def hertz(note):
    return 440 * 2 ** ((note - 69) / 12)


def _time(seconds):
    return np.arange(int(seconds * RATE)) / RATE


def _noise(count):
    return _rng.normal(size=count)


def keep_band(wave, low=None, high=None, order=2):
    """Removes what lies below `low` and above `high`, in hertz. The higher `order`, the sharper the limits."""
    if low and high:
        sos = butter(order, [low, high], 'bandpass', fs=RATE, output='sos')
    elif low:
        sos = butter(order, low, 'highpass', fs=RATE, output='sos')
    else:
        sos = butter(order, high, 'lowpass', fs=RATE, output='sos')
    return sosfilt(sos, wave, axis=0)


def fades(count, fade_in, fade_out):
    """Returns the volume at each of `count` samples: it rises and falls in the given seconds, so that nothing clicks."""
    volume = np.ones(count)
    rising, falling = max(int(fade_in * RATE), 8), max(int(fade_out * RATE), 8)
    rising, falling = min(rising, count // 2), min(falling, count // 2)
    volume[:rising] = 0.5 - 0.5 * np.cos(np.linspace(0, np.pi, rising))
    volume[count - falling:] *= 0.5 + 0.5 * np.cos(np.linspace(0, np.pi, falling))
    return volume


def stereo(left, right=None):
    return np.stack([left, left if right is None else right], axis=1)


def saw(frequency, count, phase=0.0):
    """Returns a sawtooth wave, the rich raw tone of synthesizers and bowed strings.

    `frequency` is a number, or an array with a value for each sample. `phase` is the share of a period at which the wave starts.
    """
    # Harmonics above 17 kHz are left out. Beyond half of RATE they would alias: sound as wrong, lower tones.
    harmonics = int(min(17000 / np.max(frequency), 220)) or 1
    periods = phase + (np.arange(count) * frequency / RATE if np.isscalar(frequency) else np.cumsum(frequency) / RATE)
    return np.interp(periods % 1 * 4096, np.arange(4097), _saw_period(harmonics))


@lru_cache(None)
def _saw_period(harmonics):
    """Returns one period of a sawtooth wave, as the sum of its harmonics."""
    x = np.arange(4097) / 4096 * 2 * np.pi
    n = np.arange(1, harmonics + 1)
    # The top harmonics fade out. If they ended abruptly, the wave would overshoot at its edge.
    return (np.sin(np.outer(x, n)) * (np.cos(n / (harmonics + 1) * np.pi / 2) ** 2 / n)).sum(axis=1)


def _partials(frequency, t, count, volume, decay, stretch=0.0):
    """Adds up the harmonics of a plucked or struck string. `volume` and `decay` are functions of the harmonic's number.

    A stiff string, such as a piano's, has harmonics that are a little too high: the more, the higher `stretch`.
    """
    out = np.zeros(len(t))
    for n in range(1, count + 1):
        f = frequency * n * np.sqrt(1 + stretch * n * n)
        if f > 16000:
            break
        out += volume(n) * np.exp(-t * decay(n)) * np.sin(2 * np.pi * f * t + n * 0.7)
    return out


# Drums


def kick(weight=1.0, length=0.34):
    """A bass drum: a low thump whose pitch drops quickly, and the click of the beater. With more weight it rings longer."""
    t = _time(length)
    pitch = 47 + 120 * np.exp(-t * 38) + 260 * np.exp(-t * 260)
    thump = np.sin(2 * np.pi * np.cumsum(pitch) / RATE) * np.exp(-t * 7.5 / weight)
    click = keep_band(_noise(len(t)) * np.exp(-t * 420), 1800, 9000) * 0.35
    return stereo(np.tanh((thump * 1.5 + click) * 1.2) * fades(len(t), 0.0005, 0.06))


def snare(tone=190, tail=0.19):
    """A snare drum: its skin, tuned to `tone` hertz, and the rattle of the wires below it, which lasts about `tail` seconds."""
    t = _time(tail + 0.12)
    skin = np.sin(2 * np.pi * (tone * t + 1.6 * (1 - np.exp(-t * 60)))) * np.exp(-t * 26)
    skin += 0.5 * np.sin(2 * np.pi * tone * 1.74 * t) * np.exp(-t * 34)
    left, right = [keep_band(_noise(len(t)), 1300, 9500) * np.exp(-t / tail * 3.4) for _ in range(2)]
    return np.tanh(stereo(skin * 0.8 + left * 0.7, skin * 0.8 + right * 0.7)) * fades(len(t), 0.0005, 0.05)[:, None]


def clap():
    """Several hands that don't clap quite together: three short bursts of noise, then one that dies away slowly."""
    t = _time(0.32)
    volume = np.exp(-np.maximum(t - 0.028, 0) * 19) * (t > 0.028)
    for start in (0, 0.010, 0.019):
        volume = volume + (t >= start) * np.exp(-np.maximum(t - start, 0) * 260) * 0.8
    sides = [keep_band(_noise(len(t)) * volume, 900, 5200) for _ in range(2)]
    return stereo(*sides) * fades(len(t), 0.0005, 0.06)[:, None]


def hat(length=0.05):
    """A hi-hat, closed when short and open when long: hiss, and the ring of metal, whose tones don't fit together."""
    t = _time(length * 2.2 + 0.01)
    ring = sum(np.sign(np.sin(2 * np.pi * f * t)) for f in (3113, 4271, 5407, 6733, 8219)) * 0.12
    sides = [keep_band(_noise(len(t)) * 0.6 + ring, 7200, order=4) * np.exp(-t / length * 2.6) for _ in range(2)]
    return stereo(*sides) * fades(len(t), 0.0008, 0.01)[:, None]


def shaker():
    t = _time(0.11)
    swell = np.sin(np.clip(t / 0.1, 0, 1) * np.pi) ** 2
    return stereo(*[keep_band(_noise(len(t)) * swell, 4800, 11000) for _ in range(2)])


def rim():
    """The knock of a stick on a drum's rim."""
    t = _time(0.09)
    wave = np.sin(2 * np.pi * 1720 * t) * np.exp(-t * 95) + 0.7 * np.sin(2 * np.pi * 820 * t) * np.exp(-t * 70)
    return stereo(wave * fades(len(t), 0.0005, 0.02))


def conga(note=60):
    """A hand drum: the tone of its skin, which drops at the start, and the slap of the hand."""
    t = _time(0.36)
    f = hertz(note)
    skin = np.sin(2 * np.pi * (f * t + 0.5 * (1 - np.exp(-t * 50)))) * np.exp(-t * 13)
    slap = keep_band(_noise(len(t)) * np.exp(-t * 130), 700, 5000) * 0.5
    return stereo((skin + slap) * fades(len(t), 0.0008, 0.05))


def crash():
    """A large cymbal."""
    t = _time(2.6)
    sides = [keep_band(_noise(len(t)), 3200, 14000) * np.exp(-t * 1.9) for _ in range(2)]
    return stereo(*sides) * fades(len(t), 0.002, 0.5)[:, None]


def riser(seconds):
    """Noise that grows louder and higher, to announce the song's next section."""
    t = _time(seconds)
    progress = t / seconds
    sides = []
    for _ in range(2):
        noise = _noise(len(t))
        layers = [keep_band(noise, low, low * 2.4) for low in (500, 1200, 2800, 5600)]
        # Each layer is loudest at its own moment, the lowest first.
        peaks = [0.1, 0.4, 0.7, 1.0]
        sweep = sum(layer * np.exp(-((progress - peak) / 0.22) ** 2) for layer, peak in zip(layers, peaks))
        sides.append(sweep * progress ** 1.6)
    return stereo(*sides) * fades(len(t), 0.05, 0.02)[:, None]


# Basses


@lru_cache(None)
def sub(note, seconds):
    """A long, very low tone. `tanh` adds the overtones without which a phone's speaker would play nothing of it."""
    t = _time(seconds + 0.08)
    f = hertz(note) * (1 + 0.5 * np.exp(-t * 45))
    wave = np.sin(2 * np.pi * np.cumsum(f) / RATE) * np.exp(-t * 0.9)
    return stereo(np.tanh(wave * 2.4) * fades(len(t), 0.002, 0.08))


@lru_cache(None)
def round_bass(note, seconds):
    """A soft, plucked bass guitar."""
    t = _time(seconds + 0.03)
    f = hertz(note)
    wave = _partials(f, t, 18, volume=lambda n: 1 / n ** 1.15, decay=lambda n: 0.8 + 1.5 * n)
    return stereo(np.tanh(wave * 1.1) * fades(len(t), 0.003, 0.03))


@lru_cache(None)
def growl(note, seconds):
    """A rough electronic bass: three sawtooth waves that are slightly out of tune, on a pure low tone."""
    t = _time(seconds + 0.04)
    f = hertz(note)
    saws = sum(saw(f * detune, len(t), phase) for detune, phase in ((0.994, 0.1), (1, 0.4), (1.007, 0.8)))
    low = np.sin(2 * np.pi * f * t)
    return stereo(np.tanh(keep_band(saws, high=min(9 * f, 1400)) * 0.9 + low * 0.9) * fades(len(t), 0.004, 0.04))


# Chords. Detuning is given in cents, hundredths of a semitone: `f * 2 ** (cents / 1200)`.


@lru_cache(None)
def pad(note, seconds):
    """A soft carpet of strings that swells and fades slowly. Each side has three sawtooth waves, tuned differently."""
    count = int((seconds + 0.9) * RATE)
    f = hertz(note)
    sides = []
    for side in (0, 1):
        cents_and_phase = ((-9 + side * 5, 0.13 + side * 0.4), (1, 0.6), (8 - side * 3, 0.9 - side * 0.3))
        wave = sum(saw(f * 2 ** (cents / 1200), count, phase) for cents, phase in cents_and_phase)
        sides.append(keep_band(wave, high=min(2600, 7 * f)))
    return stereo(*sides) * fades(count, 0.28, 0.9)[:, None]


@lru_cache(None)
def supersaw(note, seconds):
    """The broad, bright chord sound of dance music: seven sawtooth waves, slightly out of tune and spread from left to right."""
    count = int((seconds + 0.12) * RATE)
    f = hertz(note)
    detuning = (-17, -10, -4, 0, 5, 11, 18)
    waves = [saw(f * 2 ** (cents / 1200), count, (i * 0.37) % 1) for i, cents in enumerate(detuning)]
    left = sum(wave * volume for wave, volume in zip(waves, (1, 0.35, 0.9, 0.7, 0.3, 0.9, 0.25)))
    right = sum(wave * volume for wave, volume in zip(waves, (0.25, 0.9, 0.3, 0.7, 0.9, 0.35, 1)))
    return keep_band(stereo(left, right), high=7500) * fades(count, 0.006, 0.12)[:, None]


@lru_cache(None)
def epiano(note, seconds):
    """An electric piano, made by frequency modulation: a second tone bends the first, which gives it overtones."""
    t = _time(seconds + 0.35)
    f = hertz(note)
    # The stronger the bending, the brighter the tone: it starts bright and grows mellow.
    bending = 1.5 * np.exp(-t * 3.2) + 0.25
    body = np.sin(2 * np.pi * f * t + bending * np.sin(2 * np.pi * f * t)) * np.exp(-t * 1.1)
    ping = np.sin(2 * np.pi * f * t + 0.9 * np.exp(-t * 14) * np.sin(2 * np.pi * 14 * f * t)) * np.exp(-t * 5)
    wave = (body + 0.35 * ping) * fades(len(t), 0.002, 0.3)
    # Moves the sound between left and right, 4.6 times a second.
    sway = 0.22 * np.sin(2 * np.pi * 4.6 * t)
    return stereo(wave * (1 + sway), wave * (1 - sway))


@lru_cache(None)
def piano(note, seconds):
    """A piano: two strings that are slightly out of tune, one for each side, and the knock of the hammer."""
    t = _time(seconds + 0.5)
    f = hertz(note)
    dullness = 1.45 if note < 60 else 1.7

    def volume(n):
        # The hammer hits the string at 1/7.6 of its length. Harmonics that don't move there, such as the eighth, stay weak.
        return np.abs(np.sin(np.pi * n / 7.6)) / n ** dullness

    def decay(n):
        return 0.55 + 0.42 * n * (f / 260) ** 0.5

    left, right = [_partials(f * 2 ** (cents / 1200), t, 16, volume, decay, stretch=0.00035) for cents in (-1.3, 1.4)]
    knock = keep_band(_noise(len(t)) * np.exp(-t * 90), 200, 1800) * 0.05
    return stereo(left + 0.35 * right + knock, right + 0.35 * left + knock) * fades(len(t), 0.0015, 0.45)[:, None]


@lru_cache(None)
def guitar(note, seconds):
    """A plucked string, by the method of Karplus and Strong: a short burst of noise is repeated once a period.

    Each repetition is a little softer and duller than the one before, as the swings of a real string are.
    """
    count = int((seconds + 0.06) * RATE)
    # The averaging below delays by half a sample, which is taken off here.
    period = RATE / hertz(note) - 0.5
    whole = int(period)
    fraction = period - whole
    rng = np.random.default_rng(int(note))
    burst = np.zeros(count)
    burst[:whole] = keep_band(rng.uniform(-1, 1, whole + 64), high=5200)[64:]
    # A sample repeats the average of two neighbours one period earlier: this dulls the sound. A period isn't a whole number of
    # samples, so both neighbours lie between two samples and take a share of each.
    loss = 0.994
    feedback = np.zeros(whole + 3)
    feedback[0] = 1
    feedback[whole] -= loss * 0.5 * (1 - fraction)
    feedback[whole + 1] -= loss * 0.5
    feedback[whole + 2] -= loss * 0.5 * fraction
    wave = keep_band(lfilter([1], feedback, burst), low=90)
    return stereo(wave * fades(count, 0.001, 0.05))


# Melodies


@lru_cache(None)
def pluck(note, seconds):
    """A short, bright plucked tone, between a harp and a mallet."""
    t = _time(max(seconds, 0.2) + 0.25)
    f = hertz(note)
    sides = [
        _partials(f * 2 ** (cents / 1200), t, 24, volume=lambda n: 1 / n, decay=lambda n: 3.5 + 2.1 * n) for cents in (-5, 5)
    ]
    return stereo(*sides) * fades(len(t), 0.0015, 0.15)[:, None]


@lru_cache(None)
def bell(note, seconds):
    """A bell, made by frequency modulation as the electric piano is. Overtones that don't fit the note sound like metal."""
    t = _time(seconds + 1.2)
    f = hertz(note)
    wave = np.sin(2 * np.pi * f * t + 1.3 * np.exp(-t * 4) * np.sin(2 * np.pi * 3.5 * f * t)) * np.exp(-t * 2.6)
    return stereo(wave * fades(len(t), 0.002, 0.4))


@lru_cache(None)
def lead(note, seconds):
    """The synthesizer that plays a song's tune. As a singer does, it slides up to the note and adds vibrato after a moment."""
    t = _time(seconds + 0.08)
    vibrato = 1 + 0.0045 * np.sin(2 * np.pi * 5.4 * t) * np.clip((t - 0.18) * 5, 0, 1)
    f = hertz(note) * vibrato * (1 - 0.03 * np.exp(-t * 70))
    left = saw(f * 0.9975, len(t)) + 0.7 * saw(f, len(t), 0.5)
    right = saw(f * 1.0028, len(t), 0.3) + 0.7 * saw(f, len(t), 0.5)
    return keep_band(stereo(left, right), high=4200) * fades(len(t), 0.008, 0.08)[:, None]


# The frequencies that the mouth strengthens when it says "ah", in hertz, and how much.
_AH = ((820, 1), (1250, 0.7), (2900, 0.35), (4100, 0.2))


@lru_cache(None)
def voice(note, seconds):
    """A sung "ah", cut short: the buzz of the vocal cords and some breath, filtered as by a mouth."""
    t = _time(seconds + 0.1)
    vibrato = 1 + 0.006 * np.sin(2 * np.pi * 5.2 * t) * np.clip((t - 0.12) * 6, 0, 1)
    f = hertz(note) * vibrato * (1 - 0.05 * np.exp(-t * 40))
    sides = []
    for detune, phase in ((0.996, 0), (1.004, 0.4)):
        cords = saw(f * detune, len(t), phase) + 0.08 * _noise(len(t))
        sides.append(sum(keep_band(cords, centre * 0.88, centre * 1.12, 1) * volume for centre, volume in _AH))
    return stereo(*sides) * fades(len(t), 0.018, 0.09)[:, None]


@lru_cache(None)
def whistle(note, seconds):
    """Somebody whistling: nearly a pure tone, with vibrato and some air."""
    t = _time(seconds + 0.1)
    vibrato = 1 + 0.005 * np.sin(2 * np.pi * 5.6 * t) * np.clip((t - 0.15) * 5, 0, 1)
    phase = 2 * np.pi * np.cumsum(hertz(note) * vibrato) / RATE
    air = keep_band(_noise(len(t)), 2000, 7000) * 0.03
    return stereo((np.sin(phase) + 0.12 * np.sin(2 * phase) + 0.05 * np.sin(3 * phase) + air) * fades(len(t), 0.025, 0.09))
