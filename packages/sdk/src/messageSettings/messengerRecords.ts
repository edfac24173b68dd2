/** Which notices a user receives, and the devices that send none. */
export interface MessengerSwitches {
  deviceNotificationSwitch: boolean;
  deviceWarningSwitch: boolean;
  shareSwitch: boolean;
  systemSwitch: boolean;
  marketingSwitch: boolean;
  forbiddenDeviceDuids: string[];
}

/** The same as the cloud tells it. A switch that it leaves out is off. */
export interface MessengerConfig {
  systemSwitch?: boolean;
  shareSwitch?: boolean;
  marketingSwitch?: boolean;
  /** JSON text of a list of device ids, though it is written as a list. */
  forbiddenDeviceDuids?: string;
}
