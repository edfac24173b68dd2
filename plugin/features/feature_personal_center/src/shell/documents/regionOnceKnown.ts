import { getFeatureCacheService } from '@norvane/sdk/src/composition/getFeatureCacheService';

/** Where the signed-in user lives: two letters, and the dial code without plus. */
export interface UserRegion {
  country: string;
  countryCode: string;
}

export async function regionOnceKnown(): Promise<UserRegion> {
  const session = await getFeatureCacheService().loadLoginResponse();
  return { country: String(session?.country ?? ''), countryCode: String(session?.countrycode ?? '') };
}
