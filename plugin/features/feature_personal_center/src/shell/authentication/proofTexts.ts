import type { OwnerProof } from '@norvane/sdk/src/profile/ProfileRemoteSource';

/** A proof as `ProfileRepository` takes it. */
export const proofTexts = ({ authType, password, countryCode, mobile, email, code }: OwnerProof) =>
  [authType, password, countryCode, mobile, email, code] as const;
