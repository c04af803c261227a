"""The beeps of a workout's countdown: a short one for each of the last seconds, and a longer one at zero.

They sound like struck bars of wood or glass. In the app's immersive mode, the short one is lower: `beep_alternative`.
"""

import numpy as np

from synth import RATE, fades


def beep():
    return _struck_bar(988, 0.22, 13, [(1, 1), (2, 0.3), (3, 0.1)])


def beep_alternative():
    return _struck_bar(784, 0.24, 15, [(1, 1), (4, 0.25), (9.2, 0.06)])


def beep_end():
    """Two overlapping notes, the second a fifth higher than the first."""
    out = np.zeros(int(0.75 * RATE))
    for start, frequency, volume in ((0, 1175, 0.8), (0.09, 1760, 1)):
        note = _struck_bar(frequency, 0.66, 6, [(1, 1), (2, 0.28), (3, 0.08)])
        at = int(start * RATE)
        out[at:at + len(note)] += note * volume
    return out


def _struck_bar(frequency, seconds, decay, partials):
    """Returns a tone of `frequency` hertz that dies away. The higher `decay`, the sooner.

    `partials` are the tones of which the sound consists: (multiple of the frequency, volume). High ones die away first.
    """
    t = np.arange(int(seconds * RATE)) / RATE
    wave = sum(
        volume * np.sin(2 * np.pi * frequency * multiple * t) * np.exp(-t * decay * multiple ** 0.7)
        for multiple, volume in partials
    )
    return wave * fades(len(t), fade_in=0.003, fade_out=seconds * 0.4)


BEEPS = {'countdown_beep': beep, 'countdown_beep_alternative': beep_alternative, 'countdown_beep_end': beep_end}
