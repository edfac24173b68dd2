import { QXProfileTurboModule } from '@norvane/sdk/src/host/QXProfileTurboModule';
import { QXLog } from '@norvane/sdk/src/log/QXLog';

const tag = 'QXFirewareUpdateDetail';

/** The user's role for products of this kind, such as "DEALER"; nothing when the phone app doesn't know roles. */
export async function getUserRole(model: string, categoryCode: string): Promise<string | undefined> {
  QXLog.info(tag, `用户角色: ${model} ${categoryCode}`);
  try {
    const role = await QXProfileTurboModule?.getUserRole(model, categoryCode);
    QXLog.info(tag, `用户角色: ${role}`);
    return role;
  } catch (error) {
    QXLog.error(tag, '获取用户角色失败:', error);
    throw error;
  }
}
