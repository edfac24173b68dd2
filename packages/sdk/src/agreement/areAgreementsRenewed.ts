import { codeOfError } from '../errors/codeOfError';
import { ErrorCode } from '../errors/ErrorCode';
import type { FailureCode } from '../errors/QXApiExecption';

const renewed: FailureCode[] = [ErrorCode.AGREEMENT_OUTDATE, ErrorCode.AGREEMENT_ERROR];

/** Whether the cloud refused a sign-in because there are newer agreements, which the user has to accept first. */
export const areAgreementsRenewed = (error: unknown): boolean => renewed.includes(codeOfError(error));
