/** The consents that Korea requires separately. */
export interface KoreanConsents {
  userAgreement: boolean;
  age: boolean;
}

export const noConsents: KoreanConsents = { userAgreement: false, age: false };

export const agreesToAll = ({ userAgreement, age }: KoreanConsents): boolean => userAgreement && age;
