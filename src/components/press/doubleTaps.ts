import type { GestureResponderEvent } from 'react-native';

type PressHandler = (event: GestureResponderEvent) => void;

/** Longest time between the two presses of a double tap, in milliseconds. */
export const ARRIVAL_MS = 350;

/**
 * Longest time between the first and the last of three or more quick presses, in milliseconds. Without this end, a member who keeps
 * tapping a button would be ignored until she pauses.
 */
const LONGEST_MS = 1000;

/** Longest distance between the two presses of a double tap, in points. */
const SPOT_SIZE = 30;

/** Longest distance between two presses on the same word, in points. */
const WORD_SIZE = 60;

/** The last press that counted. */
let lastPress = { control: undefined as unknown, time: -Infinity, x: 0, y: 0 };

/** How many touches near the last press have followed one another quickly, itself included. */
let quickTouches = 1;
let lastTouchTime = 0;

/** Whether a page has just closed by itself, with no press since. */
let hasPageClosed = false;

/**
 * Wraps the `onPress` of a control. The second press of a double tap counts only on the control that the first one has hit.
 * Otherwise it would press whatever the first one has opened, closed or moved.
 */
export const withoutStrayTaps = (onPress?: PressHandler | null): PressHandler | undefined =>
  onPress ? (event) => (isStrayTap(event) ? undefined : onPress(event)) : undefined;

function isStrayTap(event: GestureResponderEvent): boolean {
  const control = event.currentTarget;
  const time = getTime(event);
  const distance = getDistance(event);
  const isQuick = time - lastPress.time < (quickTouches > 2 ? LONGEST_MS : ARRIVAL_MS);
  const isMeantForLast = hasPageClosed ? distance < WORD_SIZE : isQuick && distance < SPOT_SIZE;
  if (isMeantForLast && control !== lastPress.control) return true;

  lastPress = { control, time, x: event.nativeEvent.pageX, y: event.nativeEvent.pageY };
  lastTouchTime = time;
  quickTouches = 1;
  hasPageClosed = false;
  return false;
}

/**
 * Counts quick touches. The app's root view calls this for every touch, because the second of three often finds no control while a
 * page opens. The third would then press what has appeared.
 */
export function noteTouch(event: GestureResponderEvent): boolean {
  const time = getTime(event);
  const isQuick = time - lastTouchTime < ARRIVAL_MS && getDistance(event) < SPOT_SIZE;
  quickTouches = isQuick ? quickTouches + 1 : 1;
  lastTouchTime = time;
  // False, so that the touch still reaches the control under the finger.
  return false;
}

/**
 * Call this when a page closes by itself some time after a press. For a second, a member who presses the same button again because
 * she has waited doesn't hit what lies beneath.
 */
export function notePageClosing() {
  hasPageClosed = true;
  setTimeout(() => {
    hasPageClosed = false;
  }, LONGEST_MS);
}

/** Returns the distance from the last press, in points. */
const getDistance = ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
  Math.hypot(pageX - lastPress.x, pageY - lastPress.y);

/** On phones the time of the touch itself: a busy phone delivers it late. Browsers have it in `timeStamp`. */
const getTime = ({ nativeEvent, timeStamp }: GestureResponderEvent) => nativeEvent.timestamp ?? timeStamp;
