import type { OwnerProof } from '@norvane/sdk/src/profile/ProfileRemoteSource';
import { handover } from '../handover';
import type { Question } from './Question';

/** Hands the proof to the page for the new password, which sends both. */
export const passwordProofs = handover<OwnerProof>();

/** The `finish` of a question that is asked before the password is changed. */
export const openNewPassword: Question['finish'] = (proof, { navigation }) =>
  navigation.navigate('QXModifyPasswordView', { ticket: passwordProofs.give(proof) });
