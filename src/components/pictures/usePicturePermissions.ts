import { I18n } from '@/localisation/I18n';
import { deviceInformation } from '@/platform/deviceInformation';
import { type PermissionName, permissions, type PermissionStatus } from '@/platform/permissions';
import { isAndroid } from '@/utils/os';
import { useDialog } from '../dialogs/useDialog';

type PictureOrigin = 'camera' | 'library';

async function checkPermission(name: PermissionName, refusals: PermissionStatus[] = ['blocked']): Promise<PermissionStatus> {
  const current = await permissions.check(name);
  const status = current === 'denied' ? await permissions.request(name) : current;
  if (refusals.includes(status)) throw new Error('permissions denied');
  return status;
}

/** Android's camera would ask again at once, and her second refusal is for good. */
const checkCameraPermissions = () => checkPermission('camera', ['blocked', 'denied']);

/** Since Android 13 the system's picker hands over what she chooses, without a permission. */
const checkLibraryPermissions = async () =>
  isAndroid && deviceInformation.androidApiLevel >= 33 ? 'granted' : checkPermission('storage');

/** One and the same for every toast: pressed twice, the message shows once. */
const openSettings = () => void permissions.openSettings().catch(() => undefined);

/** Each check answers the permission's status, or fails when she has refused it. */
export function usePicturePermissions() {
  const { openToast } = useDialog();

  const displayPermissionDeniedToast = (origin: PictureOrigin) =>
    openToast({
      toastProps: {
        type: 'error',
        message: I18n.t(`permissions.${origin}Denied`),
        onPress: openSettings,
      },
      toastDuration: 5000,
    });

  return {
    checkCameraPermissions,
    checkLibraryPermissions,
    checkVideoLibraryPermissions: checkLibraryPermissions,
    displayPermissionDeniedToast,
  };
}
