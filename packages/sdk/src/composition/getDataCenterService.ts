import { DataCenterService } from '../region/DataCenterService';
import { DataCenterUtil } from '../region/DataCenterUtil';
import { once } from './once';

export const getDataCenterService = once(() => new DataCenterService(new DataCenterUtil()));
