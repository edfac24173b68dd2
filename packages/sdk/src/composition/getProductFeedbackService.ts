import { payloadsOf } from '../cloud/payloadsOf';
import { transformResponsePromise } from '../cloud/serviceReplies';
import { productFeedbackApi } from '../cloud/user/ProductFeedbackApi';
import { perEdition } from './perEdition';

export const getProductFeedbackService = perEdition(edition =>
  payloadsOf(productFeedbackApi(edition), transformResponsePromise),
);
