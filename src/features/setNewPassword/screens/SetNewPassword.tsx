import { useNavigation } from '@react-navigation/native';

import { getValidationSchemaForNewPassword } from '@/features/login/credentialRules';
import { I18n } from '@/localisation/I18n';
import { SetNewPasswordForm } from './SetNewPasswordForm';

export function SetNewPassword() {
  const navigation = useNavigation();
  return (
    <SetNewPasswordForm
      title={I18n.t('setNewPassword.view.title')}
      buttonText={I18n.t('global.next')}
      passwordValidationRule={getValidationSchemaForNewPassword()}
      onSubmit={(password) => navigation.navigate('ConfirmNewPassword', { password })}
    />
  );
}
