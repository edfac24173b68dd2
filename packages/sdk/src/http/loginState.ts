/** Credentials of the IoT API: user id, a second credential and the key that signs requests. */
export interface IotUser {
  u: string;
  s: string;
  h: string;
}

export interface LoginState {
  getToken(): string;
  getIotUser(): IotUser | undefined;
}

const signedOut: LoginState = { getToken: () => '', getIotUser: () => undefined };

let read = () => signedOut;

/** Names where requests find who is signed in. It is asked at each request, so it may be built later. */
export function readLoginStateFrom(source: () => LoginState): void {
  read = source;
}

export const loginState = (): LoginState => read();
