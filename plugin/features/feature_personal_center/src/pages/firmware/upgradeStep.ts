/** How far an update is, as the cloud and the phone app call it. The empty text says that nobody knows of one. */
const statuses = [
  '',
  'DOWNLOADING',
  'DOWNLOADED',
  'WAIT_INSTALL',
  'INSTALLING',
  'INSTALLED',
  'IDLE',
  'FAILED',
] as const;
export type OtaUpgradeStatus = (typeof statuses)[number];

const installing: OtaUpgradeStatus[] = ['DOWNLOADED', 'WAIT_INSTALL', 'INSTALLING', 'INSTALLED'];

export const isUnderWay = (status: OtaUpgradeStatus = ''): boolean =>
  status === 'DOWNLOADING' || installing.includes(status);

export const isOtaUpgradeStatus = (text: unknown): text is OtaUpgradeStatus =>
  statuses.some(status => status === text);

/** What the action button of a device stands for. */
export type UpgradeStep =
  /** Nobody could tell yet whether there is an update. */
  | 'unknown'
  | 'offline'
  | 'upToDate'
  | 'available'
  | 'forceUpdate'
  | 'waiting'
  | 'downloading'
  | 'installing'
  | 'retry';

/** All that the step depends on. */
export interface Upgrade {
  isOnline: boolean;
  /** An update was offered since the page opened. */
  wasOffered?: boolean;
  /** The newest answer of the cloud still offers it. */
  isOffered?: boolean;
  /** May install the newest firmware once more. */
  isDealer?: boolean;
  /** A command is on its way, or the device hasn't reported since. */
  isWaiting?: boolean;
  status?: OtaUpgradeStatus;
  progress?: number;
  /** The phone app told of the status while the page was open. */
  isEvent?: boolean;
}

type Rule = [step: UpgradeStep, applies: (upgrade: Upgrade) => unknown];

/** The first rule that applies decides. */
const rules: Rule[] = [
  // To install an update, the device restarts.
  ['offline', ({ isOnline, status }) => !isOnline && status !== 'INSTALLING'],
  ['waiting', ({ isWaiting }) => isWaiting],
  ['unknown', ({ wasOffered, isDealer }) => wasOffered === undefined && !isDealer],
  ['upToDate', ({ wasOffered, isDealer }) => !wasOffered && !isDealer],
  ['forceUpdate', ({ status, wasOffered }) => status === undefined && !wasOffered],
  ['available', ({ status }) => !status],
  ['downloading', ({ status }) => status === 'DOWNLOADING'],
  ['installing', ({ status = '' }) => installing.includes(status)],
  ['available', ({ status, isOffered }) => status === 'IDLE' && isOffered],
  ['forceUpdate', ({ status, isDealer }) => status === 'IDLE' && isDealer],
  ['upToDate', ({ status }) => status === 'IDLE'],
  ['retry', ({ progress = 0, isEvent }) => progress > 0 || isEvent],
];

/** An update that failed before it really began is offered as if it were new. */
export const upgradeStep = (upgrade: Upgrade): UpgradeStep =>
  rules.find(([, applies]) => applies(upgrade))?.[0] ?? 'available';
