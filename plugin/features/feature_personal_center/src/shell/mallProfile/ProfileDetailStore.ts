import type { MallUserProfile, RegionTreeNode } from '@norvane/sdk/src/profile/MallRemoteSource';
import { createStore, useStore } from 'zustand';

interface ProfileDetailState {
  /** What users in China tell the mall of themselves. Empty until it has been read. */
  mallProfile: MallUserProfile;
  /** The mall's countries, with their provinces and cities. Null until they have been read. */
  regionInfo: RegionTreeNode[] | null;
}

export const ProfileDetailStore = createStore<ProfileDetailState>()(() => ({
  mallProfile: {},
  regionInfo: null,
}));

export const useMallField = <Field extends keyof MallUserProfile>(field: Field): MallUserProfile[Field] =>
  useStore(ProfileDetailStore, store => store.mallProfile[field]);

export const useMallRegions = () => useStore(ProfileDetailStore, store => store.regionInfo);
