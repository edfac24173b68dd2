import { type CloudRequest, text } from './CloudRequest';
import { Refusal } from './Refusal';

/** The field that holds each platform's proof when signing in, and another one that is required with it. */
const proofs: Record<string, { identity: string; besides?: string }> = {
  WECHAT: { identity: 'authCode' },
  HARMONY: { identity: 'authCode' },
  APPLE: { identity: 'jwt', besides: 'authCode' },
  CTID: { identity: 'idCardAuthData', besides: 'bizSeq' },
  FACEBOOK: { identity: 'platformInfo' },
  GOOGLE: { identity: 'platformInfo' },
};

/**
 * The user's identity at a third-party platform. When an account is linked, the proofs of all platforms are in the same
 * field, given by `field`.
 */
export function provenIdentity({ fields }: CloudRequest, field?: 'platformInfo') {
  const platform = text(fields.platform).toUpperCase();
  const proof = proofs[platform];
  if (!proof) throw new Refusal(1002, 'Unknown platform');
  const identity = text(fields[field ?? proof.identity]);
  if (!identity || (proof.besides && !fields[proof.besides])) {
    throw new Refusal(1001, 'The proof of that platform is missing');
  }
  return { platform, identity };
}
