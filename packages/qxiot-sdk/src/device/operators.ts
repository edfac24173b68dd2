/*
 * Asks the phone app for its mobile operators and derives from them whether the phone counts as
 * Chinese. `getOperatorsCountryCode` returns a code and also sets `country`, which `getMCC` reads,
 * so it must have finished before `getMCC` has something to tell.
 */
import type { Operator } from '@norvane/sdk/src/host/QXPluginSDK';
import { QXLog } from '@norvane/sdk/src/log/QXLog';
import { byHost } from '../foreign/byHost';
import { askForeign } from '../foreign/foreignHost';
import { pluginSDK } from '../host/deviceServices';

type Operators = Record<number, Operator | undefined>;

export const OperatorCode = { OPERATOR_NONE: 0, OPERATOR_CN: 1, OPERATOR_NOT_CN: 2 } as const;

/** What the operators said when they were last asked: "cn", "--" or "not-cn". */
let country = '';
export const getMCC = () => country;

/**
 * A failure is logged and becomes null, the same as a missing answer, so callers have one case to
 * handle and no rejection.
 */
const orNull = (answer: Promise<unknown>): Promise<Operators | null> =>
  answer.then(
    operators => (operators ?? null) as Operators | null,
    error => {
      QXLog.warn('getOperatorsInfo', error);
      return null;
    },
  );

export const { getOperatorsInfo } = byHost({
  getOperatorsInfo: [
    () => orNull(pluginSDK.ask('getOperatorsInfo', 0)()),
    () => orNull(askForeign(({ Host }) => Host.getOperatorsInfo())),
  ],
});

/** Whether one of the phone's two operators is Chinese. */
export async function getOperatorsCountryCode(): Promise<number> {
  const operators = await getOperatorsInfo();
  QXLog.info('getOperatorsCountryCode', operators);
  if (!operators) return OperatorCode.OPERATOR_NONE;
  // The operators are keyed 1 and 2, not from 0, and either may be missing.
  const slots = [operators[1], operators[2]];
  const chinese = slots
    .map(slot => slot?.countryCode?.toLowerCase())
    .find(code => code === 'cn' || code === '--');
  // One match is enough, in either slot: "us" and "CN" give "cn" and `OPERATOR_CN`.
  if (chinese) {
    country = chinese;
    return OperatorCode.OPERATOR_CN;
  }
  // An operator without a country code in the first slot gives no verdict, and `country` keeps its
  // earlier text.
  if (slots[0] && !slots[0].countryCode) return OperatorCode.OPERATOR_NONE;
  country = 'not-cn';
  return OperatorCode.OPERATOR_NOT_CN;
}
