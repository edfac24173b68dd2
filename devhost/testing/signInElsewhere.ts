import { openPhone } from './phone';

/** Signs in another user through another plug-in, on the phone of this world. */
export async function signInElsewhere(world: string, account: string): Promise<void> {
  const phone = await openPhone({ world, signedIn: account });
  // The first module is loaded after the user was signed in, so this waits for that.
  await phone.load('/devhost/react-native.ts');
  phone.remove();
}
