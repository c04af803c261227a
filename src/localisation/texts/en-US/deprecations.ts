export const deprecations = {
  fbAuthDropped:
    'Veza no longer supports authentication using Facebook. Please use the reset password feature in order to log in.',
} as const;
