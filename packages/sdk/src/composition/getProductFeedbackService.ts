/*
 * Builds one product feedback service for each edition, with `delFeedback` handled apart from the
 * other calls.
 */
import { payloadsOf } from '../cloud/payloadsOf';
import { transformResponsePromise, wholeReply } from '../cloud/serviceReplies';
import { productFeedbackApi } from '../cloud/user/ProductFeedbackApi';
import { perEdition } from './perEdition';

export const getProductFeedbackService = perEdition(edition => {
  const api = productFeedbackApi(edition);
  return {
    ...payloadsOf(api, transformResponsePromise),
    // Has to stay below the spread, so that it wins over an entry of the same name.
    delFeedback: (...ids: Parameters<typeof api.delFeedback>) =>
      wholeReply(api.delFeedback(...ids), transformResponsePromise),
  };
});
