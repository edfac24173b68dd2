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
export class PageBoundary extends Component<Props, { hasFailed: boolean; error?: unknown }> {
  override state = { hasFailed: false, error: undefined };

  static getDerivedStateFromError = (error: unknown) => ({ hasFailed: true, error });

  override componentDidCatch(error: unknown): void {
    QXLog.error('PageBoundary', `${this.props.name} can't be drawn`, error);
  }

  private readonly drawAgain = () => this.setState({ hasFailed: false });

  override render() {
    const { hasHeader, children } = this.props;
    const { hasFailed, error } = this.state;
    if (hasFailed) return <FailedPage hasHeader={hasHeader} error={error} drawAgain={this.drawAgain} />;
    return <InsidePage value={true}>{children}</InsidePage>;
  }
}
