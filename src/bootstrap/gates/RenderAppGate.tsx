import { type ReactNode, useState } from 'react';

import { initRemoteConfig } from '@/utils/remoteConfig';
import { MaintenanceModeGate } from './MaintenanceModeGate';
import { MandatoryUpdateGate } from './MandatoryUpdateGate';

/** Nothing of the app shows during maintenance, or while it is too old for its backend. */
export function RenderAppGate({ language, children }: { language: string; children: ReactNode }) {
  // Before the gates' own first look, which would else go by an older interval between two fetches.
  useState(initRemoteConfig);
  return (
    <MaintenanceModeGate language={language}>
      <MandatoryUpdateGate language={language}>{children}</MandatoryUpdateGate>
    </MaintenanceModeGate>
  );
}
