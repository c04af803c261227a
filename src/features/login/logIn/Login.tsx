import { View } from 'react-native';

import { signInPageStyles } from '../email/signInPageStyles';
import { LoginForm } from './LoginForm';

export function Login() {
  return (
    <View style={signInPageStyles.page}>
      <LoginForm />
    </View>
  );
}
