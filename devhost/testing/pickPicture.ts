import { expect } from 'vitest';
import type { Phone } from './phone';

/** Waits until the phone shows its album, and chooses the picture with this number. */
export async function pickPicture({ window }: Pick<Phone, 'window'>, number = 1): Promise<void> {
  const picture = () => window.document.querySelector<HTMLElement>(`.album [alt="Picture ${number}"]`);
  await expect.poll(picture).toBeTruthy();
  picture()?.click();
}
