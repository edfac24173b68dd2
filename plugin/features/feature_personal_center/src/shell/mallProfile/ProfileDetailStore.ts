import type { MallUserProfile, RegionTreeNode } from '@norvane/sdk/src/profile/MallRemoteSource';
import { create } from 'zustand';

interface ProfileDetailState {
  /** What users in China tell the mall of themselves. Empty until it has been read. */
  mallProfile: MallUserProfile;
  /** The mall's countries, with their provinces and cities. Null until they have been read. */
  regionInfo: RegionTreeNode[] | null;
}

export const ProfileDetailStore = create<ProfileDetailState>()(() => ({ mallProfile: {}, regionInfo: null }));
