import { getStatisticsRepository } from '../composition/getStatisticsRepository';

/** A tap, as it is recorded for usage statistics. */
export interface ClickEvent {
  key: string;
  /** The current page if missing. */
  page?: string;
  params?: Record<string, unknown>;
}

/**
 * Shared by all components. The duration of a page view counts from the last recorded moment, whichever component
 * recorded it.
 */
let currentPage = '';
let lastTime = 0;

function recordView(from: string, to: string): void {
  const now = Date.now();
  getStatisticsRepository().recordView(from, to, lastTime === 0 ? 0 : now - lastTime);
  lastTime = now;
}

function leavePlugin(callback: string): void {
  console.debug(`pageViewEvent ${callback}`, currentPage);
  recordView(currentPage, '');
}

export const pageRecorder = {
  onResumePlugin() {
    console.debug('pageViewEvent onResumePlugin', currentPage);
    lastTime = 0;
    recordView('', currentPage);
  },
  onPausePlugin: () => leavePlugin('onPausePlugin'),
  onClosePlugin() {
    leavePlugin('onClosePlugin');
    // The phone app can start the plug-in again in the same program. What was last seen doesn't last until then.
    currentPage = '';
    lastTime = 0;
  },
  onRecordView(page: string) {
    console.debug('pageViewEvent onRecordView', page);
    recordView(currentPage, page);
    currentPage = page;
  },
  onRecordClick({ key, page, params }: ClickEvent) {
    console.debug('pageViewEvent onRecordClick', key);
    getStatisticsRepository().onClick(page || currentPage, key, params ?? {});
  },
};

/** Records page views and taps. The returned object is always the same, so it is safe in dependency lists. */
export const useRecordEvent = () => pageRecorder;
