import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { ownDeviceId } from '../host/hostGlobals';
import { askForeign } from './foreignHost';

/** The device property that holds all values as the JSON text of one record. */
const property = 'prop.s_mixxx';

type Values = Record<string, unknown>;
type DeviceDatas = Record<string, Record<string, string | undefined> | undefined> | undefined;

async function readAll(): Promise<Values | null> {
  const did = ownDeviceId();
  const datas = (await askForeign(({ Service }) =>
    Service.smarthome.batchGetDeviceDatas([{ did, props: [property] }]),
  )) as DeviceDatas;
  const text = datas?.[did]?.[property];
  return text ? JSON.parse(text) : null;
}

export async function readForeignValue(key: string): Promise<unknown> {
  const values = await readAll();
  return values && (Object.hasOwn(values, key) ? values[key] : undefined);
}

let lastWrite: Promise<unknown> = Promise.resolve();

/** Writes wait for each other: each one reads all values, changes one and stores them again. */
export function writeForeignValue(key: string, value: unknown): Promise<true> {
  const write = async (): Promise<true> => {
    const text = JSON.stringify({ ...(await readAll()), [key]: value });
    const did = ownDeviceId();
    await askForeign(({ Service }) =>
      Service.smarthome.batchSetDeviceDatas([{ did, props: { [property]: text } }]),
    );
    QXLog.info('setValue', key);
    return true;
  };
  const written = lastWrite.then(write, write);
  lastWrite = written;
  return written;
}
