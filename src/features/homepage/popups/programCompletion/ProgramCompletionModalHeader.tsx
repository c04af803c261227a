import { I18n } from '@/localisation/I18n';
import { useProfileStore } from '@/store/modules/userProfile';
import { CelebrationBand } from '../CelebrationBand';

export function ProgramCompletionModalHeader() {
  const name = useProfileStore((profile) => profile.firstName) ?? '';
  return <CelebrationBand title={I18n.t('programCompletionModal.title', { name })} />;
}
