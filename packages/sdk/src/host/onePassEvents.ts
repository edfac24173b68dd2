import { QXNativeEventEmitter } from './QXNativeEventEmitter';

/** The carrier reports steps on the way as successes too: only this code comes with a token to sign in with. */
const signedInCode = '600000';

export const onePassSuccessEvent = () =>
  new QXNativeEventEmitter('onAliOnepassTokenSuccess', event =>
    event.code === signedInCode ? event : undefined,
  );

export const onePassFailEvent = () =>
  new QXNativeEventEmitter('onAliOnepassTokenFailed', event => ({ ...event, code: event.code ?? '' }));
