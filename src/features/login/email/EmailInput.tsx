import { Icon } from '@/components/icons/Icon';
import FormTextInput from '@/components/inputs/FormTextInput';
import { I18n } from '@/localisation/I18n';
import type { CredentialInputProps } from '../PasswordInput';

/** The form's "email". */
export function EmailInput({ errorMessage, placeholderText, textInputProps, ref }: CredentialInputProps) {
  return (
    <FormTextInput
      ref={ref}
      name="email"
      inputType="email"
      placeholderText={placeholderText ?? I18n.t('login.emailPlaceholder')}
      icon={(color) => <Icon name="mail" size={18} color={color} />}
      rules={{ required: true }}
      errorMessage={errorMessage}
      textInputProps={{
        autoCapitalize: 'none',
        keyboardType: 'email-address',
        textContentType: 'emailAddress',
        autoComplete: 'email',
        autoCorrect: false,
        returnKeyType: 'next',
        // The next field, or the next step, decides where the focus goes.
        blurOnSubmit: false,
        style: { minHeight: 18 },
        ...textInputProps,
      }}
    />
  );
}
