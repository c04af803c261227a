import { deviceInformation } from './deviceInformation';
import { outsideService } from './outsideService';

type Answer = { error: unknown; params?: Record<string, unknown> };

const service = outsideService('attribution');

/** Tells once a launch which outside link brought the member here, if one did. */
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
