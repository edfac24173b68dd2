/*
 * Gathers the members that look up privacy agreements, tell whether the user has signed them and
 * open the pages that show them. Where `byHost` gets two functions for a name, the first serves
 * the own phone app and the second the Mi App. The signing check and `nonPostedCloudPrivacy` both
 * ask through `lists`, so they follow the same choice of host.
 */
import type { AgreementVersion } from '@norvane/sdk/src/host/QXPluginSDK';
import { withoutNulls } from '@norvane/sdk/src/text/withoutNulls';
import { Image, type ImageRequireSource } from 'react-native';
import { byHost } from '../foreign/byHost';
import { askForeign } from '../foreign/foreignHost';
import { notOnMiApp } from '../foreign/notOnMiApp';
import { pluginSDK } from '../host/deviceServices';
import { hostGlobals } from '../host/hostGlobals';

/**
 * The Mi App's side of both lists. Being empty, it makes the signing check false and
 * `nonPostedCloudPrivacy` true there.
 */
const none = async (): Promise<AgreementVersion[]> => [];

const lists = byHost({
  getProductAgreements: [pluginSDK.ask('getProductAgreements', 0), none],
  getPluginAgreements: [pluginSDK.ask('getPluginAgreements', 0), none],
});

/** A type can have several entries: the last one with a version counts. */
const versionOf = (list: AgreementVersion[], type: string) =>
  (withoutNulls(list) as AgreementVersion[]).findLast(
    entry => entry.type === type && entry.version !== undefined,
  )?.version;

/** Whether the user has agreed to the latest privacy policy and user agreement of the product. */
async function hasSignLastestPluginPrivacyAgreement(): Promise<boolean> {
  const product = await lists.getProductAgreements();
  const signed = await lists.getPluginAgreements();
  // A missing or empty list on either side counts as not signed, so the versions are compared only
  // when both have entries.
  if (!product?.length || !signed?.length) return false;
  return ['PRIVACY_POLICY', 'USER_AGREEMENT'].every(type => {
    const latest = versionOf(product, type);
    // A signed version may be newer than the product's: with 3 as the latest, 3 and 4 pass and 2
    // fails. An unsigned type counts as -1, which fails even against version 0. A type without a
    // version in the product's list makes the whole check false.
    return latest !== undefined && (versionOf(signed, type) ?? -1) >= latest;
  });
}

/** The address of a document in the program image. */
const locationOf = (document: ImageRequireSource) => Image.resolveAssetSource(document)?.uri;

export const agreementMembers = {
  ...lists,
  ...byHost({
    agreementAndPolicy: [pluginSDK.ask('agreementAndPolicy', 0), notOnMiApp],
    getPrivacyAgreementByKey: [
      (_key: string) => undefined,
      (key: string) =>
        askForeign(({ Service }) =>
          Service.storage.getThirdUserConfigsForOneKey(hostGlobals.deviceModel, key),
        ),
    ],
    getPrivacyCode: [pluginSDK.get('getPrivacyCode', 1)],
    openPrivacyLicenseNew: [pluginSDK.tell('openPrivacyLicense', 5)],
  }),
  hasSignLastestPluginPrivacyAgreement,
  nonPostedCloudPrivacy: async () => !(await lists.getPluginAgreements())?.length,
  // The second and fourth arguments are images of the program, and the host gets their addresses
  // instead. The others keep their places, since the host method takes all five by position.
  openPrivacyLicense: (
    first: unknown,
    agreement: ImageRequireSource,
    third: unknown,
    privacy: ImageRequireSource,
    fifth: unknown,
  ) =>
    pluginSDK.tell('openPrivacyLicense', 5)(first, locationOf(agreement), third, locationOf(privacy), fifth),
};
