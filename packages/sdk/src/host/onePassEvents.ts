import { QXNativeEventEmitter } from './QXNativeEventEmitter';

/** The carrier also reports intermediate steps as successes. Only this code comes with a token for signing in. */
const signedInCode = '600000';

export const onePassSuccessEvent = () =>
  new QXNativeEventEmitter('onAliOnepassTokenSuccess', event =>
    event.code === signedInCode ? event : undefined,
  );

export const onePassFailEvent = () =>
  new QXNativeEventEmitter('onAliOnepassTokenFailed', event => ({ ...event, code: event.code ?? '' }));
