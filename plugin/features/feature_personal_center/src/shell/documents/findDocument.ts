import { full } from '@norvane/sdk/src/composition/editions/full';
import { getAgreementRepository } from '@norvane/sdk/src/composition/getAgreementRepository';
import { getUserAuthService } from '@norvane/sdk/src/composition/getUserAuthService';
import { incompleteAnswer } from '@norvane/sdk/src/errors/incompleteAnswer';
import { attempt } from '@norvane/sdk/src/log/attempt';
import { regionOnceKnown, type UserRegion } from '../user/regionOnceKnown';
import type { DocumentName } from './documentTitles';

/** A document's address in each of its languages. */
export type Addresses = Record<string, string>;

type Documents = Partial<Record<DocumentName, Addresses>>;

/** By country: each has its own documents. */
const known = new Map<string, Documents>();

async function askForAgreements({ country }: UserRegion): Promise<Documents> {
  const agreements = await getAgreementRepository().getUserAgreementInfoByCountry(country);
  return Object.fromEntries(Object.entries(agreements).map(([name, document]) => [name, document?.langUrl]));
}

const ResourceHtmlAboutUs = 1;

async function askForAboutUs({ countryCode }: UserRegion): Promise<Documents> {
  const document = await getUserAuthService(full).getAppHtm(countryCode, ResourceHtmlAboutUs);
  return { aboutUs: document?.langUrl };
}

async function update(ask: typeof askForAgreements, region: UserRegion): Promise<void> {
  const told = await ask(region);
  known.set(region.country, { ...known.get(region.country), ...told });
}

/** Loads the addresses of all documents ahead, so that each opens at once. */
export function updateDocuments(): void {
  const both = async () => {
    const region = await regionOnceKnown();
    await Promise.all([update(askForAgreements, region), update(askForAboutUs, region)]);
  };
  attempt('updateDocuments', both());
}

/** The addresses of the document for the user's country. Fails when they can't be had. */
export async function findDocument(name: DocumentName): Promise<Addresses> {
  const region = await regionOnceKnown();
  const { country } = region;
  if (!known.get(country)?.[name])
    await update(name === 'aboutUs' ? askForAboutUs : askForAgreements, region);
  const addresses = known.get(country)?.[name] ?? {};
  if (Object.keys(addresses).length === 0) throw incompleteAnswer(`the document ${name}`);
  return addresses;
}
