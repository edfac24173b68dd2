import type { OwnerProof } from '@norvane/sdk/src/profile/ProfileRemoteSource';
import type { RunPageTask } from '@norvane/ui/src/feedback/usePageTask';
import { handover } from '../handover';
import type { useProfileNavigation } from '../useProfileNavigation';

/** Why the user has to prove to own the account. */
export enum QXAuthenticationSource {
  DeleteAccount = 'DeleteAccount',
  UnBindMobile = 'UnBindMobile',
  UnBindEmail = 'UnBindEmail',
  ModifyPassword = 'ModifyPassword',
}

/** The page on which the user has proven to own the account. */
interface ProvingPage {
  navigation: ReturnType<typeof useProfileNavigation>;
  /** For requests: after one, nothing more happens if the user has left the page. */
  run: RunPageTask;
  /** The page takes no more proofs, and closes after so many milliseconds. */
  endFlow(shownMs: number): void;
}

/** Asks users to prove that the account is theirs, by password or code. */
export interface Question {
  source: QXAuthenticationSource;
  /**
   * Called with the proof once the cloud has accepted it. Unless this calls `endFlow` or opens a page, the user can
   * enter another proof.
   */
  finish(proof: OwnerProof, page: ProvingPage): void | Promise<void>;
}

/** Hands a question to the pages on which the user can answer it. */
export const questions = handover<Question>();
