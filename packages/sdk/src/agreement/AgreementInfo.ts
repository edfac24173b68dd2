interface AgreementDocument {
  /** The document's address by language code. */
  langUrl: Record<string, string>;
}

interface VersionedDocument extends AgreementDocument {
  version: string;
}

/** A country's current agreements, as the cloud sends them. */
export interface AgreementInfo {
  userAgreement: VersionedDocument;
  privacyProtocol: VersionedDocument;
  improvementPlan?: AgreementDocument;
  /** In China only. */
  personalInfoCol?: AgreementDocument;
  /** In China only. */
  thirdPartyInfoShare?: AgreementDocument;
}
