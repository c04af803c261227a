"""What happens to a finished sound: measuring and setting its loudness, filters, and the echo of a room.

A wave is an array of samples, or of (left, right) for stereo, at `rate` samples a second. Music has to repeat without a gap, so
the end of a song is treated as if its start followed: `circular`, `filtered` and `balance` always do this, `master` and `limit`
do it with `wrap`.
"""

import numpy as np
from scipy.ndimage import maximum_filter1d, uniform_filter1d
from scipy.signal import lfilter, resample_poly


def master(wave, rate, target, ceiling=0.84, wrap=False):
    """Brings a sound to the target loudness, in LUFS. The limiter makes it quieter again, so both steps are repeated."""
    for _ in range(3):
        wave = wave * 10 ** ((target - loudness(wave, rate)) / 20)
        wave = limit(wave, rate, ceiling, wrap)
    return wave


def loudness(wave, rate):
    """Returns how loud people find a sound, in LUFS (decibels below the loudest possible), as the standard ITU-R BS.1770 says.

    Measures overlapping blocks of 0.4 seconds and takes their average, without silence and quiet passages.
    """
    wave = wave[:, None] if wave.ndim == 1 else wave
    for b, a in _hearing_filters(rate):
        wave = lfilter(b, a, wave, axis=0)
    block, step = int(0.4 * rate), int(0.1 * rate)
    if len(wave) <= block:
        power = np.array([np.mean(wave ** 2, axis=0).sum()])
    else:
        power = np.array([np.mean(wave[i:i + block] ** 2, axis=0).sum() for i in range(0, len(wave) - block + 1, step)])
    levels = _decibels(power + 1e-12)
    is_heard = levels > -70
    if not is_heard.any():
        return -70.0
    power, levels = power[is_heard], levels[is_heard]
    is_quiet_passage = levels <= _decibels(power.mean()) - 10
    return _decibels(power[~is_quiet_passage].mean())


def _decibels(power):
    return -0.691 + 10 * np.log10(power)


def _hearing_filters(rate):
    """Returns the standard's two filters, which weigh frequencies as the ear does: high ones more, very low ones less.

    The standard lists their coefficients for 48 kHz. These formulas give the same filters for any sample rate.
    """
    k = np.tan(np.pi * 1681.974450955533 / rate)
    q, gain = 0.7071752369554196, 10 ** (3.999843853973347 / 20)
    middle = gain ** 0.4996667741545416
    a0 = 1 + k / q + k * k
    more_treble = (
        [(gain + middle * k / q + k * k) / a0, 2 * (k * k - gain) / a0, (gain - middle * k / q + k * k) / a0],
        [1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0],
    )
    k = np.tan(np.pi * 38.13547087602444 / rate)
    q = 0.5003270373238773
    a0 = 1 + k / q + k * k
    less_deep_bass = ([1, -2, 1], [1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0])
    return more_treble, less_deep_bass


def limit(wave, rate, ceiling=0.84, wrap=False):
    """Turns the volume down around peaks above `ceiling`, smoothly and a little in advance. 1 is the loudest possible sample."""
    mode = 'wrap' if wrap else 'nearest'
    # Between two samples the sound can be louder than at either of them. Four times as many samples show such peaks.
    peaks = np.abs(resample_poly(wave, 4, 1, axis=0))
    peaks = peaks.reshape(len(wave), 4, -1).max(axis=(1, 2))
    # The volume follows the highest peak of the surrounding 38 ms. If it followed each single swing, the sound would be
    # distorted. It changes over 4 ms. Both lengths are odd numbers of samples, so that they reach equally far to both sides.
    smoothing = int(0.004 * rate) | 1
    surroundings = (int(0.03 * rate) | 1) + 2 * smoothing
    nearby_peak = maximum_filter1d(peaks, surroundings, mode=mode)
    volume = np.minimum(1, ceiling / np.maximum(nearby_peak, 1e-9))
    volume = uniform_filter1d(volume, smoothing, mode=mode)
    return wave * (volume[:, None] if wave.ndim == 2 else volume)


def circular(wave, response):
    """Applies an echo or a filter to a stereo wave whose end runs into its start.

    `response` is the echo of a single click (an impulse response), or a function that returns the volume of each frequency. The
    function gets the frequencies as multiples of the lowest one, which swings once within the wave.
    """
    count = len(wave)
    spectrum = np.fft.rfft(wave, axis=0)
    if callable(response):
        return np.fft.irfft(spectrum * response(np.arange(spectrum.shape[0]))[:, None], count, axis=0)
    return np.fft.irfft(spectrum * np.fft.rfft(response, count, axis=0), count, axis=0)


def filtered(wave, rate, low=None, high=None):
    """Weakens what lies below `low` and above `high`, in hertz. The slopes are gentle and don't shift the phase."""
    count = len(wave)

    def response(k):
        f = np.maximum(k * rate / count, 1e-3)
        volume = np.ones(len(f))
        if low:
            volume /= np.sqrt(1 + (low / f) ** 4)
        if high:
            volume /= np.sqrt(1 + (f / high) ** 4)
        return volume

    return circular(wave, response)


def room(rate, seconds, bright=5200, seed=3):
    """Returns the echo of a click in a room, as an impulse response in stereo: noise that dies away within `seconds`.

    The echo starts softly. Its frequencies reach up to `bright` hertz at first and become lower, as walls swallow high ones.
    """
    rng = np.random.default_rng(seed)
    t = np.arange(int(rate * seconds * 1.3)) / rate
    # exp(-6.9) is a thousandth: the usual measure for the end of an echo.
    noise = rng.normal(size=(len(t), 2)) * np.exp(-t * 6.9 / seconds)[:, None]
    noise *= np.clip(t / 0.02, 0, 1)[:, None]
    dark = filtered(noise, rate, 250, bright * 0.4)
    clear = filtered(noise, rate, 250, bright)
    share_of_clear = np.exp(-t * 5 / seconds)[:, None]
    response = clear * share_of_clear + dark * (1 - share_of_clear)
    return response / np.sqrt((response ** 2).sum(axis=0))


def balance(wave, rate, reach=5):
    """Brings bass, middle and treble closer to the balance of a published song, by `reach` decibels at most."""
    count = len(wave)
    power = (np.abs(np.fft.rfft(wave, axis=0)) ** 2).sum(axis=1)
    f = np.arange(len(power)) * rate / count
    # Bands of half an octave, from 42 Hz to 14 kHz. As powers of 2, octaves lie at equal distances: 2 ** 6 is 64 Hz.
    octaves = np.arange(5.4, 13.9, 0.5)
    centres = 2 ** octaves
    levels = np.array([10 * np.log10(power[(f > c / 1.25) & (f < c * 1.25)].sum() + 1e-9) for c in centres])
    # The volume that each band should have, in decibels: 0 at 2 ** 6 hertz, -1 at 2 ** 7. Only the differences count.
    wanted = np.interp(np.log2(centres), [5.4, 6, 7, 9, 11, 12.5, 14], [-7, 0, -1, -4.5, -6.5, -9, -15])
    change = wanted - levels
    change = np.clip(change - np.median(change), -reach, reach)
    # Neighbouring bands share their changes, so that the sound has no sudden gaps or bumps.
    change = np.convolve(np.pad(change, 1, mode='edge'), [0.25, 0.5, 0.25], mode='valid')

    def response(k):
        f = np.maximum(k * rate / count, 20)
        return 10 ** (np.interp(np.log2(f), np.log2(centres), change) / 20)

    return filtered(circular(wave, response), rate, low=30)
