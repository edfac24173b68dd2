/*
 * Builds one message-set service for each edition by wrapping the IoT API with `payloadsOf` and
 * the IoT reply transform.
 */
import { iotMessageSetApi } from '../cloud/iot/IotMessageSetApi';
import { payloadsOf } from '../cloud/payloadsOf';
import { transformIotResponsePromise } from '../cloud/serviceReplies';
import { perEdition } from './perEdition';

export const getMessageSetService = perEdition(edition =>
  payloadsOf(iotMessageSetApi(edition), transformIotResponsePromise),
);
