import type { MallUserProfileUpdateRequestKey } from '../account/enums';
import { BaseApi } from '../cloud/BaseApi';
import { isSuccessMall, type MallApiResponse } from '../cloud/envelopes';
import { createApiErrorByMessage } from '../errors/QXApiExecption';
import type { Headers } from '../http/IHttpClient';
import type { BirthdayEditable, FloorType, Gender, HouseArea, PetType } from './enums';

export interface MallUserProfile {
  gender?: Gender;
  /** Empty when not set. */
  birthday?: string;
  birthdayEditable?: BirthdayEditable;
  petType?: PetType;
  houseArea?: HouseArea;
  floorType?: FloorType[];
  /** Ids of province and city, joined by a hyphen. */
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

/** The mall API. Its replies are handed on whole. */
export class MallRemoteSource extends BaseApi {
  getMallUserProfile(headers: Headers): Promise<{ data?: MallUserProfile }> {
    return this.get('/api/members/user/profile', undefined, headers);
  }

  updateMallUserProfile({ data }: MallUserProfileUpdate, headers: Headers): Promise<unknown> {
    // A form holds texts only: the list goes into it as JSON.
    return this.post('/api/members/user/profile/update', { data: JSON.stringify(data) }, headers);
  }

  getRegionList(headers: Headers): Promise<MallRegionList> {
    return this.post('/v2/ecapi.region.list', {}, headers);
  }

  protected override transformResponse(reply: object): unknown {
    const envelope: MallApiResponse = reply;
    if (isSuccessMall(envelope)) return reply;
    throw createApiErrorByMessage('', envelope.error_code);
  }
}
