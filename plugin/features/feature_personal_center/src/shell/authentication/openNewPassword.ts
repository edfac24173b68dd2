import type { OwnerProof } from '@norvane/sdk/src/profile/ProfileRemoteSource';
import { handover } from '../handover';
import type { Question } from './Question';

/** The proof that each page for a new password sends along. */
export const passwordProofs = handover<OwnerProof>();

/** What `startAuth` finishes with when the password is to be changed. */
export const openNewPassword: Question['finish'] = (proof, { navigation }) =>
  navigation.navigate('QXModifyPasswordView', { ticket: passwordProofs.give(proof) });
