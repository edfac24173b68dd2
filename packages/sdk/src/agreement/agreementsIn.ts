import { incompleteAnswer } from '../errors/incompleteAnswer';
import { webAddresses } from '../text/webAddresses';
import type { AgreementInfo } from './AgreementInfo';

/** The agreements in an answer. Without their versions nobody could agree to them, so it fails. */
export function agreementsIn(answer: Partial<AgreementInfo> | undefined): AgreementInfo {
  const { userAgreement, privacyProtocol } = answer ?? {};
  if (!userAgreement?.version || !privacyProtocol?.version) throw incompleteAnswer('the agreements');
  const documents = Object.entries({ ...answer, userAgreement, privacyProtocol }).map(([name, document]) => [
    name,
    document && { ...document, langUrl: webAddresses(document.langUrl) },
  ]);
  return Object.fromEntries(documents);
}
