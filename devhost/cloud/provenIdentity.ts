import { type CloudRequest, text } from './CloudRequest';
import { Refusal } from './Refusal';

/** In which field each platform's proof of an identity comes at a sign-in, and what has to come with it. */
const proofs: Record<string, { identity: string; besides?: string }> = {
  WECHAT: { identity: 'authCode' },
  HARMONY: { identity: 'authCode' },
  APPLE: { identity: 'jwt', besides: 'authCode' },
  CTID: { identity: 'idCardAuthData', besides: 'bizSeq' },
  FACEBOOK: { identity: 'platformInfo' },
  GOOGLE: { identity: 'platformInfo' },
};

/** Who somebody is at a third party. When accounts are connected, every platform's proof comes in one field. */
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
