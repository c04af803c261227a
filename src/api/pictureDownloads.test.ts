import { pictureFiles } from '@/platform/pictureFiles';
import { getEnvironmentVariable } from '@/utils/envVars';
import { authorizationFor } from './backendAddress';
import { saveImageInAlbum } from './pictureDownloads';
import { saveTokens } from './tokens';

jest.mock('@/platform/pictureFiles', () => ({
  pictureFiles: { download: jest.fn(), remove: jest.fn(async () => undefined), saveToLibrary: jest.fn() },
}));

const backend = getEnvironmentVariable('API_DOMAIN');
const { host } = new URL(backend);
const files = jest.mocked(pictureFiles);

test.each([
  [`${backend}/uploads/1`, true],
  [`${backend.toUpperCase()}/uploads/1`, true],
  [`https://cdn.example/uploads/1?from=${backend}`, false],
  [`${backend}.example/uploads/1`, false],
  [`${backend}@cdn.example/uploads/1`, false],
  [`http://${host}/uploads/1`, false],
  [`//cdn.example/uploads/1`, false],
  ['file:///data/picture.jpg', false],
  ['http://[', false],
  [undefined, false],
])('a picture at %s gets the token: %s', (address, isOwn) => {
  expect(authorizationFor(address, 'token')).toEqual(isOwn ? { Authorization: 'Bearer token' } : {});
});

describe('saving a picture in the album', () => {
  const save = () => saveImageInAlbum(`${backend}/uploads/1`);
  const downloadedNames = () => files.download.mock.calls.map(([, name]) => name);

  beforeEach(async () => {
    jest.clearAllMocks();
    await saveTokens({ accessToken: 'token', refreshToken: 'refresh' });
    files.download.mockImplementation(async (_, name) => `/data/veza/${name}`);
    files.saveToLibrary.mockResolvedValue();
  });

  test('two at once use files of their own, which are removed', async () => {
    await Promise.all([save(), save()]);
    expect(files.download.mock.calls[0][2]).toEqual({ Authorization: 'Bearer token' });
    const names = downloadedNames();
    expect(new Set(names).size).toBe(2);
    expect(files.saveToLibrary.mock.calls).toEqual(names.map((name) => [`file:///data/veza/${name}`, 'Veza']));
    expect(files.remove.mock.calls.flat().sort()).toEqual([...names].sort());
  });

  test.each(['download', 'saveToLibrary'] as const)('fails when the %s fails, and leaves no file behind', async (step) => {
    files[step].mockRejectedValue(new Error('no'));
    await expect(save()).rejects.toThrow('no');
    expect(files.saveToLibrary).toHaveBeenCalledTimes(step === 'download' ? 0 : 1);
    expect(files.remove.mock.calls.flat()).toEqual(downloadedNames());
  });
});
