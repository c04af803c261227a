import type { OwnPictureType } from '@/api/ProgressPictures';
import { I18n } from '@/localisation/I18n';

/** The menu of picture sources; the first entry cancels. A collage can use earlier pictures where there are any. */
export function getMenuOption(type: OwnPictureType, total?: number): string[] {
  return [
    I18n.t('global.cancel'),
    I18n.t('progressPictures.takePicture'),
    I18n.t('progressPictures.choosePicture'),
    ...(type !== 'pictures' && Number(total) > 0 ? [I18n.t('progressPictures.selectPreviousPicture')] : []),
  ];
}
