/**
 * Saves the first value of a burst at once and the last one `wait` milliseconds after it has come; never two at a time,
 * so that an older total can't arrive last.
 */
export function saveBurst<Value>(wait: number, save: (value: Value) => Promise<void>) {
  let pending: { value: Value } | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isSaving = false;

  async function saveLatest() {
    if (isSaving || timer !== undefined || !pending) return;
    await send(pending.value);
  }
  async function send(value: Value) {
    pending = undefined;
    isSaving = true;
    await save(value);
    isSaving = false;
    await saveLatest();
  }

  return {
    push(value: Value) {
      const isFirst = timer === undefined && !isSaving;
      clearTimeout(timer);
      timer = setTimeout(() => {
        timer = undefined;
        void saveLatest();
      }, wait);
      pending = { value };
      if (isFirst) void send(value);
    },
    /** Something that was pushed isn't saved yet. */
    isBusy: () => isSaving || pending !== undefined,
  };
}
