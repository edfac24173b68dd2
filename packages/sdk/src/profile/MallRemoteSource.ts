/*
 * Reads and updates a user's mall profile and fetches the list of regions from the mall. The
 * caller supplies the headers, which carry the mall token. Replies are checked before they are
 * passed on: a profile goes through `mallUserProfileIn`, and a list of regions must satisfy
 * `hasRegions`, which also guards the copy kept on the phone.
 */
import { BaseApi } from '../cloud/BaseApi';
import { isSuccessMall, type MallApiResponse } from '../cloud/envelopes';
import { incompleteAnswer } from '../errors/incompleteAnswer';
import { createApiErrorByMessage } from '../errors/QXApiExecption';
import type { Headers } from '../http/IHttpClient';
import type { BirthdayEditable } from './BirthdayEditable';
import type { FloorType } from './FloorType';
import type { Gender } from './Gender';
import type { HouseArea } from './HouseArea';
import type { MallUserProfileUpdateRequestKey } from './MallUserProfileUpdateRequestKey';
import { mallUserProfileIn } from './mallUserProfileIn';
import type { PetType } from './PetType';

export interface MallUserProfile {
  gender?: Gender;
  /** Empty when not set. */
  birthday?: string;
  birthdayEditable?: BirthdayEditable;
  petType?: PetType;
  houseArea?: HouseArea;
  floorType?: FloorType[];
  /** The ids of province and city, joined by a hyphen. */
  region?: string;
}

export interface MallUserProfileUpdate {
  data: { key: MallUserProfileUpdateRequestKey; value: unknown }[];
}

export interface RegionTreeNode {
  id: number;
  name: string;
  regions?: RegionTreeNode[];
}

export interface MallRegionList {
  regions: RegionTreeNode[];
}

/** Whether the list has regions to choose from, and none lacks its id or name. */
export const hasRegions = (list: Partial<MallRegionList> | null | undefined): list is MallRegionList =>
  Array.isArray(list?.regions) && list.regions.length > 0 && list.regions.every(isRegion);

/**
 * Recursive, so one bad descendant rejects the whole list: `{ id: 2, name: {} }` beside a sound
 * Beijing is enough. An id of 0 counts as missing, while an empty name passes. A node may have no
 * children or an empty list of them; only the top level needs at least one region.
 */
const isRegion = ({ id, name, regions }: Partial<RegionTreeNode>): boolean =>
  Boolean(id) &&
  typeof name === 'string' &&
  (!regions || (Array.isArray(regions) && regions.every(isRegion)));

/** The mall API. Requests resolve with the whole reply. */
export class MallRemoteSource extends BaseApi {
  /**
   * The rest of the reply is kept, and only `data` is replaced by the checked profile.
   */
  async getMallUserProfile(headers: Headers): Promise<{ data?: MallUserProfile }> {
    const reply = await this.get<{ data?: unknown }>('/api/members/user/profile', undefined, headers);
    return { ...reply, data: mallUserProfileIn(reply.data) };
  }

  updateMallUserProfile({ data }: MallUserProfileUpdate, headers: Headers): Promise<unknown> {
    // Form fields are texts, so the list is sent as JSON.
    return this.post('/api/members/user/profile/update', { data: JSON.stringify(data) }, headers);
  }

  async getRegionList(headers: Headers): Promise<MallRegionList> {
    const list = await this.post<Partial<MallRegionList>>('/v2/ecapi.region.list', {}, headers);
    // The type argument above checks nothing at run time. A successful reply with `regions: null`
    // must fail here, or the caller would store it.
    if (!hasRegions(list)) throw incompleteAnswer('regions');
    return list;
  }

  /**
   * Returns the envelope itself because the regions lie beside `error_code`, not under `data`. A
   * refusal is thrown with its `error_code`, from which `ProfileRepository` recognises an expired
   * token.
   */
  protected override transformResponse(reply: object): unknown {
    const envelope: MallApiResponse = reply;
    if (isSuccessMall(envelope)) return reply;
    throw createApiErrorByMessage('', envelope.error_code);
  }
}
