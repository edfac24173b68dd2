import { openPhone } from './phone';

/** On the phone of that world, another plug-in signs somebody else in. */
export async function signInElsewhere(world: string, account: string): Promise<void> {
  const phone = await openPhone({ world, signedIn: account });
  // A phone loads nothing before its user is signed in.
  await phone.load('/devhost/react-native.ts');
  phone.remove();
}
