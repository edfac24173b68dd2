import { codeOfError } from '../errors/codeOfError';
import { ErrorCode } from '../errors/ErrorCode';
import type { FailureCode } from '../errors/QXApiExecption';

const renewed: FailureCode[] = [ErrorCode.AGREEMENT_OUTDATE, ErrorCode.AGREEMENT_ERROR];

/** Whether the cloud refused a sign-in because its agreements are others by now: the user has yet to agree to them. */
export const areAgreementsRenewed = (error: unknown): boolean => renewed.includes(codeOfError(error));
