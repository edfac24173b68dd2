import { signHeaders } from '../../http/headers';
import type { Edition } from '../Edition';

export type AuthApi = ReturnType<typeof authApi>;

export const authApi = ({ signKeys }: Pick<Edition, 'signKeys'>) => ({
  /** Requests a sign key for a seed of letters and digits. */
  requestSignKey: (ks: string) => signKeys.post<{ k?: string }>(`/api/v3/key/sign?s=${ks}`),

  captcha: (k: string, ks: string, platform: string) =>
    signKeys.post<{ type: string; content: string }>(
      '/api/v4/key/captcha',
      { platform },
      signHeaders({ k, ks }),
    ),
});
