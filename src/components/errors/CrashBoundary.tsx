import { Component, type ReactNode } from 'react';

import { captureException } from '@/utils/analytics';
import { CrashScreen } from './CrashScreen';

interface Props {
  children: ReactNode;
  /** The way out of a screen that fell alone. */
  goBack?: () => void;
}

/** What can't be drawn would leave a white screen: here she can start anew. */
export class CrashBoundary extends Component<Props, { hasCrashed: boolean }> {
  static getDerivedStateFromError = () => ({ hasCrashed: true });
  override state = { hasCrashed: false };

  override componentDidCatch(error: unknown) {
    captureException(error, 'crash-boundary');
  }

  override render() {
    return this.state.hasCrashed ? <CrashScreen goBack={this.props.goBack} /> : this.props.children;
  }
}
