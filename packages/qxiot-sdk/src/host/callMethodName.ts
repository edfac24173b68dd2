import { isAndroid } from '@norvane/sdk/src/platform/platform';

/** The host method that calls a method of a device. Android has one for a list of parameters, and one for a record. */
export const callMethodName = (params: unknown) =>
  isAndroid() && !Array.isArray(params) ? 'callMethodWithObject' : 'callMethod';
