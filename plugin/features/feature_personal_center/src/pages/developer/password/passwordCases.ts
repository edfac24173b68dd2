export interface PasswordCase {
  password: string;
  /** Whether the rule must accept it. */
  expected: boolean;
  description: string;
}

const cases = (table: [password: string, expected: boolean, description: string][]): PasswordCase[] =>
  table.map(([password, expected, description]) => ({ password, expected, description }));

export const newPasswordTestCases = cases([
  ['Example1234', true, '包含大写、小写、数字'],
  ['Sample123', true, '包含大写、小写、数字'],
  ['Sample12', true, '包含大写、小写、数字'],
  ['Examples!', true, '包含大写、小写、特殊字符'],
  ['Sample!', false, '包含大写、小写、特殊字符'],
  ['Fake123!', true, '包含大写、小写、特殊字符'],
  ['EXAMPLE1234 ', false, '包含大写、数字、特殊字符'],
  ['TRY12!', false, '包含大写、数字、特殊字符'],
  ['FAKE123!', true, '包含大写、数字、特殊字符'],
  ['example1234!', true, '包含小写、数字、特殊字符'],
  ['try12!', false, '包含小写、数字、特殊字符'],
  ['fake123!', true, '包含小写、数字、特殊字符'],
  ['Try12!', false, '长度不足8位'],
  ['Ab1!', false, '长度不足8位'],
  ['ExampleExample123456789!', false, '长度超过20位'],
  ['ExampleExampleExample1234567890!', false, '长度超过20位'],
  ['examples', false, '只包含小写字母'],
  ['EXAMPLES', false, '只包含大写字母'],
  ['12345678', false, '只包含数字'],
  ['!@#$%^&*', false, '只包含特殊字符'],
  ['Examples', false, '只包含大写和小写字母'],
  ['Example1234', true, '包含大写、小写、数字（应该有效）'],
  ['example1234', false, '只包含小写字母和数字'],
  ['EXAMPLE1234', false, '只包含大写字母和数字'],
  ['Fake 123!', true, '包含空格'],
  ['Fake no!', true, '包含空格'],
  [' Fake no!', true, '首尾包含空格 空格不计入正则'],
  [' Fake no! ', true, '首尾包含空格 空格不计入正则'],
  ['', false, '空字符串'],
  ['Ab1!@#$', false, '7位，包含三种字符类型'],
  ['Ab1!@#$%^&*!@#$%^&', true, '不超过20位，包含三种字符类型'],
]);

export const oldPasswordTestCases = cases([
  ['123456', true, '6位数字'],
  ['examples', true, '8位字母'],
  ['1234567890', true, '10位数字'],
  ['fake12', true, '6位字母数字组合'],
  ['fake123', true, '7位字母数字组合'],
  ['example', true, '7位字母'],
  ['12345', false, '5位数字（边界值）'],
  ['1234', false, '4位数字'],
  ['abc', false, '3位字母'],
  ['12', false, '2位数字'],
  ['a', false, '1位字母'],
  ['', false, '空字符串'],
]);
