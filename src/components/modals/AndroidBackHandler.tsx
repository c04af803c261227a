import { useModalAndroidBackHandler, type BackHandlerParams } from './useModalAndroidBackHandler';

/** `useModalAndroidBackHandler` as a component, which a screen can render under a condition. */
export function AndroidBackHandler({ hookParams }: { hookParams: BackHandlerParams }) {
  useModalAndroidBackHandler(hookParams);
  return null;
}
