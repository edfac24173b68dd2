export enum AgreementLinkType {
  UserAgreement = 0,
  PrivateProtocol = 1,
}
