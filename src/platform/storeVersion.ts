import { outsideService } from './outsideService';
import { read, text, whole } from './schema';

const answer = whole({ version: text });

/** The version that the phone's store offers; nothing where no address is set that knows it. */
export async function readStoreVersion(): Promise<string | undefined> {
  const service = outsideService('store-version');
  return service.isOn ? read(answer, await service.read())?.version : undefined;
}
