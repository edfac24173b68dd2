import { openPhone } from '@norvane/devhost/testing/phone';
import { firstValueFrom } from 'rxjs';
import { expect, test } from 'vitest';
import type { IotDevice } from '../devices/HomeDevices';
import { QXProductModel, unknownProduct } from '../products/QXProductModel';
import { noFirmwareUpdate, noUpgradeStatus } from './otaRecords';
import { QXOtaFirmwareModel } from './QXOtaFirmwareModel';

const [versions, status] = ['/ota/firmware/updatev2', '/ota/firmware/upgrade/status'];

async function open() {
  const phone = await openPhone({ signedIn: '1' });
  const { ServiceRegistry } = await phone.load<typeof import('../composition/ServiceRegistry')>(
    '/packages/sdk/src/composition/ServiceRegistry.ts',
  );
  const { qxOtaFirmwareUseCase, qxFirewareUpdateService, qxDeviceUseCase } = ServiceRegistry.full;
  qxOtaFirmwareUseCase.setLanguage('de');
  await expect
    .poll(async () => (await firstValueFrom(qxDeviceUseCase.getDeviceListObservable())).allDevices.length)
    .toBe(5);
  const updatable = async () =>
    (await firstValueFrom(qxOtaFirmwareUseCase.getOtaDeviceListObservable())).map(device =>
      device.getUpdatable() ? device.getLastVersion() : '',
    );
  return { phone, useCase: qxOtaFirmwareUseCase, service: qxFirewareUpdateService, updatable };
}

test('an update is offered, runs while the host tells its steps, and is done', async () => {
  const { phone, useCase, service, updatable } = await open();
  expect(await updatable()).toEqual(['', '1.3.0', '', '1.1.0', '']);
  expect(await useCase.checkHasUpdatableDevices()).toBe(true);
  expect(await firstValueFrom(useCase.hasUpdatableDevicesObservable)).toBe(true);
  const [asked] = await phone.cloud.requests(versions);
  expect(asked?.fields.lang).toBe('de');

  const { DeviceEventEmitter } = await phone.load<typeof import('react-native')>('/devhost/react-native.ts');
  const steps: string[] = [];
  DeviceEventEmitter.addListener('otaUpgradeEvent', ({ params }) => {
    if (steps.at(-1) !== params.status) steps.push(params.status);
  });
  const { QXProfileTurboModule } = await phone.load<typeof import('../host/QXProfileTurboModule')>(
    '/packages/sdk/src/host/QXProfileTurboModule.ts',
  );
  QXProfileTurboModule?.createOtaDevice('vacuum-1000', 'key');
  await expect.poll(async () => (await phone.cloud.requests(status)).length).toBeGreaterThan(1);
  // The update goes on until the speed is raised again, however busy the machine is.
  await phone.cloud.set({ updateSpeed: 0 });
  await service.firmwareStartUpdate('vacuum-1000');
  await expect(service.firmwareStartUpdate('vacuum-1000')).rejects.toMatchObject({
    code: 'ota.err.upgrade.lock',
  });
  await expect.poll(() => steps).toContain('DOWNLOADING');
  await phone.cloud.set({ updateSpeed: 1000 });
  await expect.poll(() => steps.at(-1)).toBe('IDLE');
  QXProfileTurboModule?.deallocOtaDeviceListener();
  const installed = ['WAIT_INSTALL', 'INSTALLING', 'INSTALLED', 'IDLE'];
  expect(steps).toEqual(['DOWNLOADING', 'DOWNLOADED', ...installed]);
  expect(await updatable()).toEqual(['', '1.3.0', '', '', '']);
});

test('an update of which the cloud knows little is shown with what is known', async () => {
  const { phone, useCase, updatable } = await open();
  const result = [
    { duid: 'vacuum-1000', firmwareUpdateResponse: null },
    { duid: 'mower-1000', firmwareUpdateResponse: { updatable: true, version: '2.0.0', desc: null } },
  ];
  await phone.cloud.answer({ path: versions, times: 9, answer: { success: true, result } });
  const answer = { success: true, result: [{ duid: 'mower-1000', upgradeStatusResponse: null }, null] };
  await phone.cloud.answer({ path: status, times: 9, answer });
  expect(await updatable()).toEqual(['', '2.0.0', '', '', '']);
  expect(await useCase.checkHasUpdatableDevices()).toBe(true);
});

test('a phone app that names no devices gives no answer about their firmware', async () => {
  const { phone, useCase } = await open();
  phone.host.answer('QXPluginStateSyncTurboModule', 'loadFeatureCache', null);
  await expect(useCase.findUpdate()).rejects.toThrow('No device');
  expect(await useCase.checkHasUpdatableDevices()).toBe(false);
});

test('what the cloud refuses, loses or answers too late offers no update', async () => {
  const { phone, useCase, updatable } = await open();
  for (const failure of [{ answer: { success: false } }, { status: 0 }]) {
    await phone.cloud.answer({ path: status, ...failure });
    expect(await updatable()).toEqual(['', '', '', '', '']);
    expect(await firstValueFrom(useCase.hasUpdatableDevicesObservable)).toBe(false);
    await expect.poll(() => phone.host.isAsked).toBe(false);
    await phone.cloud.answer({ path: versions, times: 2, ...failure });
    expect(await useCase.checkHasUpdatableDevices()).toBe(false);
    await expect(useCase.findUpdate()).rejects.toThrow();
  }

  const lists: string[][] = [];
  const counted = async () => (await phone.cloud.requests(versions)).length;
  const before = await counted();
  await phone.cloud.answer({ path: versions, delay: 60_000, answer: { success: true, result: [] } });
  useCase
    .getOtaDeviceListObservable()
    .subscribe(list => lists.push(list.map(device => device.getLastVersion())));
  await expect.poll(counted).toBe(before + 1);
  useCase.setLanguage('en');
  await expect.poll(() => lists.length).toBe(1);
  await phone.cloud.release(versions);
  // Time for a list that must not come.
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(lists).toEqual([['1.0.2', '1.3.0', '1.0.2', '1.1.0', '1.0.2']]);
  expect(await firstValueFrom(useCase.hasUpdatableDevicesObservable)).toBe(true);
});

test.each<[Partial<IotDevice>, string[], boolean]>([
  [{ newFeatureSet: '4' }, [], false],
  [{ newFeatureSet: '40' }, [], true],
  [{ newFeatureSet: 'F0' }, [], true],
  [{ newFeatureSet: '8F' }, [], false],
  [{ newFeatureSet: 'G0' }, [], false],
  [{}, ['SilentOta'], false],
  [{ pv: 'B01', newFeatureSet: '40' }, [], false],
  [{ pv: 'B01' }, ['SilentOta'], true],
])('%j with tags %j updates by itself: %s', (device, tags, isSupported) => {
  expect(modelOf('', device, tags).isSupportSilentOta()).toBe(isSupported);
});

test.each([
  ['norvane.cd.x', 'wm'],
  ['norvane.mower.norvane.wm.x', 'wm'],
  ['norvane.wdv.x', 'wetdryvac'],
  ['norvane.mowerx', 'mower'],
  ['norvane.wmx', 'vacuum'],
])('%s is of the type %s', (model, type) => {
  expect(modelOf(model).getProductType()).toBe(type);
});

function modelOf(model: string, device: Partial<IotDevice> = {}, tags: string[] = []): QXOtaFirmwareModel {
  const product = { ...unknownProduct.getProduct(), productTags: tags.map(name => ({ name })) };
  return new QXOtaFirmwareModel(
    { duid: 'a', name: 'A', online: true, productId: 'p', ...device },
    { id: 'p', model },
    new QXProductModel(product, unknownProduct.getCategory()),
    { duid: 'a', firmwareUpdateResponse: noFirmwareUpdate },
    { duid: 'a', upgradeStatusResponse: noUpgradeStatus },
  );
}
