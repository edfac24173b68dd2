/*
 * Lists, adds, changes and removes the timers of the plug-in's device. On the own phone app each
 * request names the device and waits for the host's outcome within the `online` limit. On the Mi
 * App the timers are objects from its scene service, and changing or removing one calls the
 * timer's own methods.
 */
import { QXPluginSDK } from '@norvane/sdk/src/host/QXPluginSDK';
import { online } from '@norvane/sdk/src/limits/limits';
import { byHost } from '../foreign/byHost';
import { askForeign } from '../foreign/foreignHost';
import { ownDeviceId } from '../host/hostGlobals';
import { hostOutcome } from '../host/hostOutcome';
import { required } from '../host/required';

/** A timer of another maker's host saves and removes itself. */
interface ForeignTimer {
  name: string;
  setting: object;
  /**
   * Takes the name and the whole setting, not just the part that differs.
   */
  save(change: { name: string; setting: object }): Promise<unknown>;
  remove(): Promise<unknown>;
}

/**
 * The one request here whose answer from the own phone app is handed on; those that change timers
 * give true instead.
 */
async function getServerTimers(): Promise<unknown> {
  return hostOutcome(online, callback => required(QXPluginSDK?.getTimers)(ownDeviceId(), callback));
}

/**
 * The host wants the arguments in another order than callers give them: the fourth comes first,
 * then the second, the first and the third. Keep both orders when changing either side.
 */
async function qxAddOrEditTimer(first: unknown, second: unknown, third: unknown, fourth: unknown) {
  await hostOutcome(online, callback =>
    required(QXPluginSDK?.addOrSetTimer)(ownDeviceId(), fourth, second, first, third, callback),
  );
  return true;
}

async function updateTimer(timer: unknown, isEnabled: boolean): Promise<unknown> {
  await hostOutcome(online, callback =>
    required(QXPluginSDK?.updateTimerStatus)(ownDeviceId(), timer, isEnabled, callback),
  );
  // Says only that the host reported no failure; a rejection above leaves the function before
  // this.
  return true;
}

/**
 * On the own phone app `timer` goes to the host as it is, while the Mi App's side needs a timer
 * object with a `remove` method.
 */
async function delServerTimer(timer: unknown): Promise<unknown> {
  await hostOutcome(online, callback => required(QXPluginSDK?.removeTimer)(ownDeviceId(), timer, callback));
  return true;
}

/** The timers of the plug-in's device. */
export const timerMembers = {
  ...byHost({
    getServerTimers: [
      getServerTimers,
      () => askForeign(({ Service }) => Service.scene.loadTimerScenes(ownDeviceId())),
    ],
    updateTimer: [
      updateTimer,
      (timer: unknown, isEnabled: boolean) => {
        const { name, setting } = timer as ForeignTimer;
        // Copies the setting, so the caller's timer object isn't changed. Only `enable_timer` is
        // replaced, and the other settings are saved again as they were.
        const changed = { name, setting: { ...setting, enable_timer: isEnabled } };
        // The save runs inside `askForeign`, as other Mi App requests do, though the timer needs
        // nothing from the host object.
        return askForeign(() => (timer as ForeignTimer).save(changed));
      },
    ],
    delServerTimer: [delServerTimer, (timer: unknown) => askForeign(() => (timer as ForeignTimer).remove())],
  }),
  qxAddOrEditTimer,
  /** Only in the app of another maker. */
  miAddTimer: (options: unknown) =>
    askForeign(({ Service }) => Service.scene.createTimerScene(ownDeviceId(), options).save()),
};
