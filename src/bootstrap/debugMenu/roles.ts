import { useProfileStore } from '@/store/modules/userProfile';
import { isReleaseBundleID } from '@/utils/bundleId';

const ELEVATED = ['admin', 'coach', 'head-coach', 'partner', 'ADMIN', 'COACH', 'HEAD_COACH', 'PARTNER'];

export const isElevated = (role: string | null | undefined) => ELEVATED.includes(role ?? '');

/** In the released app such access must be asked for expressly. */
export function useHasAdminAccess(evenInRelease = false): boolean {
  const role = useProfileStore((state) => state.role);
  if (!role || (isReleaseBundleID() && !evenInRelease)) return false;
  return ['partner', 'influencer', 'admin'].includes(role.toLowerCase());
}
