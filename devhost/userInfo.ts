import { pickPicture } from './album';
import { files } from './files';
import { memory } from './memory';
import { askUserApi } from './requestCloud';
import { currentSession } from './session';

type UserInfo = Record<string, unknown>;

interface Kept {
  /** The token of the session in which the information was loaded. */
  token?: string;
  info: UserInfo;
}

export async function freshUserInfo(): Promise<UserInfo> {
  const info = await askUserApi<UserInfo>('/api/v1/userInfo');
  memory.set('userInfo', { token: currentSession()?.token, info } satisfies Kept);
  return info;
}

/** The phone app's cached information about the user. At first, that is the answer to the sign-in. */
export function keptUserInfo(): UserInfo | null {
  const session = currentSession();
  if (!session) return null;
  const { token, qxiot, ...info } = session;
  const kept = memory.get<Kept>('userInfo');
  return kept?.token === token ? kept.info : info;
}

/** Lets the user choose a new picture from the album. Without a choice, the old one stays. */
export async function changeAvatar(): Promise<void> {
  const path = await pickPicture();
  if (!path) return;
  const body = new FormData();
  body.append('avatar', files.get(path) as Blob, 'avatar.jpg');
  await askUserApi('/api/v1/avatar', { method: 'POST', body });
  await freshUserInfo();
}
