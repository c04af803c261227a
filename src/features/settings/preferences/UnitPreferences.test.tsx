import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { startTestServer } from '@/api/testServer';
import { I18n } from '@/localisation/I18n';
import { useAuthStore } from '@/store/modules/auth';
import { useSettingsStore } from '@/store/modules/userSettings';
import { profileAnswers, testMember } from '@/store/testMember';
import { UnitPreferences } from './UnitPreferences';

jest.mock('@/utils/analytics');
jest.mock('@/components/dialogs/useDialog', () => ({ useDialog: () => ({ openToast: jest.fn() }) }));

test.each([
  ['gym weights', { unitSystem: 'METRIC', measurementUnits: null }, { unitSystem: 'imperial', measurementUnits: 'metric' }],
  ['Body Measurements', { unitSystem: null, measurementUnits: null }, { unitSystem: 'metric', measurementUnits: 'imperial' }],
  ['gym weights', { unitSystem: null, measurementUnits: 'IMPERIAL' }, { unitSystem: 'imperial', measurementUnits: 'imperial' }],
] as const)('a missing unit is metric, and changing "%s" of %j changes nothing else', async (name, stored, expected) => {
  I18n.locale = 'en-US';
  const settings = { ...testMember.settings, ...stored };
  const requests = startTestServer({
    ...profileAnswers({ settings }),
    LoginWithEmail: () => ({ data: { login: { accessToken: 'access', refreshToken: 'refresh' } } }),
  });
  await useAuthStore.getState().loginWithEmail({ email: 'anna@veza.example', password: 'a password' });
  render(<UnitPreferences />);
  const toggle = screen.getByRole('switch', { name: `${name}: kg` });
  await act(async () => fireEvent.press(toggle));

  const changes = requests.filter(({ operation }) => operation === 'UpdateSelfUser').map(({ variables }) => variables);
  const touched = name === 'gym weights' ? 'unitSystem' : 'measurementUnits';
  expect(changes.at(-1)).toEqual({ settings: { [touched]: 'IMPERIAL' } });
  expect(useSettingsStore.getState()).toMatchObject(expected);
});
