/** Which kinds of notifications the user receives, and the devices that may not send any. */
export interface MessengerSwitches {
  deviceNotificationSwitch: boolean;
  deviceWarningSwitch: boolean;
  shareSwitch: boolean;
  systemSwitch: boolean;
  marketingSwitch: boolean;
  forbiddenDeviceDuids: string[];
}

/** The same settings in the cloud's answer. A missing switch is off. */
export interface MessengerConfig {
  systemSwitch?: boolean;
  shareSwitch?: boolean;
  marketingSwitch?: boolean;
  /** A list of device ids as JSON text. When the settings are sent, this field is a plain list. */
  forbiddenDeviceDuids?: string;
}
