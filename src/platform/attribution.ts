import { deviceInformation } from './deviceInformation';
import { outsideService } from './outsideService';

type Answer = { error: unknown; params?: Record<string, unknown> };

const service = outsideService('attribution');

/** Calls the listener at most once, with the data of the campaign link that brought the member here (if any) or with an error. */
export function subscribeToAttribution(listener: (answer: Answer) => void) {
  if (!service.isOn) return;
  deviceInformation
    .deviceId()
    .then((id) => service.read(`link?device=${id}`))
    .then(
      (params) => listener({ error: null, params }),
      (error: unknown) => listener({ error }),
    );
}
