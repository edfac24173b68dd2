import type { MallUserProfile } from './MallRemoteSource';

const isText = (value: unknown) => typeof value === 'string';

const isSound: Record<keyof MallUserProfile, (value: unknown) => boolean> = {
  gender: isText,
  birthday: isText,
  birthdayEditable: value => typeof value === 'number',
  petType: isText,
  houseArea: isText,
  floorType: Array.isArray,
  region: isText,
};

/** Reads the profile in an answer. A field of the wrong kind counts as missing, and the others stay. */
export function mallUserProfileIn(answer: unknown): MallUserProfile | undefined {
  if (typeof answer !== 'object' || answer === null) return undefined;
  const fields = Object.entries(answer);
  return Object.fromEntries(
    fields.filter(([name, value]) => isSound[name as keyof MallUserProfile]?.(value) ?? true),
  );
}
