import { pickPicture } from './album';
import { files } from './files';
import { memory } from './memory';
import { askUserApi } from './requestCloud';
import { currentSession } from './session';

type UserInfo = Record<string, unknown>;

interface Kept {
  /** The session in which it was read. */
  token?: string;
  info: UserInfo;
}

export async function freshUserInfo(): Promise<UserInfo> {
  const info = await askUserApi<UserInfo>('/api/v1/userInfo');
  memory.set('userInfo', { token: currentSession()?.token, info } satisfies Kept);
  return info;
}

/** What the phone app knows of the user without asking: at first what the sign-in told. */
export function keptUserInfo(): UserInfo | null {
  const session = currentSession();
  if (!session) return null;
  const { token, qxiot, ...info } = session;
  const kept = memory.get<Kept>('userInfo');
  return kept?.token === token ? kept.info : info;
}

/** Lets the user pick a picture from the album. Whoever picks none keeps the old one. */
export async function changeAvatar(): Promise<void> {
  const path = await pickPicture();
  if (!path) return;
  const body = new FormData();
  body.append('avatar', files.get(path) as Blob, 'avatar.jpg');
  await askUserApi('/api/v1/avatar', { method: 'POST', body });
  await freshUserInfo();
}
