import { QXLog } from '../log/QXLog';

/** What a page waits for: the answer, or the fallback when it fails or takes too long. */
export async function answerInTime<Answer>(
  question: Promise<Answer>,
  fallback: Answer,
  limitMs = 10_000,
): Promise<Answer> {
  let giveUp = () => {};
  const limit = new Promise<never>((_, reject) => {
    giveUp = () => reject(new Error('No answer in time'));
  });
  const timer = setTimeout(giveUp, limitMs);
  try {
    return await Promise.race([question, limit]);
  } catch (error) {
    QXLog.warn('answerInTime', error);
    return fallback;
  } finally {
    clearTimeout(timer);
  }
}
