import { incompleteAnswer } from '../errors/incompleteAnswer';
import { webAddresses } from '../text/webAddresses';
import type { AgreementInfo } from './AgreementInfo';

/** Reads the agreements in an answer. Fails without their versions, which a sign-in has to name. */
export function agreementsIn(answer: Partial<AgreementInfo> | undefined): AgreementInfo {
  const { userAgreement, privacyProtocol } = answer ?? {};
  if (!userAgreement?.version || !privacyProtocol?.version) throw incompleteAnswer('the agreements');
  const documents = Object.entries({ ...answer, userAgreement, privacyProtocol }).map(([name, document]) => [
    name,
    document && { ...document, langUrl: webAddresses(document.langUrl) },
  ]);
  return Object.fromEntries(documents);
}
