import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { Component, createContext, type ReactNode } from 'react';
import { FailedPage } from './FailedPage';

interface Props {
  name: string;
  /** Whether a common header stands above the page. Its back button still works. */
  hasHeader?: boolean;
  children: ReactNode;
}

/** True inside of pages, also for the stacks that some of them hold. */
export const InsidePage = createContext(false);

/** Keeps an error in a page from ending the whole plug-in, and on phones the app. Only the way back is left of the page. */
export class PageBoundary extends Component<Props, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    QXLog.error('PageBoundary', `${this.props.name} can't be drawn`, error);
  }

  private readonly drawAgain = () => this.setState({ hasFailed: false });

  override render() {
    const { hasHeader, children } = this.props;
    if (this.state.hasFailed) return <FailedPage hasHeader={hasHeader} drawAgain={this.drawAgain} />;
    return <InsidePage value={true}>{children}</InsidePage>;
  }
}
