import { I18n } from '@/localisation/I18n';
import { isChinese } from '@/localisation/languages';
import { getBuildSetting } from '@/platform/buildSettings';
import { links } from '@/platform/links';
import { BundleIdsAndroidEnum } from './bundleId';
import { isIOS } from './os';

export const STORE_URL = isIOS
  ? (getBuildSetting('IOS_STORE_URL') ?? 'https://apps.apple.com/app/id0000000000')
  : `https://play.google.com/store/apps/details?id=${BundleIdsAndroidEnum.release}`;
export const STATUS_URL = getBuildSetting('STATUS_URL') ?? 'https://status.veza.example/';
export const SUPPORT_EMAIL = getBuildSetting('SUPPORT_EMAIL') ?? 'support@veza.example';
export const VEZA_URL = getBuildSetting('VEZA_URL') ?? 'https://veza.example/';
const COACHING_HELP_URL = getBuildSetting('COACHING_HELP_URL') ?? 'https://support.veza.example/zh-hant/coaching-screens';
/** The messaging service's address that precedes the id of a coach. */
const LINE_ADD_FRIEND_URL = getBuildSetting('LINE_ADD_FRIEND_URL') ?? 'https://line.veza.example/add-friend/';
const WEB_SHOP_URL = getBuildSetting('WEB_SHOP_URL') ?? 'https://shop.veza.example';

const COMMUNITY_GROUP = {
  id: getBuildSetting('COMMUNITY_GROUP_ID') ?? '0',
  url: getBuildSetting('COMMUNITY_GROUP_URL') ?? 'https://community.veza.example/',
};

/** A link that the system can't open is dropped. */
const open = (url: string) => links.open(url).catch(() => undefined);

export const openWebsite = () => open(VEZA_URL);
const openPage = (page: string) => open(`${VEZA_URL}${isChinese(I18n) ? '' : 'en/'}${page}/`);
export const openTerms = () => openPage('terms');
export const openPrivacyPolicy = () => openPage('privacy-policy');

/** The shop's page about one-to-one coaching; `medium` tells the shop where she came from. */
export const openCoachingOffer = (medium: string) =>
  open(`${WEB_SHOP_URL}/product/coaching/coaching/?utm_source=app&utm_medium=${medium}&utm_campaign=coaching`);

/** Phones open the Facebook app for everyone, but tell only a declared asker whether it is there. */
export function openFacebookAppOrWebsite(): void {
  const inApp = isIOS ? `fb://profile/${COMMUNITY_GROUP.id}/` : `fb://group/${COMMUNITY_GROUP.id}`;
  links.open(inApp).catch(() => open(COMMUNITY_GROUP.url));
}

/** How the coaching screens get her health data. */
export const openCoachingHelp = () => open(COACHING_HELP_URL);

/** Fails when nothing on the phone can open it. */
export const openLineContact = (lineId: string) => links.open(`${LINE_ADD_FRIEND_URL}${encodeURIComponent(lineId)}`);
