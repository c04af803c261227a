"""The beeps: struck bars of wood and glass, short enough to sit between two seconds."""

import numpy as np

from synth import RATE, shape


def _bar(frequency, seconds, decay, partials):
    t = np.arange(int(seconds * RATE)) / RATE
    wave = sum(g * np.sin(2 * np.pi * frequency * n * t) * np.exp(-t * decay * n ** 0.7) for n, g in partials)
    return wave * shape(len(t), 0.003, seconds * 0.4)


def beep():
    return _bar(988, 0.22, 13, [(1, 1), (2, 0.3), (3, 0.1)])


def beep_alternative():
    return _bar(784, 0.24, 15, [(1, 1), (4, 0.25), (9.2, 0.06)])


def beep_end():
    """A fifth that opens upwards: plainly an arrival."""
    out = np.zeros(int(0.75 * RATE))
    for start, frequency, gain in ((0, 1175, 0.8), (0.09, 1760, 1)):
        note = _bar(frequency, 0.66, 6, [(1, 1), (2, 0.28), (3, 0.08)])
        at = int(start * RATE)
        out[at:at + len(note)] += note * gain
    return out


BEEPS = {'countdown_beep': beep, 'countdown_beep_alternative': beep_alternative, 'countdown_beep_end': beep_end}
