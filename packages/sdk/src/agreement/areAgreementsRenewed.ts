import { codeOfError } from '../errors/codeOfError';
import { ErrorCode } from '../errors/ErrorCode';

const renewed: number[] = [ErrorCode.AGREEMENT_OUTDATE, ErrorCode.AGREEMENT_ERROR];

/** Whether the cloud refused a sign-in because its agreements are others by now: the user has yet to agree to them. */
export const areAgreementsRenewed = (error: unknown): boolean => renewed.includes(Number(codeOfError(error)));
