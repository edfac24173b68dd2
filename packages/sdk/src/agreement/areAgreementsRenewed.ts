import { codeOfError } from '../errors/codeOfError';
import { ErrorCode } from '../errors/ErrorCode';

const renewed: number[] = [ErrorCode.AGREEMENT_OUTDATE, ErrorCode.AGREEMENT_ERROR];

/** Whether the cloud refused a sign-in because there are newer agreements, which the user has to accept first. */
export const areAgreementsRenewed = (error: unknown): boolean => renewed.includes(Number(codeOfError(error)));
