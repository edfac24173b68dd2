import { openPhone } from '@norvane/devhost/testing/phone';

const composition = '/packages/sdk/src/composition';

/** Opens a phone with the message center's use cases. Its store isn't encrypted, so tests can read it. */
export async function openMessages(prepare?: Parameters<typeof openPhone>[1]) {
  const phone = await openPhone({ signedIn: '1', without: 'EncryptedKvNative' }, prepare);
  const { messageCenterDi } = await phone.load<typeof import('../../composition/messageCenterDi')>(
    `${composition}/messageCenterDi.ts`,
  );
  const stateUseCase = messageCenterDi.get('MessageStateUseCase');
  const messagesUseCase = messageCenterDi.get('MessagesUseCase');
  return {
    phone,
    di: messageCenterDi,
    stateUseCase,
    messagesUseCase,
    /** The lists that have a badge on the main page. */
    async unread() {
      const [promotion, system, share, devices] = await stateUseCase.invoke();
      const ids = devices.filter(device => device.unread).map(({ deviceId }) => deviceId);
      return [
        ...(promotion ? ['promotion'] : []),
        ...(system ? ['system'] : []),
        ...(share ? ['share'] : []),
        ...ids,
      ];
    },
    titles: async (id: string) => (await messagesUseCase.fetch(id)).map(({ title }) => title),
    asked: async (path: string) => (await phone.cloud.requests(path)).length,
  };
}
