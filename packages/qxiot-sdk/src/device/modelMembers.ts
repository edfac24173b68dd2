/*
 * Tells which family and version the plug-in's device belongs to, from its model name alone. The
 * tables are built once, but each test reads `hostGlobals.deviceModel` when called.
 */
import { isMiApp } from '../foreign/byHost';
import { hostGlobals } from '../host/hostGlobals';

/**
 * Numbers start at 1: `series('a', 3)` gives norvane.a.1, norvane.a.2 and norvane.a.3.
 */
const series = (name: string, count: number) =>
  Array.from({ length: count }, (_, at) => `norvane.${name}.${at + 1}`);

const a1 = series('a1', 8);
/**
 * Slices count from 0, so `slice(0, 5)` holds models 1 to 5, `slice(0, 8)` 1 to 8 and `slice(8)` 9
 * to 13. A longer series would also lengthen the last one.
 */
const c6 = series('c6', 13);

/** The models of each family. Some families are a part of another one. */
const families = {
  isModelFamilyA: series('a', 3),
  isModelFamilyA1: a1,
  isModelFamilyA2: a1.slice(0, 5),
  isModelFamilyA3: series('a3', 5),
  isModelFamilyA4: series('a4', 13),
  isModelFamilyB: series('b', 6),
  isModelFamilyC1: series('c1', 8),
  isModelFamilyC2: series('c2', 10),
  isModelFamilyC3: series('c3', 3),
  isModelFamilyC4: series('c4', 10),
  isModelFamilyC5: series('c5', 3),
  isModelFamilyC6: c6,
  isModelFamilyC7: c6.slice(0, 5),
  isModelFamilyC8: c6.slice(8),
  isModelFamilyC9: c6.slice(0, 8),
  isModelFamilyD: series('d', 10),
  isModelFamilyE: series('e', 3),
};

/** Whether the plug-in's device is one of these models. */
const isModel = (models: string[]) => models.includes(hostGlobals.deviceModel ?? '');
/**
 * Finds the version anywhere in the name and in either case, unlike `isModel`, which needs the
 * exact name. Without a model it is false.
 */
const isVersion = (version: string) => () =>
  Boolean(hostGlobals.deviceModel?.toLowerCase().includes(version));

const familyTests = Object.fromEntries(
  Object.entries(families).map(([name, models]) => [name, () => isModel(models)]),
) as Record<keyof typeof families, () => boolean>;

const versions = {
  isV2Model: isVersion('v2'),
  isV3Model: isVersion('v3'),
  isV4Model: isVersion('v4'),
  isV5Model: isVersion('v5'),
};

export const modelMembers = {
  isModel,
  ...familyTests,
  ...versions,
  // The first version has no mark of its own: it is what remains when no later version matches,
  // and so also the answer when the model is unknown.
  isV1Model: () => !Object.values(versions).some(isLater => isLater()),
  isSpecSupported: () => isMiApp && (familyTests.isModelFamilyC2() || familyTests.isModelFamilyA3()),
};
