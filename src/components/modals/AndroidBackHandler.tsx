import { useModalAndroidBackHandler, type BackHandlerParams } from './useModalAndroidBackHandler';

/** `useModalAndroidBackHandler` for a part of a screen that comes and goes. */
export function AndroidBackHandler({ hookParams }: { hookParams: BackHandlerParams }) {
  useModalAndroidBackHandler(hookParams);
  return null;
}
