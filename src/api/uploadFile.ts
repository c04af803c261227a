import { type FileRequest, sendFile } from '@/platform/fileSender';

type Target = Pick<FileRequest, 'path' | 'url'>;
type Settings = Pick<FileRequest, 'method' | 'headers'>;

interface Callbacks {
  /** In whole percent. */
  onProgress?: (percentage: number) => void;
}

/** A large film may take many minutes, but not two of them without a byte. */
const CHECK_PERIOD = 40_000;
const SILENT_CHECKS = 3;

/** Sends a file to an address outside the API, with nothing of the member's session. */
export async function uploadFile(target: Target, { onProgress }: Callbacks, settings: Settings): Promise<void> {
  const breakOff = new AbortController();
  // Counted rather than timed: a phone that wakes up lets the first check come before the news of what was sent.
  let silentChecks = 0;
  const watch = setInterval(() => {
    silentChecks += 1;
    if (silentChecks === SILENT_CHECKS) breakOff.abort();
  }, CHECK_PERIOD);
  const report = (sent: number, expected: number) => {
    silentChecks = 0;
    if (expected > 0) onProgress?.(Math.round((sent / expected) * 100));
  };
  try {
    const { status, body } = await sendFile({ ...target, ...settings, onProgress: report, signal: breakOff.signal });
    if (status < 200 || status > 299) throw new Error(`The upload was answered with status ${status}.`);
    // A hotel's sign-in page answers with success, too.
    if (/^\s*</.test(body)) throw new Error('The upload was answered with a page.');
  } finally {
    clearInterval(watch);
  }
}
