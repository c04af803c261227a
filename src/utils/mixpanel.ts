import { createProductAnalytics } from '@/platform/productAnalytics';
import { getEnvironmentVariable } from './envVars';

/** The app's one product-analytics client. */
export const mixpanel = createProductAnalytics(getEnvironmentVariable('MIXPANEL_TOKEN'));
