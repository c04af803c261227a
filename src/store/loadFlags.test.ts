import axios from 'axios';

import { deviceInformation } from '@/platform/deviceInformation';
import { loadFlags } from './loadFlags';
import { useABTestingStore } from './modules/abTesting';
import { useAuthStore } from './modules/auth';

jest.mock('@/utils/envVars', () => ({ getEnvironmentVariable: (name: string) => name }));

const DASHBOARD = 'october-2024-coaching-dashboard';
const loadFrom = async (data: unknown) => {
  jest.spyOn(axios, 'get').mockResolvedValue({ status: 200, data });
  await loadFlags().catch(() => undefined);
  return useABTestingStore.getState()[DASHBOARD];
};

test('an answer without flags, as the sign-in page of a hotel gives, takes nothing away from her', async () => {
  useAuthStore.setState({ connected: true });
  useABTestingStore.setState({ [DASHBOARD]: true });
  for (const answer of ['<!doctype html><title>Welcome</title>', null, {}, { features: null }]) {
    expect(await loadFrom(answer)).toBe(true);
  }
  expect(await loadFrom({ features: {} })).toBe(false);
  expect(await loadFrom({ features: { [DASHBOARD]: { defaultValue: true } } })).toBe(true);
});

test.each([
  ['com.veza.app', 'https://cdn.growthbook.io'],
  ['com.veza.app.staging', 'https://cdn.growthbook.io'],
  ['com.veza.app.wip', 'API_DOMAIN'],
])('%s asks %s for its flags', async (id, host) => {
  jest.spyOn(deviceInformation, 'applicationId').mockReturnValue(id);
  await loadFrom({ features: {} });
  expect(axios.get).toHaveBeenLastCalledWith(`${host}/api/features/GROWTHBOOK_SDK_KEY`, expect.anything());
});
