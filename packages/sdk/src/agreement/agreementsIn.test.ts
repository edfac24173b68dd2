import { expect, test } from 'vitest';
import type { AgreementInfo } from './AgreementInfo';
import { agreementsIn } from './agreementsIn';

const page = 'https://files.example/en.html';
const document = { version: '1', langUrl: { en: page } };

test('only web pages are opened', () => {
  const langUrl = { en: page, de: 'HTTP://files.example', fr: 'file:///data/app', it: 'javascript:alert(1)' };
  const info = agreementsIn({ userAgreement: { version: '1', langUrl }, privacyProtocol: document });
  expect(info.userAgreement.langUrl).toEqual({ en: page, de: 'HTTP://files.example' });
  expect(info.privacyProtocol).toEqual(document);
});

test.each<Partial<AgreementInfo> | undefined>([
  undefined,
  {},
  { userAgreement: document },
  { userAgreement: document, privacyProtocol: { ...document, version: '' } },
])('nobody can agree to %j', answer => {
  expect(() => agreementsIn(answer)).toThrow(expect.objectContaining({ code: 9000 }));
});
