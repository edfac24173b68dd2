import type { OwnerProof } from '@norvane/sdk/src/profile/ProfileRemoteSource';
import { handover } from '../handover';
import type { useProfileNavigation } from '../useProfileNavigation';

/** What users are asked for a proof for. */
export enum QXAuthenticationSource {
  DeleteAccount = 'DeleteAccount',
  UnBindMobile = 'UnBindMobile',
  UnBindEmail = 'UnBindEmail',
  ModifyPassword = 'ModifyPassword',
}

/** The page on which the user has proven to own the account. */
export interface ProvingPage {
  navigation: ReturnType<typeof useProfileNavigation>;
  /** Nothing more is to be proven: the page closes after so many milliseconds. */
  endFlow(shownMs: number): void;
}

/** Asks the user for a proof. */
export interface Question {
  source: QXAuthenticationSource;
  /**
   * Gets the proof, which the cloud has found right, and does what it was asked for. Unless that ends the flow, the page
   * stays and takes another one.
   */
  finish(proof: OwnerProof, page: ProvingPage): void | Promise<void>;
}

/** Each page that a question opens answers that one. */
export const questions = handover<Question>();
