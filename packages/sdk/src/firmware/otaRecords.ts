/** The newest firmware for a device. */
export interface FirmwareUpdateResponse {
  version: string;
  desc: string;
  releaseTime: string | number;
  updatable: boolean;
  currentVersion: string;
}

export interface OtaVersionInfo {
  duid: string;
  firmwareUpdateResponse: FirmwareUpdateResponse;
}

/** The progress of an update. */
export interface UpgradeStatusResponse {
  status: string;
  /** Percent, as text. */
  progress: string;
  errMsg: string;
  errCode: string;
}

export interface OtaStatusInfo {
  duid: string;
  upgradeStatusResponse: UpgradeStatusResponse;
}

export const noFirmwareUpdate: FirmwareUpdateResponse = {
  version: '',
  desc: '',
  releaseTime: '',
  updatable: false,
  currentVersion: '',
};

export const noUpgradeStatus: UpgradeStatusResponse = { status: '', progress: '0', errMsg: '', errCode: '' };

/** Finds the record of one device among the cloud's answers. */
export const isOf = (duid: string) => (answer: { duid: string }) => answer.duid === duid;
