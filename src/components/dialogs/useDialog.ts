import { createContext, useContext, useState, type ComponentType } from 'react';

import { useAuthStore } from '@/store/modules/auth';
import type { LoaderOptions } from '@/store/modules/interface';
import type { AlertProps } from './alert';

export type ToastType = 'error' | 'warning' | 'success' | 'info' | 'custom';

export interface ToastProps {
  message: string;
  /** Chooses the icon and the colour; "custom" has no icon. */
  type: ToastType;
  /** Run before the toast closes. */
  onPress?: () => void;
  withCloseIcon?: boolean;
  /** Given by the dialog layer. */
  close: () => void;
}

export interface ToastRequest {
  /** `Toast` when absent. */
  toastComponent?: ComponentType<ToastProps>;
  toastProps: Omit<ToastProps, 'close'>;
  /** In milliseconds; without it the toast stays until it is pressed. */
  toastDuration?: number;
}

export interface DialogContextValue {
  /** Answers the toast's id. */
  openToast: (request: ToastRequest) => string;
  /** Covers the whole app. Answers what ends this wait, in every outcome, and tells whether she has waited. */
  openLoader: (options?: LoaderOptions) => () => boolean;
  closeToast: (id: string) => void;
  /** Replaces the alert that is open. Answers how to close this one when its question has become pointless. */
  openAlert: (alert: AlertProps) => () => void;
}

// Without a provider there are no operations.
export const DialogContext = createContext({} as DialogContextValue);

const isSignedIn = () => useAuthStore.getState().connected;

/** `openToast`, `openLoader`, `closeToast` and `openAlert` of the dialog layer. */
export function useDialog(): DialogContextValue {
  const dialogs = useContext(DialogContext);
  const [isForMember] = useState(isSignedIn);

  /** What failed because her session ended needs no word of its own: she has been told that it did. */
  const openToast = (request: ToastRequest) => {
    const isFailure = request.toastProps.type === 'warning' || request.toastProps.type === 'error';
    return isFailure && isForMember && !isSignedIn() ? '' : dialogs.openToast(request);
  };
  return { ...dialogs, openToast };
}
