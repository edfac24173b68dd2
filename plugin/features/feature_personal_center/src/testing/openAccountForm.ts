import { openPersonalCenter } from './openPersonalCenter';

/** The personal center with what a person does in the forms that keep the account safe. */
export async function openAccountForm(...options: Parameters<typeof openPersonalCenter>) {
  const user = await openPersonalCenter(...options);
  const type = (label: string | RegExp, text: string) => user.screen.getByLabelText(label).last().fill(text);
  return {
    ...user,
    type,
    async enterPassword(password = 'Passw0rd1') {
      await type('Enter password', password);
      await user.tap('OK');
    },
    enterCode: (code = '123456') => type('Verification code input box', code),
    /** What was sent to change the account, in order. */
    changes: async () =>
      (await user.cloud.requests())
        .filter(({ path }) => /(bind|delete|change|set)$/.test(path))
        .map(({ path, fields }) => ({ path, ...fields })),
  };
}
