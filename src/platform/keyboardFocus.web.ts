import type { KeyboardFocus } from './keyboardFocus';

function nameByHeading(dialog: HTMLElement): boolean {
  const heading = dialog.querySelector('h1, h2, h3, [role=heading]') ?? dialog.querySelector('[dir=auto]');
  const name = dialog.getAttribute('aria-label') ?? heading?.textContent;
  if (name) dialog.setAttribute('aria-label', name);
  return Boolean(name);
}

/** Its content can be fetched first. */
function nameOnceDrawn(dialog: HTMLElement): () => void {
  const content = new MutationObserver(() => nameByHeading(dialog) && content.disconnect());
  if (!nameByHeading(dialog)) content.observe(dialog, { childList: true, subtree: true });
  return () => content.disconnect();
}

/** Again and again: what comes in with an animation can't be focused before that has begun. */
function focusOnceVisible(dialog: HTMLElement): () => void {
  let frame = 0;
  const focus = () => {
    // A field of its own may have taken it, or the next dialog.
    if (dialog.contains(document.activeElement) || dialog.closest('[inert]')) return;
    dialog.focus({ preventScroll: true });
    frame = requestAnimationFrame(focus);
  };
  focus();
  return () => cancelAnimationFrame(frame);
}

/** Where the keyboard belongs once the dialog is closed that has taken the place of another. */
let due: HTMLElement | undefined;

/** A screen that comes back is drawn first: tries for half a second. */
function giveBack(control: HTMLElement, frames = 30): void {
  control.focus({ preventScroll: true });
  if (control.closest('[inert]')) {
    // A dialog that is leaving gives back as well: the first one counts.
    if (!due?.isConnected) due = control;
  } else if (frames > 0 && document.activeElement?.matches('body, [inert] *')) {
    requestAnimationFrame(() => giveBack(control, frames - 1));
  }
}

export const keyboardFocus: KeyboardFocus = {
  hold() {
    const holder = document.activeElement;
    return () => {
      const isThere = holder instanceof HTMLElement && holder !== document.body && holder.isConnected;
      const control = isThere ? holder : due;
      if (!isThere) due = undefined;
      // React ends its work by focusing again what had the focus before.
      if (control) queueMicrotask(() => giveBack(control));
    };
  },
  enter(view) {
    const dialog = view as unknown as HTMLElement | null;
    if (!dialog) return undefined;
    // The ring belongs around controls.
    dialog.style.outline = 'none';
    const stops = [nameOnceDrawn(dialog), focusOnceVisible(dialog)];
    return () => stops.forEach((stop) => stop());
  },
  // A browser's reader goes with the keyboard.
  readFrom: () => undefined,
};
