/** What Korea asks for, each on its own. */
export interface KoreanConsents {
  userAgreement: boolean;
  age: boolean;
}

export const noConsents: KoreanConsents = { userAgreement: false, age: false };

export const agreesToAll = ({ userAgreement, age }: KoreanConsents): boolean => userAgreement && age;
