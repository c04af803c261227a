import { randomUUID } from 'node:crypto';

import type { UpdateSelfUserMutationVariables, UpsertPushTokenInput } from '@/definitions/graphql/generated';
import { Refusal } from '../graphql/errors';
import type { Operations } from '../graphql/operations';
import { findProgram } from '../programCatalogue';
import { hashPassword, newDigits } from '../secrets';
import { mailToken, redeemMailToken } from '../sessions';
import { accountView } from '../views/account';

export const selfUserOperations: Operations = {
  members: {
    selfUser: (_: object, context) => accountView(context, context.account),

    /** Fields that are left out stay as they are. Null clears a field, except the password and `shouldDisplayOnboarding`. */
    async updateSelfUser({ input }: { input: UpdateSelfUserMutationVariables }, context) {
      const { account } = context;
      const { credentials, settings, notifications, shouldDisplayOnboarding, ...changes } = input;
      if (changes.activeProgramId) findProgram(context, changes.activeProgramId);
      const passwordHash = credentials?.password ? await hashPassword(credentials.password) : null;

      Object.assign(account, changes);
      Object.assign(account.settings, settings);
      if (shouldDisplayOnboarding != null) account.shouldDisplayOnboarding = shouldDisplayOnboarding;
      if (notifications?.cleverTapUserId !== undefined) account.cleverTapUserId = notifications.cleverTapUserId;
      if (credentials?.pinCode !== undefined) account.pinCode = credentials.pinCode;
      if (passwordHash) {
        account.passwordHash = passwordHash;
        if (!account.methods.includes('EMAIL')) account.methods.push('EMAIL');
      }
      return accountView(context, account);
    },

    updateUserSettings({ input }: { input: { profilePictureUsageAllowed?: boolean | null } }, { account }) {
      return Object.assign(account.settings, input);
    },

    requestUserPinCodeReset(_: object, { account, backend }) {
      const code = newDigits(6);
      const link = `veza://resetpincode/${code}`;
      mailToken(backend, account, 'pin-reset', code, {
        subject: 'Reset your PIN',
        text: `Type this code in the app: ${code}`,
        link,
      });
      return { requested: true };
    },

    removeSelfUserPinCode({ resetPinCodeToken }: { resetPinCodeToken: string }, { account, data }) {
      if (!redeemMailToken(data, 'pin-reset', resetPinCodeToken, account))
        throw new Refusal('The code is wrong or too old.', 400);
      account.pinCode = null;
      return { requested: true };
    },

    upsertPushToken({ params }: { params: UpsertPushTokenInput }, { account, data }) {
      const token = { id: randomUUID(), accountId: account.id, ...params };
      data.pushTokens = [...data.pushTokens.filter(({ deviceId }) => deviceId !== params.deviceId), token];
      return { ...token, userId: account.id };
    },
  },
};
