import type { Context } from '../graphql/context';
import type { Account } from '../records';
import { chatToken, signature } from '../secrets';
import { picture, uploadUrl, video } from './media';

function profilePicture(context: Context, account: Account) {
  const upload = context.data.uploads.find(({ id }) => id === account.profilePictureId);
  const url = upload ? uploadUrl(context, upload) : account.portrait && picture(context, account.portrait)?.url;
  return url ? { url } : null;
}

function credentials({ data }: Context, account: Account) {
  const token = chatToken({ user_id: account.id, email: account.email }, data.chatSecret);
  const hash = signature(account.id, data.chatSecret);
  return {
    pinCode: account.pinCode,
    intercomHashAndroid: hash,
    intercomHashIOS: hash,
    intercomHashWeb: hash,
    intercomJwtAndroid: token,
    intercomJwtIOS: token,
    intercomJwtWeb: token,
  };
}

function coachView(context: Context, coach: Account) {
  return {
    id: coach.id,
    firstName: coach.firstName ?? '',
    email: coach.email,
    coachDetails: coach.coachDetails && { lineId: coach.coachDetails.lineId, video: video(context, coach.coachDetails.video) },
  };
}

export function accountView(context: Context, account: Account) {
  const { coaching } = account;
  const coach = coaching && context.data.accounts.find(({ id }) => id === coaching.coachAccountId);
  return {
    // Responses contain only fields of the schema, so the password's hash is never sent.
    ...account,
    profilePicture: profilePicture(context, account),
    credentials: credentials(context, account),
    coaches: coach ? [coachView(context, coach)] : [],
    clientDetails: coaching && { programStartDate: coaching.programStartDate, clientType: coaching.clientType },
  };
}
