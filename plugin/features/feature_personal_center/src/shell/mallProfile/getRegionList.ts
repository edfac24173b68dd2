import { getProfileRepository } from '@norvane/sdk/src/composition/getProfileRepository';
import { attempt } from '@norvane/sdk/src/log/attempt';
import type { RegionTreeNode } from '@norvane/sdk/src/profile/MallRemoteSource';
import { ProfileDetailStore } from './ProfileDetailStore';

/** The regions in which a city is chosen, or null while they can't be had. They are read once. */
export async function getRegionList(uid: string): Promise<RegionTreeNode[] | null> {
  const { regionInfo } = ProfileDetailStore.getState();
  if (regionInfo) return regionInfo;
  const list = await attempt('获取区域列表失败 err=', getProfileRepository().getRegionList(uid));
  if (list) ProfileDetailStore.setState({ regionInfo: list.regions });
  return ProfileDetailStore.getState().regionInfo;
}
