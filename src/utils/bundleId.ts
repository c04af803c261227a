import { deviceInformation } from '@/platform/deviceInformation';
import { isIOS } from './os';

export const BundleIdsAndroidEnum = {
  debug: 'com.veza.app.wip',
  staging: 'com.veza.app.staging',
  release: 'com.veza.app',
} as const;

export const BundleIdsIOSEnum = {
  debug: 'com.veza.app.gubed',
  staging: 'com.veza.app.ateb',
  release: 'com.veza.app',
} as const;

const ids = isIOS ? BundleIdsIOSEnum : BundleIdsAndroidEnum;

export const isDebugBundleID = () => deviceInformation.applicationId() === ids.debug;
export const isStagingBundleID = () => deviceInformation.applicationId() === ids.staging;
/** An unknown id counts as a release, too. */
export const isReleaseBundleID = () => !isDebugBundleID() && !isStagingBundleID();
