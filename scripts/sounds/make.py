"""Writes the app's sounds: `make.py beeps voices music`, or some of them."""

import json
import subprocess
import sys
from concurrent.futures import ProcessPoolExecutor
from pathlib import Path

import numpy as np
from scipy.signal import butter, fftconvolve, sosfilt

from beeps import BEEPS
from mix import loudness, master, room
from recordings import join
from speech import RATE as SPEECH_RATE
from speech import speak
from synth import RATE
from tracks import PLAYLIST, welcome

PROJECT = Path(__file__).resolve().parents[2]
SOUNDS = PROJECT / 'src/static/sounds'


def save(wave, rate, path, kilobits):
    """Writes an MP3 file, which Android, iOS and browsers can play."""
    path.parent.mkdir(parents=True, exist_ok=True)
    channels = 1 if wave.ndim == 1 else 2
    noise = np.random.default_rng(0).uniform(-0.5, 0.5, wave.shape) / 32768
    pcm = np.clip((wave + noise) * 32767, -32768, 32767).astype('<i2').tobytes()
    subprocess.run(
        ['ffmpeg', '-v', 'error', '-y', '-f', 's16le', '-ar', str(rate), '-ac', str(channels), '-i', '-', '-map_metadata', '-1',
         '-fflags', '+bitexact', '-c:a', 'libmp3lame', '-abr', '1', '-b:a', f'{kilobits}k', f'{path}.mp3'],
        input=pcm, check=True,
    )


def studio(wave, rate=SPEECH_RATE):
    """Trims a spoken line and gives it warmth, an even level and a little air around it."""
    heard = np.flatnonzero(np.abs(wave) > np.abs(wave).max() * 0.004)
    wave = wave[max(heard[0] - int(0.015 * rate), 0):heard[-1] + int(0.04 * rate)]
    fade = int(0.008 * rate)
    wave[:fade] *= np.linspace(0, 1, fade)
    wave[-4 * fade:] *= np.linspace(1, 0, 4 * fade)
    wave = sosfilt(butter(2, 95, 'highpass', fs=rate, output='sos'), wave)
    chest = sosfilt(butter(1, [170, 420], 'bandpass', fs=rate, output='sos'), wave)
    wave = wave + 0.2 * chest
    level = np.sqrt(np.convolve(wave ** 2, np.hanning(int(0.06 * rate)) / (0.03 * rate), mode='same') + 1e-9)
    loud = level.max()
    wave = wave * np.maximum(level / loud, 0.05) ** -0.12
    tail = fftconvolve(np.pad(wave, (0, int(0.12 * rate))), room(rate, 0.3, 4500)[:, 0])[:len(wave) + int(0.12 * rate)]
    wave = np.pad(wave, (0, int(0.12 * rate))) + 0.04 * tail
    wave[-int(0.06 * rate):] *= np.linspace(1, 0, int(0.06 * rate))
    return master(wave, rate, -16)


def beeps():
    for name, make in BEEPS.items():
        wave = make()
        save(wave * 10 ** ((-19 - loudness(wave, RATE)) / 20), RATE, SOUNDS / 'cues' / name, 96)


def voices():
    lines = json.loads(subprocess.run(['node', PROJECT / 'scripts/sounds/lines.mjs'], check=True, capture_output=True).stdout)
    english = [line for line in lines if isinstance(line['say'], str)]
    for line, wave in zip(english, speak([line['say'] for line in english])):
        save(studio(wave), SPEECH_RATE, PROJECT / line['file'], 48)
    for line in lines:
        if line not in english:
            save(studio(join(line['say'])), SPEECH_RATE, PROJECT / line['file'], 48)


def track(title):
    if title == 'welcome':
        save(welcome(), RATE, SOUNDS / 'coaching_welcome_page', 100)
    else:
        save(PLAYLIST[title](), RATE, SOUNDS / 'music' / f'Veza_Studio-{title.replace(" ", "_")}', 100)


def music():
    with ProcessPoolExecutor(4) as pool:
        list(pool.map(track, [*PLAYLIST, 'welcome']))


if __name__ == '__main__':
    for part in sys.argv[1:] or ['beeps', 'voices', 'music']:
        {'beeps': beeps, 'voices': voices, 'music': music}[part]()
