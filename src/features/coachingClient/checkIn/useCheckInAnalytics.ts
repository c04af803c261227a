import { logClientEvent } from '../logClientEvent';

export const useCheckInAnalytics = () => ({
  logCheckInCreatedEvent: () => logClientEvent('check-in-created'),
  logCheckInUpdatedEvent: () => logClientEvent('check-in-updated'),
});
