import { createProductAnalytics } from '@/platform/productAnalytics';
import { getEnvironmentVariable } from './envVars';

/** The app's one product-analytics client. */
export const mixpanel = createProductAnalytics({
  token: getEnvironmentVariable('MIXPANEL_TOKEN'),
  host: getEnvironmentVariable('MIXPANEL_HOST'),
});
