import { getBuildSetting } from '@/platform/buildSettings';
import { deviceInformation } from '@/platform/deviceInformation';
import { getEnvironmentVariable, getNodeEnvironment } from './envVars';

jest.mock('@/platform/buildSettings');
const build = (settings: Record<string, string>) => jest.mocked(getBuildSetting).mockImplementation((name) => settings[name]);

test.each([
  ['com.veza.app.wip', 'development', 'Debug'],
  ['com.veza.app.staging', 'staging', 'Staging'],
  ['com.veza.app', 'production', 'Release'],
  ['com.someone.else', 'production', 'Release'],
])('%s runs in %s', (id, environment, name) => {
  build({});
  jest.spyOn(deviceInformation, 'applicationId').mockReturnValue(id);
  expect([getNodeEnvironment(), getEnvironmentVariable('ENV_NAME')]).toEqual([environment, name]);
});

test('a build overrides a setting by its own name, not by that of the application id', () => {
  jest.spyOn(deviceInformation, 'applicationId').mockReturnValue('com.veza.app.staging');
  build({ ENV_NAME: 'Debug', API_DOMAIN_Debug: 'http://mine', API_DOMAIN_Staging: 'http://other' });
  expect(getEnvironmentVariable('API_DOMAIN')).toBe('http://mine');
  build({ API_DOMAIN_Debug: 'http://mine' });
  expect(getEnvironmentVariable('API_DOMAIN')).toContain('staging');
});
