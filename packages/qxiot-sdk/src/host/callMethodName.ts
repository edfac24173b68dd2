import { isAndroid } from '@norvane/sdk/src/platform/platform';

/** The host method that calls one of the device's own. Android takes lists and records through different doors. */
export const callMethodName = (params: unknown) =>
  isAndroid() && !Array.isArray(params) ? 'callMethodWithObject' : 'callMethod';
