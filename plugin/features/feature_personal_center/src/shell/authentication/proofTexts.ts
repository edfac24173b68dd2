import type { OwnerProof } from '@norvane/sdk/src/profile/ProfileRemoteSource';

/** The fields of a proof in the order in which the methods of `ProfileRepository` take them. */
export const proofTexts = ({ authType, password, countryCode, mobile, email, code }: OwnerProof) =>
  [authType, password, countryCode, mobile, email, code] as const;
