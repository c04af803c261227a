"""Loudness, effects and mastering. Music is mixed on a circle, so that its end runs into its start."""

import numpy as np
from scipy.ndimage import maximum_filter1d, uniform_filter1d
from scipy.signal import lfilter, resample_poly


def _weighting(rate):
    """The two filters of the loudness standard, for any sample rate."""
    k = np.tan(np.pi * 1681.974450955533 / rate)
    q, gain = 0.7071752369554196, 10 ** (3.999843853973347 / 20)
    middle = gain ** 0.4996667741545416
    a0 = 1 + k / q + k * k
    shelf = (
        [(gain + middle * k / q + k * k) / a0, 2 * (k * k - gain) / a0, (gain - middle * k / q + k * k) / a0],
        [1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0],
    )
    k = np.tan(np.pi * 38.13547087602444 / rate)
    q = 0.5003270373238773
    a0 = 1 + k / q + k * k
    return shelf, ([1, -2, 1], [1, 2 * (k * k - 1) / a0, (1 - k / q + k * k) / a0])


def loudness(wave, rate):
    """Integrated loudness in LUFS; a sound shorter than one block counts as one block."""
    wave = wave[:, None] if wave.ndim == 1 else wave
    for b, a in _weighting(rate):
        wave = lfilter(b, a, wave, axis=0)
    block, step = int(0.4 * rate), int(0.1 * rate)
    if len(wave) <= block:
        power = np.array([np.mean(wave ** 2, axis=0).sum()])
    else:
        power = np.array([np.mean(wave[i:i + block] ** 2, axis=0).sum() for i in range(0, len(wave) - block + 1, step)])
    levels = -0.691 + 10 * np.log10(power + 1e-12)
    heard = power[levels > -70]
    if not len(heard):
        return -70.0
    gate = -0.691 + 10 * np.log10(heard.mean()) - 10
    return -0.691 + 10 * np.log10(heard[levels[levels > -70] > gate].mean())


def limit(wave, rate, ceiling=0.84, wrap=False):
    """Look-ahead limiter on the true peaks."""
    mode = 'wrap' if wrap else 'nearest'
    peak = np.abs(resample_poly(wave, 4, 1, axis=0))
    peak = peak.reshape(len(wave), 4, -1).max(axis=(1, 2))
    size = int(0.004 * rate) | 1
    need = np.minimum(1, ceiling / np.maximum(maximum_filter1d(peak, 2 * size + 1, mode=mode), 1e-9))
    held = -maximum_filter1d(-need, int(0.03 * rate) | 1, mode=mode)
    gain = uniform_filter1d(held, size, mode=mode)
    return wave * (gain[:, None] if wave.ndim == 2 else gain)


def master(wave, rate, target, ceiling=0.84, wrap=False):
    """Brings a sound to the target loudness. The limiter makes it quieter again, so both steps are repeated."""
    for _ in range(3):
        wave = wave * 10 ** ((target - loudness(wave, rate)) / 20)
        wave = limit(wave, rate, ceiling, wrap)
    return wave


def circular(wave, response):
    """Convolves a wave whose end runs into its start. `response` is an impulse response or a function of the frequency bin."""
    count = len(wave)
    spectrum = np.fft.rfft(wave, axis=0)
    if callable(response):
        return np.fft.irfft(spectrum * response(np.arange(spectrum.shape[0]))[:, None], count, axis=0)
    return np.fft.irfft(spectrum * np.fft.rfft(response, count, axis=0), count, axis=0)


def filtered(wave, rate, low=None, high=None):
    """High-pass at `low` and low-pass at `high`, in hertz: gentle slopes that don't shift the phase."""
    count = len(wave)

    def response(k):
        f = np.maximum(k * rate / count, 1e-3)
        gain = np.ones(len(f))
        if low:
            gain /= np.sqrt(1 + (low / f) ** 4)
        if high:
            gain /= np.sqrt(1 + (f / high) ** 4)
        return gain

    return circular(wave, response)


def room(rate, seconds, bright=5200, seed=3):
    """Returns the impulse response of a room: a soft start and a tail that loses its high frequencies."""
    rng = np.random.default_rng(seed)
    t = np.arange(int(rate * seconds * 1.3)) / rate
    noise = rng.normal(size=(len(t), 2)) * np.exp(-t * 6.9 / seconds)[:, None]
    noise *= np.clip(t / 0.02, 0, 1)[:, None]
    dark = filtered(noise, rate, 250, bright * 0.4)
    clear = filtered(noise, rate, 250, bright)
    fade = np.exp(-t * 5 / seconds)[:, None]
    response = clear * fade + dark * (1 - fade)
    return response / np.sqrt((response ** 2).sum(axis=0))


def balance(wave, rate, reach=5):
    """Leans the long-term spectrum towards that of a finished record, by a few decibels at most."""
    count = len(wave)
    power = (np.abs(np.fft.rfft(wave, axis=0)) ** 2).sum(axis=1)
    f = np.arange(len(power)) * rate / count
    centres = 2 ** np.arange(5.4, 13.9, 0.5)
    have = np.array([10 * np.log10(power[(f > c / 1.25) & (f < c * 1.25)].sum() + 1e-9) for c in centres])
    want = np.interp(np.log2(centres), [5.4, 6, 7, 9, 11, 12.5, 14], [-7, 0, -1, -4.5, -6.5, -9, -15])
    off = want - have
    off = np.clip(off - np.median(off), -reach, reach)
    off = np.convolve(np.pad(off, 1, mode='edge'), [0.25, 0.5, 0.25], mode='valid')

    def response(k):
        return 10 ** (np.interp(np.log2(np.maximum(k * rate / count, 20)), np.log2(centres), off) / 20)

    return filtered(circular(wave, response), rate, low=30)
