/*
 * Calls methods on the device and hides that the two hosts answer differently. The own phone app
 * takes a callback, while the Mi App's functions give promises, which are turned into callback
 * calls for the members that take one. The `callMethodForceWay` pair uses the local call on both
 * hosts, and `callMethodFromCloud` shares its Mi App side with `callMethod`.
 */
import { type Outcome, QXPluginSDK, type Told } from '@norvane/sdk/src/host/QXPluginSDK';
import { online } from '@norvane/sdk/src/limits/limits';
import { answerTo } from '../foreign/answerTo';
import { byHost } from '../foreign/byHost';
import { askForeign, foreignHost } from '../foreign/foreignHost';
import { callMethodName } from '../host/callMethodName';
import { pluginSDK } from '../host/deviceServices';
import { hostOutcome } from '../host/hostOutcome';
import { required } from '../host/required';

/**
 * One signature for both hosts, so that `callForeign` can stand in for the own app's functions
 * without a change for the caller.
 */
type Call = (method: string, params: unknown, extra: unknown, callback: Outcome) => void;

/**
 * The params decide which host method is told, so the name is worked out anew for each call.
 * Whichever it is, it gets the same four arguments.
 */
const callMethod: Call = (method, params, extra, callback) =>
  pluginSDK.tell(callMethodName(params), 4)(method, params, extra, callback);

/**
 * The Mi App's call has no place for the third argument, so it is dropped here.
 */
const callForeign: Call = (method, params, _, callback) =>
  answerTo(
    callback,
    askForeign(({ Device }) => Device.getDeviceWifi().callMethod(method, params)),
  );

/**
 * Gives the promise itself: `callMethodForceWayNew` returns it as it is, while
 * `callMethodForceWay` passes its result or its error to the callback.
 */
const callForeignNearby = (method: string, params: unknown) =>
  askForeign(({ Device }) => Device.getDeviceWifi().callMethodFromLocal(method, params));

/** Methods of the device itself, through the cloud or the local network. */
export const callMembers = {
  ...byHost({
    callMethod: [callMethod, callForeign],
    callMethodForceWay: [
      (method: string, params: unknown, extra: unknown, _: unknown, callback: Outcome) =>
        pluginSDK.tell('callMethodFromLocal', 4)(method, params, extra, callback),
      (method: string, params: unknown, _: unknown, __: unknown, callback: Told) =>
        void callForeignNearby(method, params).then(callback, callback),
    ],
    callMethodForceWayNew: [
      async (method: string, params: unknown, extra: unknown) => {
        await hostOutcome(online, callback =>
          required(QXPluginSDK?.callMethodFromLocal)(method, params, extra, callback),
        );
        // The host's answer isn't handed on: the caller learns only that the call succeeded. If
        // the wait above rejects, this line isn't reached and the caller gets the rejection.
        return true;
      },
      callForeignNearby,
    ],
    callMethodFromCloud: [pluginSDK.tell('callMethodFromCloud', 4), callForeign],
    localPingWithCallback: [
      pluginSDK.tell('localPingWithCallback', 1),
      (callback: Outcome) =>
        void askForeign(({ Device }) => Device.getDeviceWifi().localPing()).then(
          () => callback(true),
          () => callback(false),
        ),
    ],
    getDevicePropertyFromMemCache: [
      (_first: unknown, _callback: Told) => undefined,
      (_: unknown, callback: Told) => {
        // The empty object lets the fields be read when there is no `Device`. The callback then
        // still runs, with each field undefined.
        const { IP, SSID, mac, RSSI, lastVersion } = foreignHost.Device ?? {};
        callback({ localip: IP, ssid: SSID, mac, rssi: RSSI, lastVersion });
      },
    ],
  }),
  // Answers at once with an empty object on either host, without asking anyone. The callback may
  // be left out.
  callSmartHomeAPI: (_first: unknown, _second: unknown, callback?: Told) => callback?.({}),
};
